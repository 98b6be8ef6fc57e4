namespace Zorpa;

/// <summary>
/// As long as this phase lasts, shots cost nothing, and nothing pops or moves: bubbles gather on the board. Then everything
/// pops that has found each other.
/// </summary>
public sealed class TimeStopPhase : BaseSkillActionComponent
{
    private const string NextTurn = nameof(MainGameManager.ReadyToNextTurn);
    private const string Melting = "Disappear";
    private const float MeltTime = 0.6f;

    private EffectIdentifier? _frost;

    /// <summary>Of those who neither blink nor look around meanwhile.</summary>
    private List<Whims> _whims = [];

    /// <summary>Lies over everything that stands still.</summary>
    [Authored] public string FrostFxName { get; set; } = "";

    private static IEnumerable<ITimeStopable> Movers => Game.Grid.AllOnCellObjects.OfType<ITimeStopable>();

    public override void OnPhaseStart(ISkillCaster caster, params object?[] args)
    {
        foreach (var mover in Movers) mover.TimeStop();
        Game.Cycle.RegistSkipCycle(NextTurn);
        Freeze();
        Ring(caster);
    }

    public override void OnPhaseEnd(ISkillCaster caster)
    {
        foreach (var mover in Movers) mover.TimeResume();
        Game.Cycle.ReleaseSkipCycle(NextTurn);
        Melt();
        Ring(caster);
        // In a stage that is over nothing pops any more.
        if (!Game.Cycle.IsUnderPlay()) return;
        foreach (var cell in Game.Grid.GetCellList()) cell.SetOffCoveredBomb();
        Game.Grid.ReadyToCheckPopAllCells();
    }

    /// <summary>Nobody has thrown one when the stage was over first.</summary>
    public override void DoFire(ISkillCaster caster)
    {
        if (Game.Cycle.IsUnderPlay()) Game.Shooter.AddBallCount();
    }

    public override void DoArriveBubble(ISkillCaster caster) => Game.Grid.IgnorePop();

    /// <summary>Heard when it begins and when it ends.</summary>
    private static void Ring(ISkillCaster caster) => SoundManager.PlaySfx($"sk_{caster.GetId()}_target");

    private void Freeze()
    {
        _whims = Game.Grid.Object.FindAll<Whims>();
        _whims.ForEach(whims => whims.IsEnabled = false);
        if (FrostFxName == "") return;
        _frost = EffectFactory.Instance.InstantiateEffect(FrostFxName);
        _frost.SetPosition(Game.Grid.Transform.Position);
        _frost.Simulate();
    }

    private void Melt()
    {
        _whims.ForEach(whims => whims.IsEnabled = true);
        _frost?.Object.Get<Animator>()?.Play(Melting);
        _frost?.SimulateNCollect(MeltTime);
        _frost = null;
    }
}
