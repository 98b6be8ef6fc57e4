namespace Zorpa;

/// <summary>Something that lies over one or more cells and feels what happens to them.</summary>
public class BaseOnCellObject : BaseAnimatingSprite
{
    [Authored] public OnCellObjectType Type;
    [Authored] public string Name = "";

    /// <summary>What it lies over.</summary>
    public List<Cell> ParentCells { get; } = [];

    public int Life { get; set; }

    /// <summary>A pop has reached its cell.</summary>
    public virtual void OnPop() { }

    /// <summary>The stage's view has opened again.</summary>
    public virtual void ReOpenInGame() { }
}
