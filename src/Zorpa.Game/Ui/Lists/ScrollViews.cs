using System.Numerics;

namespace Zorpa;

/// <summary>The views of one kind in a list: those that are near, and those that wait for something to show.</summary>
internal sealed class ScrollViews(CommonScrollComponent list, ObjectTemplate template, SceneObject contents, Vector2 anchor)
{
    private readonly Dictionary<PositionInfo, ScrollListItemBase> _shown = [];
    private readonly Stack<ScrollListItemBase> _pool = [];
    private readonly List<PositionInfo> _gone = [];

    public Vector2 Size { get; } = template.Prototype.Area!.SizeDelta;

    /// <summary>They are drawn below everything else in the list.</summary>
    public bool AreBehind { get; init; }

    public ScrollListItemBase? Find(PositionInfo at) => _shown.GetValueOrDefault(at);

    /// <summary>False when it is shown already.</summary>
    public bool Show(PositionInfo at, Vector2 position, object data)
    {
        if (_shown.ContainsKey(at)) return false;
        var view = _pool.TryPop(out var idle) ? idle : Make();
        view.Object.IsActive = true;
        view.Object.SiblingIndex = AreBehind ? 0 : int.MaxValue;
        view.Object.Area!.AnchoredPosition = position;
        _shown.Add(at, view);
        view.Bind(at, data, list);
        return true;
    }

    public void Update()
    {
        // A row may well change the list that it is in.
        foreach (var view in _shown.Values.ToArray()) view.UpdateItem();
    }

    /// <param name="place">Null for what has none any more.</param>
    public void Move(Func<PositionInfo, Vector2?> place)
    {
        Collect(at => place(at) is null);
        foreach (var (at, view) in _shown) view.Object.Area!.AnchoredPosition = place(at)!.Value;
    }

    public void Collect(Predicate<PositionInfo> which)
    {
        foreach (var at in _shown.Keys)
            if (which(at)) _gone.Add(at);
        foreach (var at in _gone)
        {
            _shown.Remove(at, out var view);
            view!.OnCollected();
            view.Object.IsActive = false;
            _pool.Push(view);
        }
        _gone.Clear();
    }

    private ScrollListItemBase Make()
    {
        var made = template.Instantiate(contents);
        LocalizeHelper.Localize(made);
        var area = made.Area!;
        (area.AnchorMin, area.AnchorMax, area.Pivot) = (anchor, anchor, anchor);
        return made.Need<ScrollListItemBase>();
    }
}
