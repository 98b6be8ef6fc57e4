/*
 * Gives a stage odd balance values, a failing or endless map, or an actor that throws, and checks
 * which of two ends it comes to. Odd values that can still be played must lead to an awaited shot,
 * while the rest must lead to a popup whose Ok button returns the player home. Backend.Answer and
 * the Loaded handler are set before Choose, since that call starts the stage that they are to
 * disturb.
 */
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>Whatever the server says of a stage, it is played, or the player hears that it can't be.</summary>
public sealed class OddStageTests : WholeStageTest
{
    private static readonly string MapPath = $"/api/stage/MAIN/{Stage}";

    public static TheoryData<string, Action<PBGetStageBalanceResponse>> Playable => new()
    {
        { "balls", stage => stage.StageBalance.BallCount = int.MaxValue },
        { "kinds", stage => (stage.StageBalance.GameMode, stage.StageBalance.Difficulty) = (77, -3) },
        { "chances", stage => (stage.StageBalance.BestPickPer, stage.StageBalance.ComboBlockPer, stage.StageBalance.MaxComboCount) = (int.MinValue, int.MaxValue, -1) },
        { "counts", stage => stage.StageGoalList.AddRange(Enumerable.Range(0, 2).Select(i => new PBStageGoal { GoalType = $"Slime{i}", GoalCount = int.MaxValue })) },
        { "names", stage => stage.StageGoalList[0].GoalType = "../../x" },
    };

    [Theory]
    [MemberData(nameof(Playable))]
    public void A_stage_with_odd_values_is_played(string odd, Action<PBGetStageBalanceResponse> change)
    {
        Choose(change);
        Assert.True(Host.StepUntil(() => Shot.IsAwaited), $"Odd {odd} keep the stage closed.");
        // In the "balls" row the count begins at int.MaxValue, so a plain sum with 5 would wrap to
        // a negative number. Even then the turn must not count as ended.
        Game.Shooter.AddBallCount(5);
        Assert.False(Game.Shooter.IsTurnEnded());
    }

    [Theory]
    [InlineData(false, 20)]
    [InlineData(true, 0)]
    public void A_stage_without_a_map_or_balls_is_told_and_left(bool hasMap, int balls)
    {
        // With hasMap false only the map's own request fails with 500 and the 20 balls are fine;
        // with true every call is forwarded and only the 0 balls are at fault.
        Backend.Answer = call => !hasMap && call.Path == MapPath ? new Answer(500) : Forward(call);
        Choose(stage => stage.StageBalance.BallCount = balls);
        LeaveUnplayable();
    }

    [Fact]
    public void A_map_that_would_take_for_ever_is_told_and_left()
    {
        var grid = """{ "Units": [{ "Bubbles": [{ "Color": 1 }] }] }""";
        // The doubled dollar signs keep single braces as JSON and fill in only what stands in
        // double ones.
        var map = $$"""{ "Templates": [{{string.Join(',', Enumerable.Repeat(grid, 100_000))}}] }""";
        Backend.Answer = call => call.Path == MapPath ? new Answer(200, new PBGetStageResponse { Hash = "new", MapRawData = map }) : Forward(call);
        Choose();
        LeaveUnplayable();
    }

    [Fact]
    public void A_board_that_cannot_be_built_is_told_and_left()
    {
        Host.Scenes.Loaded += (_, _) =>
        {
            // Loaded is raised for other scenes too, hence the check. The actor throws as soon as
            // it hears of a phase, before it could report its end.
            if (SceneManager.IsIngameScene) Game.PreLoadedActorList.Add(NotedActor.Make(_ => throw new InvalidOperationException("A bubble can't be made.")));
        };
        Choose();
        LeaveUnplayable();
    }

    private void LeaveUnplayable()
    {
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<ImagePopup>().Exists()), "The player is left behind the cover.");
        Host.Tap(Host.Scenes.Find<ImagePopup>()!.Object.FindNamed("Ok")!);
        Assert.True(Host.StepUntil(() => SceneManager.IsHomeScene));
    }
}
