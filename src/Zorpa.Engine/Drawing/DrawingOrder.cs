namespace Zorpa.Engine;

/// <summary>The place of a drawable in the one order of the world.</summary>
internal readonly record struct DrawingOrder(int Layer, int Order, float Z, int Tree) : IComparable<DrawingOrder>
{
    public int CompareTo(DrawingOrder other)
    {
        if (Layer != other.Layer) return Layer.CompareTo(other.Layer);
        if (Order != other.Order) return Order.CompareTo(other.Order);
        if (Z != other.Z) return other.Z.CompareTo(Z);
        return Tree.CompareTo(other.Tree);
    }
}
