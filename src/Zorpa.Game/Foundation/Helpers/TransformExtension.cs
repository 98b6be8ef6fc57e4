/*
 * Sets or shifts single axes of a Transform, and reaches the children of a SceneObject. A position
 * is a Vector3 value whose axis can't be set in place through the property, so the setters write
 * back a copy with one axis replaced and the adders write back a sum. SetLayer calls itself for
 * children, while FindRecursively leaves the search to FindNamed.
 */
using System.Numerics;

namespace Zorpa;

public static class TransformExtension
{
    public static void SetLocalPositionX(this Transform t, float x) => t.LocalPosition = t.LocalPosition with { X = x };
    public static void SetLocalPositionY(this Transform t, float y) => t.LocalPosition = t.LocalPosition with { Y = y };
    public static void SetLocalPositionZ(this Transform t, float z) => t.LocalPosition = t.LocalPosition with { Z = z };

    public static void AddLocalPositionX(this Transform t, float x) => t.LocalPosition += new Vector3(x, 0, 0);
    public static void AddLocalPositionY(this Transform t, float y) => t.LocalPosition += new Vector3(0, y, 0);
    public static void AddLocalPositionZ(this Transform t, float z) => t.LocalPosition += new Vector3(0, 0, z);

    public static void SetWorldPositionX(this Transform t, float x) => t.Position = t.Position with { X = x };
    public static void SetWorldPositionY(this Transform t, float y) => t.Position = t.Position with { Y = y };
    public static void SetWorldPositionZ(this Transform t, float z) => t.Position = t.Position with { Z = z };

    public static void ResetTransformLocal(this Transform t) =>
        (t.LocalPosition, t.LocalRotation, t.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);

    public static void DestroyChildren(this SceneObject thing)
    {
        // The loop walks a copy, since a child that leaves Children while it is destroyed would
        // break it.
        foreach (var child in thing.Children.ToArray()) child.Destroy();
    }

    public static void SetLayer(this SceneObject? thing, string layer, bool recursive = false)
    {
        // A thing that is null or gone is passed over without an error.
        if (!thing.Exists()) return;
        thing.Layer = layer;
        if (!recursive) return;
        // Handing recursive on carries the layer down the whole branch, not just to the direct
        // children.
        foreach (var child in thing.Children) child.SetLayer(layer, recursive);
    }

    /// <summary>The object itself or the first one of that name below it, inactive ones too.</summary>
    public static SceneObject? FindRecursively(this SceneObject? thing, string name) => thing?.FindNamed(name, withInactive: true);
}
