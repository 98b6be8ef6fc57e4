namespace Zorpa.Engine;

/// <summary>How much room something asks for along one axis.</summary>
/// <param name="Minimum">What it needs when room is short.</param>
/// <param name="Preferred">What it takes when there is enough.</param>
/// <param name="Flexible">Its share of the room that is left over then.</param>
internal readonly record struct Demand(float Minimum, float Preferred, float Flexible)
{
    /// <summary>What an element asks for by its content and its <see cref="LayoutItem"/>.</summary>
    public static Demand Of(Area area, LayoutItem? item, int axis, bool expands = false)
    {
        var content = OfContent(area.Object, axis);
        var wanted = item?.Preferred[axis] is > 0 and var length ? length : content?.Preferred;
        var minimum = Math.Max(item?.Minimum[axis] ?? 0, content?.Minimum ?? 0);
        var flexible = Math.Max(item?.Flexible[axis] ?? 0, Math.Max(content?.Flexible ?? 0, expands ? 1 : 0));

        // Where nobody knows how large it should be, it stays as it is.
        if (wanted is null && flexible == 0) return Fixed(Math.Max(minimum, area.Size[axis]));
        return new Demand(minimum, Math.Max(minimum, wanted ?? 0), flexible);
    }

    public static Demand Fixed(float length) => new(length, length, 0);

    /// <summary>Both one after the other.</summary>
    public Demand And(Demand next) => new(Minimum + next.Minimum, Preferred + next.Preferred, Flexible + next.Flexible);

    /// <summary>Both in the same place.</summary>
    public Demand Or(Demand other) => new(
        Math.Max(Minimum, other.Minimum), Math.Max(Preferred, other.Preferred), Math.Max(Flexible, other.Flexible));

    private static Demand? OfContent(SceneObject thing, int axis)
    {
        Demand? all = null;
        var components = thing.Components;
        for (var i = 0; i < components.Count; i++)
        {
            Demand? own = components[i] switch
            {
                LayoutGroup { IsEnabled: true } group => group.Demands[axis],
                Text text => new Demand(0, axis == 0 ? text.PreferredWidth : text.PreferredHeight, 0),
                Image { Sprite: { } sprite } => new Demand(0, LengthOf(sprite, axis), 0),
                _ => null,
            };
            if (own is { } demand) all = all?.Or(demand) ?? demand;
        }
        return all;
    }

    /// <summary>A picture made for stretching needs no more than its borders.</summary>
    private static float LengthOf(Sprite sprite, int axis)
    {
        var border = sprite.Border.Along(axis);
        return border > 0 ? border : sprite.Size[axis];
    }
}
