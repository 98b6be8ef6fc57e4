namespace Zorpa;

/// <summary>A row of a small table. The first one is its head, and the last one has round corners.</summary>
public abstract class GachaDescRow : BaseView
{
    [Authored] private SceneObject _firstRow = null!;
    [Authored] private SceneObject _middleRow = null!;
    [Authored] private SceneObject _lastRow = null!;

    public void SetFirstRow() => Show(_firstRow);

    protected override void OnInit() => LocalizeHelper.Localize(Object);

    protected void SetRow(bool isLast) => Show(isLast ? _lastRow : _middleRow);

    /// <summary>All looks have the same words, and one of them is seen.</summary>
    protected static void Write(List<Text> texts, string words)
    {
        foreach (var text in texts) text.Value = words;
    }

    private void Show(SceneObject shown)
    {
        foreach (var row in new[] { _firstRow, _middleRow, _lastRow }) row.IsActive = row == shown;
    }
}
