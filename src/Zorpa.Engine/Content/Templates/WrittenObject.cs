namespace Zorpa.Engine;

/// <summary>An object as its file shows it. Paths follow these, so they never reach inside what a template uses.</summary>
/// <param name="index">Its place in the plan.</param>
/// <param name="template">The one that was used for it, if any.</param>
internal sealed class WrittenObject(string name, int index, ObjectTemplate? template)
{
    public string Name => name;
    public int Index => index;
    public ObjectTemplate? Template => template;
    public List<WrittenObject> Children { get; } = [];

    /// <summary>Throws a FormatException that tells where the path breaks.</summary>
    public WrittenObject At(string path)
    {
        var at = this;
        foreach (var step in path.Split('/').Where(step => step != "."))
            at = at.Children.Where(child => child.Name == step).ToArray() switch
            {
                [var child] => child,
                [] => throw new FormatException($"\"{path}\" leads nowhere: {at.Name} has no \"{step}\"; "
                    + Nearest.Hint(step, at.Children.Select(child => child.Name))),
                _ => throw new FormatException($"\"{path}\" is ambiguous: {at.Name} has several objects named \"{step}\"."),
            };
        return at;
    }
}
