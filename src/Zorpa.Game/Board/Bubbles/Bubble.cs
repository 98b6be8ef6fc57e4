namespace Zorpa;

/// <summary>
/// A bubble: one of the friends' colours, or a special kind, whose behaviour is written in its material. Bubbles are used
/// again and again; none is destroyed while a stage is played.
/// </summary>
public partial class Bubble : BaseAnimatingSprite
{
    /// <summary>The colour or kind, as goals name it.</summary>
    [Authored] public string Name = "";

    [Authored] public BubbleType BubbleType = BubbleType.Normal;
    [Authored] public MissionTrailColor TrailColor = MissionTrailColor.None;

    private WeakReference<Cell>? _parentCell;
    private short _life = 1;

    public virtual BubbleID? ID { get; set; }

    public Pos3 Pos3 { get; set; }

    public BubbleMaterial? Material { get; set; }

    /// <summary>The cell that it lies in, if any.</summary>
    public virtual Cell? ParentCell
    {
        get => _parentCell?.Target is { } cell && cell.Exists() ? cell : null;
        set => _parentCell = new WeakReference<Cell>(value);
    }

    public int WarpMovePhase { get; set; }

    /// <summary>Turns since it came.</summary>
    public short Turn { get; set; }

    /// <summary>Hits of this turn.</summary>
    public short PickCount { get; set; }

    public short Life
    {
        get => _life;
        set => _life = value;
    }

    /// <summary>A number of its own, whose meaning its kind decides.</summary>
    public short Value { get; set; }

    public bool HammerOn { get; set; }
}
