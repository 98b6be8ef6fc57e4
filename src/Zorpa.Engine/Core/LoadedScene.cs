namespace Zorpa.Engine;

/// <summary>A scene that is part of the world now, with its topmost objects.</summary>
public sealed class LoadedScene
{
    internal LoadedScene(string name) => Name = name;

    public string Name { get; }
    public IReadOnlyList<SceneObject> Roots => RootList;

    internal List<SceneObject> RootList { get; } = [];

    /// <summary>Takes in an object that stands elsewhere or nowhere yet; its life begins here.</summary>
    public void Adopt(SceneObject thing) => thing.EnterScene(this);

    internal void Clear()
    {
        foreach (var root in RootList.ToArray()) root.DestroyNow();
    }
}
