namespace Zorpa.Engine;

/// <summary>The place of a drawable in the one order of the world; later ones lie on top.</summary>
/// <param name="Tree">Its number when the whole tree is walked.</param>
/// <param name="Group">The group it is sorted in. Against the rest of the world only the group's own place counts.</param>
internal readonly record struct DrawingOrder(int Layer, int Order, float Z, int Tree, SortingGroup? Group = null)
    : IComparable<DrawingOrder>
{
    private int Depth => Group is null ? 0 : Group.Place.Depth + 1;

    public int CompareTo(DrawingOrder other) => ReferenceEquals(Group, other.Group) ? CompareHere(other) : CompareGroups(this, other);

    private int CompareHere(DrawingOrder other)
    {
        if (Layer != other.Layer) return Layer.CompareTo(other.Layer);
        if (Order != other.Order) return Order.CompareTo(other.Order);
        if (Z != other.Z) return other.Z.CompareTo(Z);
        return Tree.CompareTo(other.Tree);
    }

    /// <summary>Goes up from the deeper one until both stand in the same group.</summary>
    private static int CompareGroups(DrawingOrder a, DrawingOrder b)
    {
        while (!ReferenceEquals(a.Group, b.Group))
        {
            var (depthA, depthB) = (a.Depth, b.Depth);
            if (depthA >= depthB) a = a.Group!.Place;
            if (depthB >= depthA) b = b.Group!.Place;
        }
        return a.CompareHere(b);
    }
}
