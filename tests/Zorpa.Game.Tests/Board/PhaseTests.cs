/*
 * Runs single phases of the cycle manager as routines and checks after counted steps whether they
 * still run. A phase calls its actors and ends when all have reported; the tests hold it back with
 * an actor that stays silent, a waiting object or a skill, and then let it go. Two actors share
 * the work: Quick leaves the answers to its base class, while Slow overrides some handlers without
 * reporting, so those phases wait until the test calls EndMyCycle for it.
 */
using System.Collections;

namespace Zorpa.Tests;

/// <summary>How the phases of a stage wait for its actors, for each other, and for what else holds them.</summary>
public sealed class PhaseTests : GameTest
{
    private readonly MainGameManager _cycle;
    private readonly Quick _quick;
    private readonly Slow _slow;

    public PhaseTests()
    {
        _ = new SceneObject("Game").Add<BoardGame>();
        _cycle = Game.Cycle;
        _quick = new SceneObject("Quick").Add<Quick>();
        _slow = new SceneObject("Slow").Add<Slow>();
        _cycle.AddActor(_quick);
        _cycle.AddActor(_slow);
        _cycle.AddCycle(_cycle.ReadyToNextTurn);
        _cycle.AddCycle(_cycle.WaitForFire);
    }

    [Fact]
    public void A_phase_ends_when_its_last_actor_has_reported()
    {
        var phase = Begin(_cycle.Pop);
        Host.Step(30);
        Assert.True(phase.IsRunning);
        // A second report from the actor that has already answered must not stand in for the
        // missing one.
        _quick.EndMyCycle();
        Host.Step();
        Assert.True(phase.IsRunning);
        _slow.EndMyCycle();
        Host.Step();
        Assert.False(phase.IsRunning);
        Assert.Equal("Pop", _cycle.CurrentCycleName);

        // Who doesn't care about a phase doesn't hold it: it takes the one step of its broadcast.
        phase = Begin(_cycle.PostPop);
        Assert.True(phase.IsRunning);
        Host.Step();
        Assert.False(phase.IsRunning);
    }

    [Fact]
    public void A_report_ends_the_phase_in_its_own_step()
    {
        var phase = Begin(_cycle.Pop);
        // The delay of 0.1 seconds runs out in the sixth step, and the phase has to end in that
        // step, not one later.
        Util.DelayedAction(_slow.EndMyCycle, 0.1f);
        Host.Step(5);
        Assert.True(phase.IsRunning);
        Host.Step();
        Assert.False(phase.IsRunning);
    }

    [Fact]
    public void What_waits_holds_the_phase_only_until_it_looks_at_its_reports()
    {
        _cycle.RegistWaitingObject(this);
        // Registered twice but released once: an object counts as one, however often it registers.
        _cycle.RegistWaitingObject(this);
        var phase = Begin(_cycle.PostPop);
        Host.Step(30);
        Assert.True(phase.IsRunning);
        _cycle.ReleaseWaitingObject(this);
        Host.Step();
        Assert.False(phase.IsRunning);

        phase = Begin(_cycle.Pop);
        // After two steps the phase is past the point where it looks at waiting objects and the
        // cycle type, and waits for reports alone. Neither of the next two calls may hold it, so
        // the report ends it.
        Host.Step(2);
        _cycle.RegistWaitingObject(this);
        _cycle.ChangeCycleType(CYCLE_TYPE.SKILL);
        _slow.EndMyCycle();
        Host.Step();
        Assert.False(phase.IsRunning);
    }

    [Fact]
    public void A_skill_holds_the_game_but_not_itself()
    {
        _cycle.ChangeCycleType(CYCLE_TYPE.SKILL);
        var phase = Begin(_cycle.PostPop);
        // The skill's own routine is over after one step, so what keeps it running is the wait for
        // EndSkillCycle.
        var skill = Util.Run(_cycle.DoSkill(Nothing))!;
        Host.Step(10);
        Assert.True(phase.IsRunning);
        Assert.True(skill.IsRunning);
        _cycle.EndSkillCycle(_quick);
        Host.Step();
        Assert.False(skill.IsRunning);
        // The end of the skill alone does not free the phase; the cycle type has to be reset as
        // well.
        _cycle.ResetCycleType();
        Host.Step();
        Assert.False(phase.IsRunning);

        // The end of the game ends its skills.
        _cycle.ChangeCycleType(CYCLE_TYPE.SKILL);
        skill = Util.Run(_cycle.DoSkill(Nothing))!;
        Host.Step(10);
        _cycle.GoWin();
        Host.Step();
        Assert.False(skill.IsRunning);
    }

