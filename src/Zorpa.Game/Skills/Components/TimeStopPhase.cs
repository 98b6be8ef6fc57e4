namespace Zorpa;

/// <summary>
/// As long as this phase lasts, shots cost nothing, and nothing pops or moves: bubbles gather on the board. Then everything
/// pops that has found each other.
/// </summary>
public sealed class TimeStopPhase : BaseSkillActionComponent
{
    private const string NextTurn = nameof(MainGameManager.ReadyToNextTurn);

    private static IEnumerable<ITimeStopable> Movers => Game.Grid.AllOnCellObjects.OfType<ITimeStopable>();

    public override void OnPhaseStart(ISkillCaster caster, params object?[] args)
    {
        foreach (var mover in Movers) mover.TimeStop();
        Game.Cycle.RegistSkipCycle(NextTurn);
    }

    public override void OnPhaseEnd(ISkillCaster caster)
    {
        foreach (var mover in Movers) mover.TimeResume();
        Game.Cycle.ReleaseSkipCycle(NextTurn);
        foreach (var cell in Game.Grid.GetCellList()) cell.SetOffCoveredBomb();
        Game.Grid.ReadyToCheckPopAllCells();
    }

    public override void DoFire(ISkillCaster caster) => Game.Shooter.AddBallCount();

    public override void DoArriveBubble(ISkillCaster caster) => Game.Grid.IgnorePop();
}
