namespace Zorpa.Engine;

/// <summary>A tree of objects with their components, read once and copied fast.</summary>
public sealed class ObjectTemplate
{
    private readonly string _nameOfCopies;

    internal ObjectTemplate(SceneObject prototype, Plan plan)
    {
        (Name, Prototype, Plan) = (prototype.Name, prototype, plan);
        _nameOfCopies = Name + "(Clone)";
    }

    public string Name { get; }

    /// <summary>
    /// The template as data: an object outside of every scene, whose components can be read but never come to life.
    /// </summary>
    public SceneObject Prototype { get; }

    internal Plan Plan { get; }

    /// <summary>Index of the object that takes what a use puts in; -1 for none.</summary>
    internal int Content { get; init; } = -1;

    /// <summary>By name, what a use can set.</summary>
    internal IReadOnlyDictionary<string, List<Offer>> Offers { get; init; } = new Dictionary<string, List<Offer>>();

    /// <summary>
    /// A copy below a parent, or in the active scene, placed as the template says. It is named template + "(Clone)"
    /// unless a name is given. Its life begins in this call, with all authored fields filled.
    /// </summary>
    public SceneObject Instantiate(SceneObject? parent = null, string? name = null)
    {
        var host = parent?.Host ?? Host.Current;
        var copy = Make(host, name ?? _nameOfCopies);
        if (parent is null) host.Scenes.Active.Adopt(copy);
        else copy.SetParent(parent, keepWorld: false);
        return copy;
    }

    /// <summary>Decodes its pictures on other threads, so that a copy made afterwards is seen without a pause.</summary>
    public Task Prepare(Host host) => host.Painter.Prepare(Name, Prototype);

    internal SceneObject Make(Host host, string name)
    {
        var copy = (SceneObject)Plan.Make(host);
        copy.Name = name;
        return copy;
    }
}