    [Fact]
    public void A_skipped_phase_calls_nobody_and_its_release_ends_the_wait_for_a_shot()
    {
        _cycle.RegistSkipCycle("ReadyToNextTurn");
        // A skipped phase is over as soon as it is started, and the turn counter shows that no
        // actor was called.
        Assert.False(Begin(_cycle.ReadyToNextTurn).IsRunning);
        Assert.Equal(0, _slow.Turns);

        var phase = Begin(_cycle.WaitForFire);
        Host.Step(10);
        Assert.True(phase.IsRunning);
        // Slow never reports for this phase, so it is the release that ends the wait.
        _cycle.ReleaseSkipCycle("ReadyToNextTurn");
        Host.Step();
        Assert.False(phase.IsRunning);
        Begin(_cycle.ReadyToNextTurn);
        // No step is needed: starting the routine runs it up to its first wait, and the call to
        // the actors lies before that.
        Assert.Equal(1, _slow.Turns);
    }

    [Fact]
    public void A_win_ends_the_phase_and_the_next_one_waits_again()
    {
        var phase = Begin(_cycle.Pop);
        Host.Step(2);
        // Giving up does not end a running phase; winning does.
        _cycle.GoGiveUp();
        Host.Step();
        Assert.True(phase.IsRunning);
        _cycle.GoWin();
        // Neither a late report nor a hurry takes the end back.
        _slow.EndMyCycle();
        _cycle.GoNext();
        Assert.True(_cycle.IsGameCycleEnd());
        Host.Step();
        Assert.False(phase.IsRunning);

        // The game is still won here, but a phase started afterwards waits for its reports like
        // any other.
        phase = Begin(_cycle.Pop);
        Host.Step(10);
        Assert.True(phase.IsRunning);
    }

    [Fact]
    public void What_is_decided_stays_decided_unless_by_force()
    {
        _cycle.GoContinue();
        Assert.True(_cycle.IsContinue() && _cycle.IsUnderPlay());
        _cycle.GoPlay();
        Assert.True(_cycle.IsGameStatePlay());
        // A win is final for the ordinary calls, so losing and playing on are ignored. Only
        // GoForceLose overrides it, and that result in turn withstands another GoWin.
        _cycle.GoWin();
        _cycle.GoLose();
        _cycle.GoPlay();
        Assert.True(_cycle.IsWin() && !_cycle.IsLose());
        _cycle.GoForceLose();
        _cycle.GoWin();
        Assert.True(_cycle.IsLose() && !_cycle.IsWin());
    }

    [Fact]
    public void A_bonus_that_is_skipped_ends_with_its_running_phase()
    {
        _cycle.RegistClearActor(_quick);
        _cycle.RegistClearActor(_slow);
        var bonus = Util.Run(_cycle.DoClearCycle())!;
        Host.Step(10);
        Assert.False(_cycle.IsGameCycle());
        // Skipping does not cut off the phase that is running; the bonus waits for Slow's report
        // and then leaves out the rest.
        _cycle.SkipClearCycle();
        Host.Step(10);
        Assert.True(bonus.IsRunning);
        _slow.EndClearCycle();
        Host.Step(3);
        Assert.False(bonus.IsRunning);
        Assert.True(_cycle.IsGameCycle());
        // Both bonus handlers raise this counter, so 1 proves that the second phase never called
        // the actor.
        Assert.Equal(1, _slow.Bonuses);
    }

    [Fact]
    public void Only_the_pops_of_a_turn_charge_skills()
    {
        var caster = new TestCaster();
        _cycle.RegistSkillCaster(caster);
        // Walks through all cycle types; exactly one of them may pass the pop on to the caster.
        foreach (var type in Enum.GetValues<CYCLE_TYPE>())
        {
            _cycle.ChangeCycleType(type);
            _cycle.DoAfterPopToCaster(default);
        }
        Assert.Equal(1, caster.Pops);
    }

    private static IEnumerator Nothing()
    {
        yield return null;
    }

    private Routine Begin(Func<IEnumerator> phase) => Util.Run(_cycle.Do(phase))!;

    private sealed class Quick : BaseActor;

    /// <summary>
    /// The overrides do not call the base class, and that is what withholds the report. One that
    /// did would let its phase end by itself and break the tests that wait.
    /// </summary>
    private sealed class Slow : BaseActor
    {
        public int Turns { get; private set; }

        public int Bonuses { get; private set; }

        public override void OnPop() { }

        public override void OnWaitForFire() { }

        public override void OnReadyToNextTurn() => Turns++;

        public override void OnClearShootingBubbles() => Bonuses++;

        public override void OnClearSpecialBubbles() => Bonuses++;
    }
}
