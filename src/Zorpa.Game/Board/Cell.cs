namespace Zorpa;

/// <summary>A place of the board, with a stack of bubbles and what lies over them.</summary>
public partial class Cell : BaseAnimatingSprite
{
    public const float CELL_MOVE_TIME = 0.5f;

    [Authored("type")] public CellType Type;

    private readonly Stack<Bubble> _bubbles = new();
    private readonly List<BaseOnCellObject> _attachedObjects = [];
    private Pos3 _pos3;

    /// <summary>The colour that counts for matches: that of the uppermost bubble that gives one.</summary>
    public BubbleID? BubbleID { get; set; }

    /// <summary>Steps to the neighbours whose bubbles come here when it is empty; the first that can, does.</summary>
    public List<Pos3> NextCellPos3s { get; set; } = [];

    /// <summary>Layers above the lower ends of the flow, from 1.</summary>
    public int HeightFromBottom { get; set; }

    public int DistanceFromBuilder { get; set; }

    public Pos3 Pos3
    {
        get => _pos3;
        set => _pos3 = value;
    }

    /// <summary>The uppermost bubble. Writing lays one on top.</summary>
    public Bubble? Bubble => _bubbles.TryPeek(out var top) ? top : null;

    /// <summary>What is drawn above all else that lies here.</summary>
    public BaseOnCellObject? TopObject => _attachedObjects.LastOrDefault();

    public bool HasBubble() => _bubbles.Count > 0;

    public virtual void OnGameStart() { }

    public virtual void OnReady() { }

    public virtual void OnArrangeEnd() { }

    /// <summary>Whether fire may be shown here.</summary>
    public virtual bool IsBurnPlayable() => true;

    public virtual bool IsBuilder() => false;

    /// <summary>Whether bubbles can come to lie here.</summary>
    public virtual bool IsAttachable() => true;
}
