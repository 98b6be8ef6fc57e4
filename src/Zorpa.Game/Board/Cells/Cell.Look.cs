namespace Zorpa;

public partial class Cell
{
    /// <summary>Shows the cell's height, for who looks for a fault in the flow.</summary>
    [Authored("testText")] protected Text? _testText;

    /// <summary>Its own colour, which it returns to.</summary>
    [Authored] public Colour CellColor { get; private set; } = Colour.White;

    public override void Init()
    {
        base.Init();
        RestoreColor();
    }

    public virtual void SetDefaultColor(Colour color)
    {
        CellColor = color;
        SetCellColor(color);
    }

    /// <summary>For a while.</summary>
    public virtual void SetCellColor(Colour color)
    {
        if (_renderer.Exists()) _renderer.Tint = color;
    }

    public virtual void RestoreColor() => SetCellColor(CellColor);

    public void TurnOnCollider() => SetCollider(true);

    public void TurnOffCollider() => SetCollider(false);

    private void SetCollider(bool isOn)
    {
        if (Object.Get<TouchShape>() is { } shape) shape.IsEnabled = isOn;
    }
}
