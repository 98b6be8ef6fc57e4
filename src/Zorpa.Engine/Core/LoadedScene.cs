namespace Zorpa.Engine;

/// <summary>A scene that is part of the world now, with its topmost objects.</summary>
public sealed class LoadedScene
{
    internal LoadedScene(string name) => Name = name;

    public string Name { get; }
    public IReadOnlyList<SceneObject> Roots => RootList;

    internal List<SceneObject> RootList { get; } = [];

    /// <summary>False while it is being filled or emptied: nothing new in it lives.</summary>
    internal bool IsOpen { get; private set; } = true;

    /// <summary>Takes in an object that stands elsewhere or nowhere yet; its life begins here.</summary>
    public void Adopt(SceneObject thing) => thing.EnterScene(this);

    /// <summary>Takes in all objects of a load. They come to life as one, so each finds the others when it is created.</summary>
    internal void Open(SceneObject[] roots)
    {
        IsOpen = false;
        foreach (var root in roots) Adopt(root);
        IsOpen = true;
        SceneObject.SetActiveInTree([.. RootList.Where(root => root.IsActive)], true);
    }

    /// <summary>For good. What somebody makes here while others are destroyed goes the same way.</summary>
    internal void Close()
    {
        IsOpen = false;
        while (RootList.Count > 0) RootList[0].DestroyNow();
    }
}
