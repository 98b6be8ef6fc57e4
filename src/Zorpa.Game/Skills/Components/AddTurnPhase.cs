namespace Zorpa;

/// <summary>As long as this phase lasts, so many popped bombs bring balls.</summary>
public sealed class AddTurnPhase : BaseSkillActionComponent
{
    [SkillKeyProperty] public int BombCount;
    [SkillKeyProperty] public int TurnCount;

    private int _startSpecialCount;
    private int _poppedSpecialCount;

    public override void OnPhaseStart(ISkillCaster caster, params object?[] args) =>
        (_startSpecialCount, _poppedSpecialCount) = (Game.Pops.GetAccumulatedSpecialCount(), 0);

    public override void DoAfterPop(ISkillCaster caster, BubblePopInfo info)
    {
        var count = Game.Pops.GetAccumulatedSpecialCount();
        _poppedSpecialCount += count - _startSpecialCount;
        _startSpecialCount = count;
        // For no bombs at all there would be no end of balls.
        if (GetIntKey(caster, nameof(BombCount)) is not (> 0 and var bombs)) return;
        for (; _poppedSpecialCount >= bombs; _poppedSpecialCount -= bombs) Game.Shooter.AddBallCount(GetIntKey(caster, nameof(TurnCount)));
    }
}
