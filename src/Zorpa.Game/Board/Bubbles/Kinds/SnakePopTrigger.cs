namespace Zorpa;

/// <summary>Lies unseen on every cell of the boss's way, and tells the boss of the pops that reach it there. It never goes.</summary>
public sealed class SnakePopTrigger : PopTrigger
{
    private BubblePopInfo _info = new();

    /// <summary>The bomb is only known while its own pop is carried out.</summary>
    public override void SpecialPop(float delayTime, BubblePopInfo info)
    {
        _info = info;
        base.SpecialPop(delayTime, info);
        _info = new BubblePopInfo();
    }

    public override void DoPop(float delayTime) => RunComoponents(Material!.Pop, delayTime, _info.AffectedType, _info.BombBubble);
}
