/*
 * Plays stages that have a lesson, with a Learner who does what is shown, and checks that the
 * lesson ends, is remembered and gives the game back. Enter asks for the stage's balance, starts
 * the stage and waits until its tutorial exists. Follow lets the learner act until
 * InGameTutorialManager is no longer busy. After that Shot.IsAwaited tells that the player can
 * shoot. The constructor signs in and marks no sequence lesson as done, so that the lessons are
 * due.
 */
using System.Text.Json;

namespace Zorpa.Tests;

/// <summary>Somebody who sees a stage for the first time, and does what its lesson shows.</summary>
public sealed class LessonTests : RealServerTest
{
    /// <summary>
    /// The most actions Follow allows for one lesson. If the lesson is still busy after six, the
    /// test fails instead of looping for ever.
    /// </summary>
    private const int MostSteps = 6;

    private readonly Learner _learner;

    public LessonTests() : base(new Backend.ServerSettings { IsForDevelopers = true })
    {
        _learner = new Learner(Host);
        Localizator.PreInit();
        SignIn();
        // Must follow SignIn, because it changes the player who has signed in.
        AppDirector.Player!.LastCompleteSequenceTutorialId = 0;
    }

    /// <summary>The first stages, and all that the table names.</summary>
    public static TheoryData<int> TaughtStages
    {
        get
        {
            var table = JsonDocument.Parse(new Backend.ServerSettings().Content("nonassetbundles/tutorial/tutorial")!).RootElement;
            // Stages 0 and 2 are given by hand. The others are read from the tutorial table, so a
            // new row with an in-game location is tested without a change here.
            return [0, 2, .. table.EnumerateArray().Where(row => row.GetProperty("location").GetString() == TutorialData.LOCATION_INGAME)
                .Select(row => int.Parse(row.GetProperty("start_stage").GetString()!))];
        }
    }

    [Theory]
    [MemberData(nameof(TaughtStages))]
    public void Whoever_follows_the_lesson_of_a_stage_comes_to_its_end(int stage)
    {
        Enter(stage);
        Assert.True(InGameTutorialManager.IsBusy, $"Stage {stage} explains nothing.");
        Follow();
        // The manager may be idle before the lesson's view has gone, so both are awaited: no view,
        // and a shot that the player may take.
        Assert.True(Host.StepUntil(() => Shot.IsAwaited && !Learner.View.Exists()), "The player can't go on alone.");
        // The bar at the top must accept touches again after the lesson.
        Assert.True(UIManager.GetCanvas(UIManager.GetUI<InGameTopBg>()!)!.Object.FindAbove<Group>() is { IsInteractive: true });
        Assert.True(TutorialData.IsCompleted(QuentaResources.Tutorial($"Stage{stage}")!.Id), "The lesson broke off, and comes again.");
        // Last, so that anything logged on the whole way fails the test and is shown in the
        // message.
        Assert.Equal("", string.Join('\n', Logged));
    }

    [Theory]
    [InlineData(6)]
    [InlineData(22)]
    [InlineData(26)]
    [InlineData(7)] // For whoever closed the game before the result of stage 6.
    public void The_result_explains_a_new_item_and_leads_on(int stage)
    {
        Enter(stage);
        Follow();
        Assert.True(Host.StepUntil(() => Shot.IsAwaited));
        Game.Cycle.GoWin();
        Assert.True(Host.StepUntil(UIManager.IsActivated<StageClearPopup>));
        // For a second the result must be seen alone. Only then may the popup with the new item
        // open over it.
        Host.Step(Clock.StepsPerSecond);
        Assert.False(UIManager.IsActivated<HomeNewItemPopup>(), "It covers what the stage has brought.");
        Assert.True(Host.StepUntil(() => InGameTutorialManager.IsBusy), $"Nothing is explained. {string.Join('\n', Logged)}");
        _learner.Think();
        Assert.NotEqual("", Learner.Words);
        Host.Tap(UIManager.GetUI<HomeNewItemPopup>()!.Object.FindNamed("Ok")!);
        Assert.True(Host.StepUntil(() => !UIManager.IsActivated<HomeNewItemPopup>() && !InGameTutorialManager.IsBusy));
        // The result is still there when the popup has closed, so the player can go on from it.
        Assert.True(UIManager.IsActivated<StageClearPopup>());
    }

