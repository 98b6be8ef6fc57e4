namespace Zorpa;

/// <summary>The rows below another row. There are few of them, so each has its view.</summary>
public sealed class VerticalLayoutGroup : CommonLayoutGroup
{
    protected override SceneObject Contents => Object;

    public void InitVerticalView(IReadOnlyList<object> rows)
    {
        if (Bind(rows)) Show(0, rows.Count - 1);
    }

    public override void UpdateLayout() => Object.Area!.Rebuild();
}
