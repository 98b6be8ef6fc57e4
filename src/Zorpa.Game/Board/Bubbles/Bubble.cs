namespace Zorpa;

/// <summary>
/// A bubble: one of the friends' colours, or a special kind, whose behaviour is written in its material. Bubbles are used
/// again and again; none is destroyed while a stage is played.
/// </summary>
public partial class Bubble : BaseAnimatingSprite
{
    /// <summary>Where it is while it travels through a warp.</summary>
    public const int MOVEPHASE_START = 0;
    public const int MOVEPHASE_WARP = 1;
    public const int MOVEPHASE_END = 2;

    /// <summary>The colour or kind, as goals name it.</summary>
    [Authored] public string Name = "";

    [Authored] public BubbleType BubbleType = BubbleType.Normal;
    [Authored] public MissionTrailColor TrailColor = MissionTrailColor.None;

    /// <summary>What most of it looks like, by which stages choose colours that can be told apart.</summary>
    [Authored] public Colour BubbleColor = Colour.White;

    private Cell? _parentCell;
    private short _life = 1;

    public virtual BubbleID? ID { get; set; }

    public Pos3 Pos3 { get; set; }

    public BubbleMaterial? Material { get; set; }

    /// <summary>The cell that it lies in, if any.</summary>
    public virtual Cell? ParentCell
    {
        get => _parentCell.Exists() ? _parentCell : null;
        set => _parentCell = value;
    }

    public int WarpMovePhase { get; set; }

    /// <summary>Turns since it came.</summary>
    public short Turn { get; set; }

    /// <summary>Hits of this turn. A cell lets it go when there are as many as it has lives.</summary>
    public short PickCount { get; set; }

    /// <summary>A life that is lost takes its hit along.</summary>
    public short Life
    {
        get => _life;
        set
        {
            if (value < _life) PickCount = (short)Math.Max(PickCount + value - _life, 0);
            _life = value;
        }
    }

    /// <summary>A number of its own, whose meaning its kind decides.</summary>
    public short Value { get; set; } = 1;

    /// <summary>A big hammer is at work on it.</summary>
    public bool HammerOn { get; set; }

    public static BubbleMaterial? GetMaterial(BubbleType type) => Game.BubbleFactory.GetBubbleMaterial(type);

    public virtual void CopyModel(BubbleModelData data)
    {
        Turn = data.Turn;
        Life = data.Life;
        PickCount = data.PickCount;
        Value = data.Value;
    }

    public void ClearData() => CopyModel(new BubbleModelData());

    public void ResetPickCondition() => PickCount = 0;

    public void ResetHash() => ID = BubbleFactory.GetBubbleId(Name);

    /// <summary>It lies where its new parent lies on the board.</summary>
    public override void Attach(SceneObject parent)
    {
        base.Attach(parent);
        Pos3 = Pos3Helper.ToPos3(parent.Transform.LocalPosition);
        Transform.LocalScale = System.Numerics.Vector3.One;
    }
}
