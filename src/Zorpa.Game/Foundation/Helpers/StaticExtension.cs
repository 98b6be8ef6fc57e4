namespace Zorpa;

/// <summary>Searches by name, depth first from the object itself, inactive ones too.</summary>
public static class StaticExtension
{
    public static SceneObject? GetChildWith(this SceneObject thing, string name) => thing.FindRecursively(name);

    /// <summary>The first one whose name contains a part.</summary>
    public static SceneObject? GetChildWithName(this SceneObject thing, string part) =>
        thing.Branch().FirstOrDefault(child => child.Name.Contains(part, StringComparison.Ordinal));

    /// <summary>All different names that contain a part, which can be taken out of them.</summary>
    public static List<string> GetChildNames(this SceneObject thing, string part, bool omitPrefix = false) =>
    [
        .. thing.Branch()
            .Select(child => child.Name)
            .Where(name => name.Contains(part, StringComparison.Ordinal))
            .Select(name => omitPrefix && part != "" ? name.Replace(part, "") : name)
            .Distinct(),
    ];

    private static IEnumerable<SceneObject> Branch(this SceneObject thing) =>
        thing.Exists() ? thing.Children.SelectMany(Branch).Prepend(thing) : [];
}
