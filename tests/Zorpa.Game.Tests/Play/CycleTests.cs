/*
 * Runs Game.Cycle without a full stage and compares the order of its phases as one string. A
 * NotedActor passes each phase name to Note, which adds it to _heard and then runs whatever
 * _happening holds for that phase. In this way a test wins, loses, gives up or starts a skill in
 * the middle of a turn. Listener writes its events into the same list, so they stand between the
 * phases where they occurred. Play returns only when the cycle has ended, so _happening must be
 * filled before it and must lead to an end.
 */
namespace Zorpa.Tests;

/// <summary>In which order a game goes on, whoever plays.</summary>
public sealed class CycleTests : GameTest
{
    private const string Start = "ReadyToStart GameStart CheckSkill";
    /// <summary>
    /// A full turn that is followed by another phase of play. In a turn during which the game is
    /// decided, ReadyToNextTurn is left out and the rest still runs, so the tests cut that word
    /// from the last turn.
    /// </summary>
    private const string Turn = "Ready WaitForFire Fire ArriveBubble ReadyToNextTurn CheckSkill EndTurn CheckClear";

    private readonly List<string> _heard = [];
    private readonly Dictionary<string, Action> _happening = [];

    public CycleTests()
    {
        StageManager.SetStageInfo(5);
        _ = new SceneObject("Game").Add<BoardGame>();
        Game.Character = new SceneObject("Caster").Add<Caster>();
        new SceneObject("Listener").Add<Listener>().Heard = _heard;
        Game.Cycle.AddActor(NotedActor.Make(Note));
    }

    private string Heard => string.Join(' ', _heard);

    [Fact]
    public void A_turn_has_its_phases_and_the_next_one_follows()
    {
        // The first CheckClear arms WaitForFire, which has already passed in that turn. So turn
        // one runs in full, and turn two gives up while it waits for the shot.
        _happening["CheckClear"] = () => _happening["WaitForFire"] = Game.Cycle.GoGiveUp;
        Play();
        Assert.Equal($"{Start} {Turn} {Turn.Replace("ReadyToNextTurn ", "")}", Heard);
        Assert.True(MainGameManager.HasBegunTurns);
    }

    [Fact]
    public void A_win_lets_the_turn_run_to_its_end_before_anybody_hears_of_it()
    {
        _happening["ArriveBubble"] = Game.Cycle.GoWin;
        Play();
        var turn = $"{Start} {Turn.Replace("ReadyToNextTurn ", "")}";
        Assert.Equal(turn, Heard);
        // The listeners hear of the win only after the cycle has ended: not yet after 17 further
        // steps, but by the 19th.
        Host.Step(17);
        Assert.Equal(turn, Heard);
        Host.Step(2);
        Assert.Equal($"{turn} Win", Heard);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Out_of_balls_the_player_goes_on_or_has_lost(bool goesOn)
    {
        _happening["CheckClear"] = () =>
        {
            // Removed at its first call, so that the CheckClear of the turn after the continue
            // doesn't ask again.
            _happening.Remove("CheckClear");
            Game.Cycle.GoContinue();
        };
        _happening["WaitForContinue"] = goesOn ? Game.Cycle.GoPlay : Game.Cycle.GoLose;
        // Gives up in the turn that follows the continue, since the cycle would otherwise go on
        // playing and Play would not return.
        _happening["Continue"] = () => _happening["Ready"] = Game.Cycle.GoGiveUp;
        Play();
        Host.Step(20);
        // "Continue" is the phase noted by the actor, and "Continued" is the event noted by
        // Listener. Losing gives only the event "Lose" after the wait.
        Assert.Equal($"{Start} {Turn} WaitForContinue {(goesOn ? $"Continue Continued {Turn.Replace("ReadyToNextTurn ", "")}" : "Lose")}", Heard);
    }

    [Fact]
    public void A_skill_acts_while_the_shot_waits_and_may_act_twice()
    {
        var caster = (Caster)Game.Character;
        // Sharing the list puts the skill phases among those of the turn. Without this the caster
        // writes to a list of its own, which nobody compares.
        caster.Heard = _heard;
        caster.Repeats = 1;
        _happening["WaitForFire"] = () => Game.Cycle.StartSkillCycle(caster);
        _happening["Fire"] = Game.Cycle.GoGiveUp;
        Play();
        Assert.Contains("Ready WaitForFire Pause ReadyForSkill UseSkill EndSkill ReadyForSkill UseSkill EndSkill Resume Fire", Heard);
        Assert.Same(caster, Game.Cycle.GetCurrentCaster());
    }

    [Fact]
    public void A_skill_that_fails_ends_and_the_turn_goes_on()
    {
        _happening["WaitForFire"] = () =>
        {
            Game.Cycle.StartSkillCycle((Caster)Game.Character);
            // This actor throws whatever phase it is told of. If the exception left the skill
            // cycle open, Play would fail because the game never ends.
            Game.Cycle.RegistSkillActor(NotedActor.Make(_ => throw new InvalidOperationException("It has no target.")));
        };
        _happening["Fire"] = Game.Cycle.GoGiveUp;
        Play();
        Assert.True(Game.Cycle.IsGameCycle());
    }

    private void Note(string phase)
    {
        // Noted before the action runs, so that what the action causes stands behind its phase, as
        // Pause does behind WaitForFire.
        _heard.Add(phase);
        _happening.GetValueOrDefault(phase)?.Invoke();
    }

    private void Play()
    {
        var game = Util.Run(Game.Cycle.DoGameCycle())!;
        // The phases heard so far are the failure message and show where a hanging cycle stopped.
        Assert.True(Host.StepUntil(() => !game.IsRunning), Heard);
    }

    private sealed class Caster : InGameCharacter
    {
        public List<string> Heard { get; set; } = [];
        public int Repeats { get; set; }

        public override void OnReadyForSkill() => Hear("ReadyForSkill");

        public override void OnUseSkill()
        {
            // The count falls with each use. With Repeats = 1 the first use sees 1 and asks for a
            // repeat, the second sees 0 and doesn't, so the skill acts twice.
            if (Repeats-- > 0) Game.Cycle.SetSkillRepeat();
            Hear("UseSkill");
        }

        public override void OnEndSkill() => Hear("EndSkill");

        private void Hear(string phase)
        {
            Heard.Add(phase);
            // Each phase reports its own end at once, as there is no animation here that would do
            // it later.
            EndSkillCycle();
        }
    }

    private sealed class Listener : Component, IGameEventListener
    {
        public List<string> Heard { get; set; } = [];

        public void OnGameWin() => Heard.Add("Win");
        public void OnGameLose() => Heard.Add("Lose");
        public void OnGameForceLose() => Heard.Add("ForceLose");
        public void OnGamePause() => Heard.Add("Pause");
        public void OnGameResume() => Heard.Add("Resume");
        public void OnGameContinue() => Heard.Add("Continued");
    }
}
