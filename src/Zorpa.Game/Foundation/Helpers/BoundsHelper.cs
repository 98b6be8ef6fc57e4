using System.Numerics;

namespace Zorpa;

/// <summary>How much room pictures take in the world.</summary>
public static class BoundsHelper
{
    /// <summary>The place of the object and all pictures below it.</summary>
    public static Bounds GetBoundsOfChildren(SceneObject thing)
    {
        var bounds = PlaceOf(thing);
        foreach (var child in thing.Children)
            if (child.IsActiveInTree) bounds = bounds.Including(GetMeshBounds(child));
        return bounds;
    }

    /// <summary>The same with the object's own picture.</summary>
    public static Bounds GetMeshBounds(SceneObject thing) =>
        (thing.Get<Image>()?.Bounds ?? PlaceOf(thing)).Including(GetBoundsOfChildren(thing));

    private static Bounds PlaceOf(SceneObject thing) => Bounds.Around(thing.Transform.Position.AsVector2(), default);
}
