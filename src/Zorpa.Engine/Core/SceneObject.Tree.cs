namespace Zorpa.Engine;

public sealed partial class SceneObject
{
    private readonly List<SceneObject> _children = [];
    private LoadedScene? _scene;

    public SceneObject? Parent { get; private set; }

    /// <summary>In drawing order: later ones lie on top. Destroyed ones count until the end of the step.</summary>
    public IReadOnlyList<SceneObject> Children => _children;

    /// <summary>The scene it stands in; null while it is detached.</summary>
    public LoadedScene? Scene => Parent is null ? _scene : Parent.Scene;

    /// <summary>Where it stands, for people: "Panel/Resume/Label".</summary>
    public string Path => Parent is null ? Name : $"{Parent.Path}/{Name}";

    public int SiblingIndex
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Siblings is not { } siblings) return;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            Host.TreeChanged();
        }
    }

    private List<SceneObject>? Siblings => Parent is null ? _scene?.RootList : Parent._children;

    /// <summary>
    /// Moves it below another object, or to the top of its scene for null.
    /// With <paramref name="keepWorld"/> it stays where it is seen; without, it keeps its place relative to the parent.
    /// </summary>
    public void SetParent(SceneObject? parent, bool keepWorld = true)
    {
        if (IsGone || parent is { IsGone: true } || parent == Parent && (parent is not null || _scene is not null)) return;
        for (var above = parent; above is not null; above = above.Parent)
            if (above == this) throw new InvalidOperationException($"{Path} can't be moved below itself ({parent!.Path}).");

        if (parent is null) MoveTo((Scene ?? Host.Scenes.Active).RootList, null, Scene ?? Host.Scenes.Active, keepWorld);
        else MoveTo(parent._children, parent, null, keepWorld);
    }

    internal void EnterScene(LoadedScene scene)
    {
        if (!IsGone) MoveTo(scene.RootList, null, scene, keepWorld: true);
    }

    private void MoveTo(List<SceneObject> siblings, SceneObject? parent, LoadedScene? scene, bool keepWorld)
    {
        var placement = keepWorld ? Transform.World : default;
        Siblings?.Remove(this);
        Parent = parent;
        _scene = scene;
        siblings.Add(this);
        Transform.ParentChanged();
        if (keepWorld) Transform.PlaceInWorld(placement);
        Area?.ParentChanged(keepPlace: keepWorld);
        Host.TreeChanged();
        RefreshActivity();
    }

    private void LeaveTree()
    {
        Siblings?.Remove(this);
        Parent = null;
        _scene = null;
        Host.TreeChanged();
    }
}
