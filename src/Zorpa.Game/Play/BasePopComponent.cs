namespace Zorpa;

/// <summary>What a bubble takes with it when it pops.</summary>
public class BasePopComponent : BaseBubbleComponent
{
    [Authored] public PopType PopType;

    public override void DoAction(Bubble bubble, object?[] args) => Bomb(bubble, args is [float delay, ..] ? delay : 0);

    public virtual void Bomb(Bubble bubble, float delay) { }

    /// <summary>The cells that it would reach from there. Asking changes nothing.</summary>
    public virtual List<Cell> GetPopList(Bubble bubble) => [];

    public virtual List<Cell> GetPopList(Cell cell) => [];
}