    [Fact]
    public void The_light_comes_back_little_by_little_after_a_lesson()
    {
        Enter(5);
        Assert.True(Host.StepUntil(() => Learner.View.Exists()));
        _learner.Think();
        var dark = Sky();
        // A tap in the middle of the screen is enough to end this lesson.
        Host.Tap(Host.Display.Size / 2);
        Assert.True(Host.StepUntil(() => !Learner.View.Exists()));
        Host.Step(5);
        var dawn = Sky();
        Host.Step(30);
        // Five steps after the view has gone, the light must lie between the darkness of the
        // lesson and the full light 30 steps later, by at least 0.05 on both sides. A sudden
        // change would fail on one of them.
        Assert.InRange(dawn, dark + 0.05f, Sky() - 0.05f);

        // The green of one fixed point in the picture stands for how bright the screen is.
        float Sky() => Host.Picture()[20, 480].G;
    }

    [Fact]
    public void Touches_elsewhere_are_no_shots()
    {
        Enter(0);
        Assert.True(Host.StepUntil(() => Learner.View.Exists()));
        Host.Step(5);
        // Leaves out (-1, 1) and its direct neighbours, and touches the rest. ToList copies the
        // cells first, so that a touch which changed the board couldn't break the loop.
        foreach (var cell in Game.Grid.GetCellList().Where(cell => Pos3.Distance(cell.Pos3, new Pos3(-1, 1)) > 1).ToList())
            Host.Tap(Camera.Main!.WorldToScreen(cell.Transform.Position));
        Host.PressBack();
        Assert.True(Learner.View.Exists());
        Assert.False(UIManager.IsActivated<InGamePause>());
    }

    /// <summary>All lessons in which the player does something.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    [InlineData(8)]
    [InlineData(24)]
    [InlineData(29)]
    public void A_replay_repeats_what_the_player_did_for_a_lesson(int stage)
    {
        var check = new ReplayCheck();
        ReplayWriter.WriteGames(Host);
        // Writing and listening both begin before Enter, so that the record holds the game from
        // its start.
        check.Listen(Host);
        Enter(stage);
        Follow();
        // Exported when the lesson is over and a free shot is awaited, so the file holds all that
        // the learner did.
        Assert.True(Host.StepUntil(() => Shot.IsAwaited && !Learner.View.Exists()));
        ReplayRecorder.Export(new Folder("replays"), $"lesson{stage}.json");
        check.Repeat(Host, $"replays/lesson{stage}.json");
    }

    /// <summary>The screens can be touched then.</summary>
    [Fact]
    public void Nobody_can_pause_while_an_item_is_taught()
    {
        Enter(8);
        Assert.True(Host.StepUntil(() => Learner.View.Exists()));
        // One step is done and the next is only read, so the tap on Pause falls in the middle of
        // the lesson.
        _learner.DoIt();
        _learner.Think();
        Host.Tap(UIManager.GetUI<InGameTopBg>()!.Object.FindNamed("Pause")!);
        Host.Step(10);
        Assert.False(UIManager.IsActivated<InGamePause>());
        Follow();
        // The tap must not have broken the lesson either: it is followed to its end and counted as
        // done.
        Assert.True(TutorialData.IsCompleted(20008));
    }

    [Fact]
    public void Who_has_learned_it_plays_at_once()
    {
        // Set before Enter, because the stage decides as it begins whether its lesson is due.
        AppDirector.Player!.CompletedSuddenlyTutorialIds.Add(20007);
        Enter(7);
        Assert.False(InGameTutorialManager.IsBusy);
        Assert.True(Host.StepUntil(() => Shot.IsAwaited));
    }

    private void Follow()
    {
        for (var step = 0; InGameTutorialManager.IsBusy; step++)
        {
            Assert.True(step < MostSteps, "It never ends.");
            // Waits for the next view or for the end of the lesson, whichever comes first.
            Assert.True(Host.StepUntil(() => !InGameTutorialManager.IsBusy || Learner.View.Exists()), $"It hangs after {step} steps.");
            // Asked again, because the wait may have ended with the lesson, and then there is
            // nothing left to do.
            if (InGameTutorialManager.IsBusy) _learner.DoIt();
        }
    }

    private void Enter(int stage)
    {
        StageManager.SetStageInfo(stage);
        // The start is asked for only when the balance has come. A refusal fails at once with its
        // reason, not later as a wait that runs out.
        StageManager.RequestStageBalanceInfo(() => HomeEntryPopup.RequestStageStart(_ => Assert.Fail("The stage is refused.")));
        Assert.True(Host.StepUntil(() => Game.HasInstance() && Game.InGameTutorial.Exists()));
    }
}
