using System.Numerics;

namespace Zorpa;

/// <summary>
/// A list of any length, on the object of its scroll view. Only rows near the part that is seen have a view; room is left for
/// the others. Its contents hang from the upper edge of their window, in a vertical layout that fits them.
/// </summary>
public class ScrollListLayoutGroup : CommonLayoutGroup
{
    private ScrollView _scroll = null!;
    private VerticalLayout _layout = null!;

    /// <summary>As large as it was when the rows were measured.</summary>
    private Vector2 _window;

    /// <summary>Told where the list is after it has moved: 1 is its upper end, 0 its lower one.</summary>
    public Action<Vector2>? OnScrollChange { get; set; }

    /// <summary>The last row comes into sight: more can be loaded.</summary>
    public Action? OnScrollEnd { get; set; }

    /// <summary>Told of each row that gets a view.</summary>
    public Action<int>? OnScrollItemUpdated { get; set; }

    protected override SceneObject Contents => _scroll.Content.Object;

    /// <summary>Around all of the rows, as the template has it. In the layout stand-ins for rows out of sight are added.</summary>
    protected Border Padding { get; private set; }

    /// <summary>Room below the last row.</summary>
    protected virtual float Foot => Padding.Bottom;

    /// <summary>The height of the part that is seen.</summary>
    protected float ViewSize => Window.Size.Y;

    private Area Window => Contents.Parent!.Area!;

    /// <summary>How far the list has been scrolled down.</summary>
    private float Scrolled => _scroll.Content.AnchoredPosition.Y;

    /// <summary>Shows other rows from the first one on.</summary>
    public void InitScrollView(IReadOnlyList<object> rows)
    {
        ResetLayoutGroup();
        UpdateScrollView(rows);
    }

    /// <summary>Shows other rows, and stays where it is.</summary>
    /// <param name="anchor">A row that is seen where it was, whatever has come above it.</param>
    public void UpdateScrollView(IReadOnlyList<object> rows, object? anchor = null)
    {
        var way = -DistanceTo(anchor);
        if (!Bind(rows)) return;
        way += DistanceTo(anchor);
        if (way != 0) _scroll.Shift(new Vector2(0, way));
        UpdateLayout();
    }

    /// <summary>Puts that row at the upper edge, or as near to it as the end of the list lets it.</summary>
    public void ScrollToRow(int row)
    {
        // The first time shows how high the rows there really are.
        for (var i = 0; i < 2; i++) ScrollToNormalizePosition(PositionOf(row));
    }

    /// <summary>The same, but everybody sees the way there.</summary>
    public void GlideToRow(int row) => _scroll.GlideTo(PositionOf(row));

    public void ScrollToNormalizePosition(Vector2 position)
    {
        _scroll.Position = position;
        UpdateItemPanel();
    }

    /// <summary>Forgets all rows, and the room for them: nobody scrolls through nothing until others come.</summary>
    public override void ResetLayoutGroup()
    {
        base.ResetLayoutGroup();
        LeaveRoom();
        _scroll.Position = Vector2.UnitY;
    }

    public override void UpdateLayout()
    {
        _window = Window.Size;
        Measure();
        UpdateItemPanel();
    }

    protected override void OnCreated()
    {
        _scroll = Object.Need<ScrollView>();
        _layout = Contents.Need<VerticalLayout>();
        Padding = _layout.Padding;
        _scroll.Scrolled += OnChangeScroll;
    }

    protected override void OnLateUpdate()
    {
        if (HasData && Window.Size != _window) UpdateLayout();
    }

    private protected override void OnShown(int row) => OnScrollItemUpdated?.Invoke(row);

    private void OnChangeScroll()
    {
        OnScrollChange?.Invoke(_scroll.Position);
        UpdateItemPanel();
        if (_scroll.Content.Size.Y - RowHeight < Scrolled + ViewSize) OnScrollEnd?.Invoke();
    }

    /// <summary>Rows can turn out to be lower than thought, so it looks again after each measuring.</summary>
    private void UpdateItemPanel()
    {
        while (HasData && Show(RowAt(Scrolled - ViewSize / 2), RowAt(Scrolled + ViewSize * 3 / 2))) Measure();
    }

    /// <summary>Lets the layout arrange the rows, and remembers their heights. What the player looks at stays where it is.</summary>
    private void Measure()
    {
        LeaveRoom();
        _scroll.Content.Rebuild();
        var (bottom, grown) = (_layout.Padding.Top, 0f);
        foreach (var view in Shown)
        {
            var (status, height) = (Statuses[view.Index], view.Object.Area!.Size.Y);
            bottom += status.Height;
            if (bottom <= Scrolled) grown += height - status.Height;
            bottom += _layout.Spacing;
            status.Height = height;
        }
        if (grown != 0) _scroll.Shift(new Vector2(0, grown));
        LeaveRoom();
    }

    /// <summary>For the rows without a view.</summary>
    private void LeaveRoom()
    {
        var first = Shown is [var top, ..] ? top.Index : 0;
        _layout.Padding = Padding with
        {
            Top = Padding.Top + LengthOf(0, first),
            Bottom = Foot + LengthOf(first + Shown.Count, Statuses.Count),
        };
    }

    private float DistanceTo(object? row) => row is null ? 0 : LengthOf(0, FindRow<object>(row.Equals));

    private float LengthOf(int first, int end)
    {
        var length = 0f;
        for (var row = first; row < end; row++) length += Statuses[row].Height + _layout.Spacing;
        return length;
    }

    /// <summary>The first row that reaches down to there, or else the last one.</summary>
    private int RowAt(float distance)
    {
        var row = 0;
        for (var end = Padding.Top + Statuses[0].Height; end < distance && row < Statuses.Count - 1; row++)
            end += _layout.Spacing + Statuses[row + 1].Height;
        return row;
    }

    /// <summary>Where the scroll view is when that row is at its upper edge.</summary>
    private Vector2 PositionOf(int row)
    {
        _scroll.Content.Rebuild();
        var way = _scroll.Content.Size.Y - ViewSize;
        return way > 0 ? new Vector2(0, 1 - Math.Clamp(LengthOf(0, row) / way, 0, 1)) : Vector2.UnitY;
    }
}
