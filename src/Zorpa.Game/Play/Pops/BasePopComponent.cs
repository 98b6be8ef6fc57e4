namespace Zorpa;

/// <summary>
/// What a bubble takes with it when it pops. It only takes bubbles off their cells and tells the pop manager of them, so
/// a bomb that reaches another one sets it off in the same way.
/// </summary>
public class BasePopComponent : BaseBubbleComponent
{
    /// <summary>Seconds by which a blast reaches each next cell later.</summary>
    protected const float DELAY_INTERVAL = 0.066f;

    [Authored] public PopType PopType;

    public override void DoAction(Bubble bubble, object?[] args) => Bomb(bubble, DelayOf(args));

    public virtual void Bomb(Bubble bubble, float delay) { }

    /// <summary>The cells that it would reach from there. Asking changes nothing.</summary>
    public virtual List<Cell> GetPopList(Bubble bubble) => [];

    public virtual List<Cell> GetPopList(Cell cell) => [];

    protected void Push(Bubble bomb, List<BubblePopSubInfo> parts) => Game.Pops.PushPopInfo(new BubblePopInfo
    {
        PopList = parts,
        PopType = PopType,
        AffectedType = bomb.BubbleType,
        BombBubble = bomb,
    });

    /// <summary>The places that show fire: a builder doesn't burn.</summary>
    protected static List<Pos3> Burning(IEnumerable<Cell> cells) => [.. cells.Where(cell => !cell.IsBuilder()).Select(cell => cell.Pos3)];
}
