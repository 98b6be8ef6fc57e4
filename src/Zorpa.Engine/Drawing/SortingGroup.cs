namespace Zorpa.Engine;

/// <summary>Everything below its object is drawn together, as one thing in the order of the world.</summary>
public sealed class SortingGroup : Component
{
    /// <summary>Name of the drawing layer; empty takes the one of the canvas above, else "Default".</summary>
    [Authored] public string DrawingLayer { get; set => field = Drawable.Checked(value); } = "";

    [Authored] public int Order { get; set; }

    /// <summary>Takes its place in the world although it hangs on something that is sorted as one: for balloons over a thing.</summary>
    [Authored] public bool StandsAlone { get; set; }

    internal Surroundings Around { get; set; } = Surroundings.None;
    internal int Tree { get; set; }
    internal DrawingOrder Place { get; private set; }

    internal void FindPlace()
    {
        var place = Around.PlaceOf(this, DrawingLayer, Order, Tree);
        Place = StandsAlone ? place with { Group = null } : place;
    }
}
