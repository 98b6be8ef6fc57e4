namespace Zorpa;

/// <summary>What visitors walk around.</summary>
public sealed class PolyNavObstacle : Component
{
    [Authored] public PolyMapType MapType { get; private set; }

    /// <summary>Clockwise.</summary>
    [Authored] public Outline Outline { get; private set; } = null!;

    /// <summary>It remembers to which decoration or free place it belongs.</summary>
    public Polygon ToPolygon()
    {
        var deco = Owner<DecoActor>();
        var spot = deco.Exists() ? null : Owner<OpenSpotActor>()?.Object.FindAbove<SpotActor>();
        return new Polygon(Outline, Transform) { DecoId = deco?.Id ?? "", SpotId = spot?.Id ?? "" };
    }

    private T? Owner<T>() where T : MyTownActor => Object.Get<T>() ?? Object.FindAbove<T>();
}
