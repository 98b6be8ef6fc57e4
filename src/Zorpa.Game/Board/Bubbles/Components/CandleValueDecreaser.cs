namespace Zorpa;

/// <summary>A candle burns down by a turn. When it goes out, it is wanted again.</summary>
public sealed class CandleValueDecreaser : BaseBubbleComponent
{
    public override void DoAction(Bubble bubble, object?[] args)
    {
        if (bubble.Value > 0 && --bubble.Value == 0) Game.StageClear.UpdateMissionWithoutTrail(bubble.Name, delay: 0, decrease: true);
    }
}
