namespace Zorpa.Engine;

/// <summary>
/// A named place in the tree of a scene. It keeps the tree and the life cycle; all else is a component.
/// </summary>
public sealed partial class SceneObject : EngineObject
{
    private readonly List<Component> _components = [];
    private bool _isActive = true;

    /// <summary>Makes an object in the active scene, or below a parent. Nothing comes to life below a destroyed one.</summary>
    public SceneObject(string name, SceneObject? parent = null)
        : this(parent?.Host ?? Host.Current, name)
    {
        if (parent is null) Host.Scenes.Active.Adopt(this);
        else SetParent(parent, keepWorld: false);
    }

    private SceneObject(Host host, string name)
    {
        Host = host;
        Name = name;
        Transform = new Transform(this);
    }

    public Host Host { get; }

    /// <summary>Names are data: rules count and find by them, so nothing ever changes one by itself.</summary>
    public string Name { get; set; }

    public string Tag { get; set; } = "";
    public string Layer { get; set; } = "Default";
    public Transform Transform { get; }

    /// <summary>The rectangle of an interface element; null for things of the world.</summary>
    public Area? Area { get; internal set; }

    public IReadOnlyList<Component> Components => _components;

    /// <summary>The switch of this object alone; see <see cref="IsActiveInTree"/>.</summary>
    public bool IsActive
    {
        get => _isActive;
        set
        {
            _isActive = value;
            RefreshActivity();
        }
    }

    /// <summary>True when this object and all above it are active, and they stand in a loaded scene.</summary>
    public bool IsActiveInTree { get; private set; }

    /// <summary>The step in which that changed last.</summary>
    internal long ChangedActivityIn { get; private set; }

    /// <summary>
    /// An object outside of every scene. Nothing on it lives until it gets a parent or a scene,
    /// so a whole tree can be built and filled first.
    /// </summary>
    public static SceneObject Detached(string name, Host? host = null) => new(host ?? Host.Current, name);

    public T Add<T>() where T : Component, new() => Add(new T());

    public Component Add(Type type) => Add((Component)Activator.CreateInstance(type)!);

    internal T Add<T>(T component) where T : Component
    {
        component.AttachTo(this);
        _components.Add(component);
        if (component is Area area)
        {
            Area = area;
            area.ParentChanged(keepPlace: false);
        }
        if (IsGone) component.MarkGone();
        if (!IsActiveInTree) return component;
        component.Create();
        component.RefreshRunning();
        return component;
    }

    /// <summary>Gone for every question at once, out of the tree at the end of the step.</summary>
    public void Destroy()
    {
        if (IsGone) return;
        MarkGone();
        Host.Graveyard.Add(this);
    }

    /// <summary>Out of the tree before this call returns.</summary>
    public void DestroyNow()
    {
        MarkGone();
        Bury();
    }

    public override string ToString() => Path;

    internal void Forget(Component component)
    {
        _components.Remove(component);
        if (Area == component) Area = null;
    }

    internal void Bury()
    {
        SetActiveInTree([this], false);
        BuryComponents();
        LeaveTree();
    }

    private void BuryComponents()
    {
        foreach (var child in Children.ToArray()) child.BuryComponents();
        foreach (var component in _components.ToArray()) component.Bury();
    }

    private void MarkGone()
    {
        IsGone = true;
        foreach (var component in _components) component.MarkGone();
        foreach (var child in _children) child.MarkGone();
    }

    private void RefreshActivity()
    {
        var active = !IsGone && _isActive && (Parent is null ? Scene is { IsOpen: true } : Parent.IsActiveInTree);
        if (active != IsActiveInTree) SetActiveInTree([this], active);
    }

    /// <summary>
    /// First the whole branches change, then their components hear of it in tree order: all that are new are
    /// created before the first is enabled, so they find each other ready.
    /// </summary>
    internal static void SetActiveInTree(ReadOnlySpan<SceneObject> branches, bool active)
    {
        if (branches.IsEmpty) return;
        var lists = branches[0].Host.SpareLists;
        var changed = lists.Take();
        foreach (var branch in branches) branch.MarkActiveInTree(active, changed);
        if (active)
            foreach (var component in changed)
                if (component.Object.IsActiveInTree) component.Create();
        foreach (var component in changed) component.RefreshRunning();
        if (!active)
            foreach (var component in changed) component.Host.Routines.StopAll(component);
        lists.Return(changed);
    }

    private void MarkActiveInTree(bool active, List<Component> changed)
    {
        if (IsActiveInTree == active) return;
        (IsActiveInTree, ChangedActivityIn) = (active, Host.Clock.Step);
        changed.AddRange(_components);
        foreach (var child in _children)
            if (child._isActive) child.MarkActiveInTree(active, changed);
    }
}
