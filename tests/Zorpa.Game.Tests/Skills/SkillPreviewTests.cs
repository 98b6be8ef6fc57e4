/*
 * Opens the preview over a stage or the town and checks that nothing of it stays behind. A test
 * notes the game, the board, the balls, the camera and the root objects, lets the preview run for
 * some seconds and compares them after leaving it. Open waits until the preview is loaded and
 * counts the seconds only from there. The last test stays inside and follows the preview through
 * two rounds.
 */
namespace Zorpa.Tests;

/// <summary>A visitor shows its skill on a small board of its own, over a stage that waits.</summary>
public sealed class SkillPreviewTests : StageSkillTest
{
    /// <summary>
    /// Names of the objects at the top of all scenes; one more or one less after the return means
    /// that something was left or lost.
    /// </summary>
    private List<string> Roots => [.. Host.Scenes.All.SelectMany(scene => scene.Roots).Where(root => root.Exists()).Select(root => root.Name)];

    /// <summary>
    /// A text of places and bubble names, so a noted board stays as it was while the grid itself
    /// changes.
    /// </summary>
    private static string Board => string.Join(' ', Game.Grid.GetCellList().Select(cell => $"{cell.Pos3}{cell.Bubble?.Name}"));

    /// <summary>
    /// Going back is allowed after about three seconds: 3.1 is just past that, and the others fall
    /// at different moments of the show.
    /// </summary>
    [Theory]
    [InlineData(3.1f)]
    [InlineData(4)]
    [InlineData(5.5f)]
    [InlineData(7)]
    [InlineData(20)]
    public void Whenever_the_player_goes_back_the_stage_is_as_it_was_and_goes_on(float seconds)
    {
        Enter();
        Offer();
        // Ten seconds are started and one passes before the preview opens, so nine must be left
        // after it.
        Visitor.StartTimePhase(10, SkillPhaseType.TimeStop);
        Host.Step(60);
        // Noted right before the preview opens, since each of these is compared after the return.
        var (stage, board, balls, camera, roots) = (Game.Instance, Board, Balls(), Host.MainCamera, Roots);
        Open("wenri_basic", seconds);
        Assert.NotEqual(stage, Game.Instance);

        Host.Scenes.Find<SkillPreviewGame>()!.GoBack();
        Host.Step();
        Assert.Equal((stage, board, balls, camera, false), (Game.Instance, Board, Balls(), Host.MainCamera, SkillPreviewGame.IsBusy));
        Assert.Equal(roots, Roots);
        Assert.True(UIManager.IsActivated<InGameTopBg>());
        UIManager.CloseUI<HomeCharacterList>();

        // The time that the skill below has left didn't pass meanwhile.
        Host.Step(8 * 60);
        // One second before and eight after make nine of ten, so time still stands. Had the
        // preview's seconds counted, the phase would be over in the longer cases.
        Assert.Equal(SkillPhaseType.TimeStop, Visitor.GetCurrentPhaseType());
        Host.Step(2 * 60);
        Assert.Equal(SkillPhaseType.None, Visitor.GetCurrentPhaseType());
        Shoot();
        // The shot takes one ball, which shows that the stage can be played on.
        Assert.Equal(balls - 1, Balls());
        Assert.Empty(Logged);
    }

    [Fact]
    public void Nobody_goes_back_before_there_was_something_to_see()
    {
        Enter();
        // 2.9 seconds are just short of the limit, so going back has no effect. A second preview
        // is refused while this one is busy.
        Open("wenri_basic", 2.9f);
        Assert.False(SkillPreviewGame.Open("pesko_basic"));
        Host.Scenes.Find<SkillPreviewGame>()!.GoBack();
        Assert.True(SkillPreviewGame.IsBusy);
    }

    [Fact]
    public void Over_the_town_it_begins_and_ends_with_the_list_of_visitors()
    {
        AppDirector.Player = new Player { InGameCharacterId = "wenri_basic" };
        SampleTown.Open(Host);
        UIManager.OnLoadHome();
        UIManager.ShowUI<HomeCharacterList>();
        var camera = Host.MainCamera;
        Open("pesko_basic", 4);
        Assert.False(UIManager.IsActivated<HomeCharacterList>());

        // Leaves by the device's back button instead of the preview's own call.
        Host.Touches.HoldBack(true);
        Host.Step(2);
        // There was no stage below, so no game may remain, and the town's camera must be the main
        // one again.
        Assert.Equal((false, false, camera), (SkillPreviewGame.IsBusy, Game.HasInstance(), Host.MainCamera));
        Assert.True(UIManager.IsActivated<HomeCharacterList>());
        Assert.Empty(Logged);
    }

    /// <summary>
    /// With 0 steps the scene changes while the preview is still being opened; with 300 it changes
    /// five seconds later.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(300)]
    public void Nothing_is_left_when_another_scene_takes_the_place_of_all(int steps)
    {
        Enter();
        Assert.True(SkillPreviewGame.Open("durva_basic"));
        Host.Step(steps);
        Enter();
        Host.Step(60);
        Assert.Equal((false, false), (SkillPreviewGame.IsBusy, Game.Instance is SkillPreviewGame));
        // Inactive ones are searched, too, so a stage that was merely hidden would be found as
        // well.
        Assert.Single(Host.Scenes.FindAll<Game>(withInactive: true));
        Shoot();
        Assert.Empty(Logged);
    }

    [Theory]
    [InlineData("wenri_basic")]
    [InlineData("pesko_basic")]
    [InlineData("durva_basic")]
    [InlineData("istel_basic")]
    [InlineData("istel_skater")]
    [InlineData("ozzi_basic")]
    [InlineData("fenlo_basic")]
    [InlineData("brumi_basic")]
    [InlineData("gavri_basic")]
    [InlineData("gavri_festival")]
    [InlineData("brumi_scout")]
    public void Every_visitor_shows_its_skill_again_and_again_on_the_same_board(string visitor)
    {
        Enter();
        Open(visitor, 1);
        var board = Board;
        for (var i = 0; i < 2; i++)
        {
            Assert.True(Host.StepUntil(Game.Cycle.IsSkillCycle, 600));
            EndSkill();
            // The board has to change first. Without this wait, a skill that did nothing would
            // pass the comparison below.
            Assert.True(Host.StepUntil(() => Board != board, 300));
            Assert.True(Host.StepUntil(() => Game.Cycle.CurrentCycleName == nameof(MainGameManager.WaitForFire) && Game.Cycle.IsGameCycle()));
            // Half a second for the restored bubbles to settle before the board is compared with
            // the one at the start.
            Host.Step(30);
            Assert.Equal(board, Board);
        }
        Assert.Empty(Logged);
    }

    private static int Balls() => Game.Shooter.GetRemainTurn();

    private void Open(string visitor, float seconds)
    {
        Assert.True(SkillPreviewGame.Open(visitor));
        // Loading may take up to 600 steps, and its length is not part of the seconds that follow:
        // 4 means 240 steps of the running preview.
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<SkillPreviewGame>().Exists(), 600), string.Join('\n', Logged));
        Host.Step((int)(seconds * 60));
    }
}
