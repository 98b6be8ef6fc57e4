namespace Zorpa.Engine;

/// <summary>
/// All that can be seen, in the order in which it is drawn. Nothing is done until somebody asks, and then only
/// what changed: a game that nobody looks at pays nothing for its looks.
/// </summary>
internal sealed class DrawingList(Host host)
{
    private readonly List<Surroundings> _surroundings = [];
    private readonly List<SortingGroup> _groups = [];
    private Drawable[] _drawables = [];
    private DrawingOrder[] _places = [];
    private int _count;
    private int _tree;
    private (int, int) _version = (-1, -1);

    public ReadOnlySpan<Drawable> Drawables => _drawables.AsSpan(0, _count);

    /// <summary>What else is done with some of them when all are drawn.</summary>
    public List<LayerEffect> Effects { get; } = [];

    /// <summary>Brings everything up to date for the next picture.</summary>
    public void Refresh()
    {
        foreach (var afterimage in host.Scenes.Afterimages.RootList) afterimage.Get<Afterimage>()?.Follow();
        FindGroups();
        foreach (var surroundings in _surroundings) surroundings.Refresh();

        var isSorted = true;
        for (var i = 0; i < _count; i++)
        {
            _places[i] = _drawables[i].Place;
            if (isSorted && i > 0) isSorted = _places[i - 1].CompareTo(_places[i]) < 0;
        }
        if (!isSorted) Array.Sort(_places, _drawables, 0, _count);
    }

    public DrawingOrder PlaceOf(Drawable drawable)
    {
        FindGroups();
        return drawable.Place;
    }

    /// <summary>
    /// A shape lies where its figure is, where the picture on its object is, or in the world just behind the first picture below it.
    /// </summary>
    public DrawingOrder PlaceOf(TouchShape shape)
    {
        if (shape.Figure is { IsRunning: true } figure)
        {
            FindGroups();
            return figure.Place;
        }
        if (shape.Object.Get<Drawable>() is { IsRunning: true } own) return PlaceOf(own);
        if (shape.Object.Area is null && shape.Object.Find<Drawable>() is { IsRunning: true } part)
            return PlaceOf(part) with { Tree = shape.Tree };
        FindGroups();
        return shape.Around.PlaceOf(shape, "", 0, shape.Tree);
    }

    /// <summary>What stands in a group is compared by the place of the group, so that has to be known first.</summary>
    private void FindGroups()
    {
        Collect();
        foreach (var group in _groups) group.FindPlace();
    }

    /// <summary>Walks the tree again when something came, went or changed its place there.</summary>
    private void Collect()
    {
        var version = (host.TreeVersion, host.Steps.Version);
        if (version == _version) return;
        _version = version;
        _surroundings.Clear();
        _groups.Clear();
        Effects.Clear();
        Array.Clear(_drawables);
        Array.Clear(_places);
        _count = _tree = 0;
        foreach (var scene in host.Scenes.All)
            foreach (var root in scene.Roots) Collect(root, Surroundings.None);
    }

    private void Collect(SceneObject thing, Surroundings around)
    {
        CollectAfterimages(thing, around);
        if (!thing.IsActiveInTree) return;
        Mask? mask = null;
        foreach (var component in thing.Components)
        {
            if (!component.IsRunning) continue;
            if (component is SortingGroup group) Add(group, around);
            if (component is Group or Canvas or SortingGroup) around = Extend(around, component);
            mask ??= component as Mask;
            if (component is LayerEffect effect) Effects.Add(effect);
        }
        foreach (var component in thing.Components)
        {
            if (component is TouchShape shape) (shape.Around, shape.Tree) = (around, _tree++);
            if (component is Drawable { IsRunning: true } drawable) Add(drawable, around);
        }
        if (mask is not null)
        {
            mask.Around = around;
            around = Extend(around, mask);
        }
        foreach (var child in thing.Children) Collect(child, around);
    }

    /// <summary>Later ones lie behind: a popup goes before its dimmer does.</summary>
    private void CollectAfterimages(SceneObject place, Surroundings around)
    {
        var afterimages = host.Scenes.Afterimages.RootList;
        for (var i = afterimages.Count - 1; i >= 0; i--)
            if (afterimages[i].Get<Afterimage>() is { IsOver: false } afterimage && afterimage.Place == place) Collect(afterimages[i], around);
    }

    private Surroundings Extend(Surroundings above, Component component)
    {
        var surroundings = new Surroundings(above, component);
        _surroundings.Add(surroundings);
        return surroundings;
    }

    private void Add(SortingGroup group, Surroundings around)
    {
        group.Around = around;
        group.Tree = _tree++;
        _groups.Add(group);
    }

    private void Add(Drawable drawable, Surroundings around)
    {
        if (_count == _drawables.Length)
        {
            Array.Resize(ref _drawables, Math.Max(64, _count * 2));
            Array.Resize(ref _places, _drawables.Length);
        }
        drawable.Around = around;
        drawable.Tree = _tree++;
        _drawables[_count++] = drawable;
    }
}
