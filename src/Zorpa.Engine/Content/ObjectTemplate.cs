namespace Zorpa.Engine;

/// <summary>A tree of objects with their components, read once and copied fast.</summary>
public sealed class ObjectTemplate
{
    public required string Name { get; init; }

    /// <summary>A copy below a parent, or in the active scene. It is named template + "(Clone)" unless a name is given.</summary>
    public SceneObject Instantiate(SceneObject? parent = null, string? name = null) =>
        new(name ?? Name + "(Clone)", parent);
}
