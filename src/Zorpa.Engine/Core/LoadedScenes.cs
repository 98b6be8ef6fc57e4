namespace Zorpa.Engine;

/// <summary>The scenes of the world. New objects go into the active one; kept ones outlive every replacing load.</summary>
public sealed class LoadedScenes
{
    private readonly Host _host;
    private readonly List<LoadedScene> _scenes = [];
    private readonly LoadedScene _kept = new("Kept");

    internal LoadedScenes(Host host)
    {
        _host = host;
        Active = new LoadedScene("Empty");
        _scenes.Add(Active);
    }

    /// <summary>What is only seen: nobody finds or counts it.</summary>
    internal LoadedScene Afterimages { get; } = new("Afterimages");

    /// <summary>Told after a scene came in; true when it was added to the others instead of replacing them.</summary>
    public event Action<LoadedScene, bool>? Loaded;

    public LoadedScene Active { get; private set; }

    /// <summary>In the order of loading, kept objects last.</summary>
    public IEnumerable<LoadedScene> All => _scenes.Append(_kept);

    public LoadedScene? Named(string name) => _scenes.Find(scene => scene.Name == name);

    public void Activate(LoadedScene scene) => Active = scene;

    /// <summary>An object that survives replacing loads, with all below it.</summary>
    public void Keep(SceneObject thing) => _kept.Adopt(thing);

    /// <summary>
    /// Loads a scene of the content while the game goes on. It waits at 90 % until its
    /// <see cref="SceneLoading.MayActivate"/> is true, then comes in within one step.
    /// </summary>
    public SceneLoading Load(string name, bool adding = false) => new(_host, name, adding);

    /// <summary>A scene made from objects that are already built.</summary>
    public LoadedScene Enter(string name, IEnumerable<SceneObject> roots, bool adding = false)
    {
        var scene = new LoadedScene(name);
        if (!adding) CloseAll();
        _scenes.Add(scene);
        if (!adding) Active = scene;
        scene.Open([.. roots]);
        _host.Log.Tell(null, Loaded, listener => listener(scene, adding));
        return scene;
    }

    public void Unload(LoadedScene scene)
    {
        Close(scene);
        if (_scenes.Count == 0) _scenes.Add(new LoadedScene("Empty"));
        if (Active == scene) Active = _scenes[^1];
    }

    public T? Find<T>(bool withInactive = false) where T : class
    {
        foreach (var scene in All)
            foreach (var root in scene.Roots)
                if (root.Find<T>(withInactive) is { } found) return found;
        return null;
    }

    public List<T> FindAll<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        foreach (var scene in All)
            foreach (var root in scene.Roots) root.FindAll(found, withInactive);
        return found;
    }

    public SceneObject? FindNamed(string name, bool withInactive = false)
    {
        foreach (var scene in All)
            foreach (var root in scene.Roots)
                if (root.FindNamed(name, withInactive) is { } found) return found;
        return null;
    }

    /// <summary>The end of everything, kept objects last.</summary>
    internal void Close()
    {
        CloseAll();
        _kept.Close();
        Afterimages.Close();
    }

    /// <summary>The active one last: whatever the others do as they go, they find it there.</summary>
    private void CloseAll()
    {
        while (_scenes.Count > 0) Close(_scenes.Find(scene => scene != Active) ?? Active);
    }

    private void Close(LoadedScene scene)
    {
        scene.Close();
        _scenes.Remove(scene);
    }
}
