/*
 * Records games, plays them again and demands the same boards, and tests the recorder and the
 * reading of files on their own. Games come from a StageTrial or are steered by hand through Use,
 * Pick and AwaitShot. In both cases the listener of ReplayCheck is attached before the game
 * starts, the recording is written to a file, and Repeat plays that file on the test's host.
 * Repeat also looks through the log, so a replay that matches but complains still fails.
 */
using System.Text.Json.Nodes;

namespace Zorpa.Tests;

public sealed class ReplayTests : GameTest
{
    private readonly ReplayCheck _check = new();

    /// <summary>
    /// With patterns; with dispensers that draw what they bring; against a boss who waits for nobody; with a skill that asks where;
    /// with one that stops the time.
    /// </summary>
    [Theory]
    [InlineData("main/5", null)]
    [InlineData("main/16", null)]
    [InlineData("main/30", null)]
    [InlineData("main/8", "fenlo_basic")]
    [InlineData("main/8", "istel_skater")]
    public void A_game_is_played_again_exactly(string stage, string? visitor)
    {
        string file;
        // The replay file is kept while the trial still exists; the game is repeated only after
        // the trial is disposed of.
        using (var trial = new StageTrial(Host.Settings, stage, seed: 2, visitor: visitor))
        {
            _check.Listen(Host.Current);
            trial.Play();
            file = trial.KeepReplay()!;
        }
        Host.Step();
        Repeat(file);
    }

    [Fact]
    public void Items_and_skills_are_used_and_balls_swapped_again()
    {
        SampleGame.Begin();
        DrawnStage.Choose("main/24");
        StageManager.SelectedTutorialGameItems = ["item_out_rainbow"];
        // Has to come before the scene loads, so that the recording covers the game from its
        // start.
        ReplayWriter.WriteGames(Host);
        _check.Listen(Host);
        Host.Scenes.Load(Scene.GAME_SCENE);
        AwaitShot();
        Use(ItemIDs.INGAME_HAMMER, Pick);
        // Takes the last of the colours on offer.
        Use(ItemIDs.INGAME_CHANGE, () => UIManager.GetUI<BubbleChangeHolder>()!.Choose(BubbleChangeHolder.Colours[^1]));
        Host.Post(Game.Shooter.ExchangeBubble);
        Host.Step(30);
        // Shoots until the character's skill can be used, at least once.
        do
        {
            Pick();
            // Waits first for the shot to leave: otherwise AwaitShot could still see the old wait
            // and return at once.
            Assert.True(Host.StepUntil(() => !Game.Cycle.IsShotAwaited));
            AwaitShot();
        }
        while (!Game.Character.IsUsable());
        Host.Post(Game.Character.UseCharacterSkill);
        Assert.True(Host.StepUntil(Game.Cycle.IsSkillCycle));
        AwaitShot();
        ReplayRecorder.Export(new Folder("replays"), "items.json");
        Repeat("replays/items.json");
    }

    /// <summary>
    /// In turn: a null among the records, text that isn't JSON, a game record with nothing but a
    /// seed, and, for null, three raw bytes that TableFile.Write never made.
    /// </summary>
    [Theory]
    [InlineData("{\"CaptureDataDict\":{\"Shooter\":[null]}}")]
    [InlineData("{\"CaptureDataDict\":nothing}")]
    [InlineData("{\"CaptureDataDict\":{\"Game\":[{\"Seed\":1}]}}")]
    [InlineData(null)]
    public void A_damaged_file_is_told(string? text)
    {
        Host.Storage.Write("handed on.json", text is null ? [1, 2, 3] : TableFile.Write(text));
        // Whatever is wrong inside, the caller gets one kind of exception, and it names the file.
        var error = Assert.Throws<InvalidDataException>(() => ReplayGame.Open(Host, Host.Storage.Find("handed on.json")));
        Assert.Contains("handed on.json", error.Message);
    }

    [Fact]
    public void Without_a_recording_the_scene_says_so_and_hides_behind_no_cover()
    {
        SampleGame.Begin();
        SceneManager.LoadReplayGameScene();
        Assert.True(Host.StepUntil(() => SceneManager.State == SceneManager.SceneLoadingState.END), "The cover stays.");
        Assert.NotNull(Host.Scenes.Find<BaseDialogue>());
    }

    [Fact]
    public void Each_actor_gets_its_own_records_back_in_their_order()
    {
        // Comes before RecordStart, as the 4 below comes after RecordQuit; neither may turn up in
        // the recording.
        ReplayRecorder.AddCaptureData("B", new JsonObject { ["at"] = 0 });
        ReplayRecorder.RecordStart();
        foreach (var (actor, at) in new[] { ("B", 1), ("A", 2), ("B", 3) }) ReplayRecorder.AddCaptureData(actor, new JsonObject { ["at"] = at });
        ReplayRecorder.RecordQuit();
        ReplayRecorder.AddCaptureData("B", new JsonObject { ["at"] = 4 });
        // A new recorder, so that the records checked below can only come from Load.
        ReplayRecorder.Instance = new ReplayRecorder();
        ReplayRecorder.Load("TodayTest");
        Assert.Equal(["B", "A"], ReplayRecorder.Instance.CaptureDataDict.Keys);
        new SceneObject("Player").Add<ReplayPlayer>();
        // B gets 1 and 3, without the 2 of A between them; a third request finds nothing left and
        // gives null.
        Assert.Equal([1, 3, null], Enumerable.Range(0, 3).Select(_ => (int?)ReplayPlayer.DequeueCaptureDataList("B")?["at"]));
        Assert.Throws<InvalidDataException>(() => ReplayRecorder.Load("Yesterday"));
    }

    /// <summary>
    /// Selects the first ball that can be shot at, can be a skill's target and differs from the
    /// loaded ball. It serves as a shot and as the choice for an item; a board without such a cell
    /// throws.
    /// </summary>
    private static void Pick() => Game.Shooter.SelectCellByOthers(
        Game.Grid.GetCellList().Find(cell => cell.IsShootable() && cell.IsSkillTarget() && cell.BubbleID != Game.Shooter.ShootBubbleId)!.Pos3);

    /// <summary>
    /// Hands the player one piece of the item, uses it, makes the choice it asks for and waits
    /// until its effect is over. The game is told of the item before it is used, which puts the
    /// choice on record for the replay.
    /// </summary>
    private void Use(string item, Action choose)
    {
        AppDirector.Player!.Inventory.SetItem(item, 1);
        // Within a step, as fingers do it.
        Host.Post(() =>
        {
            Game.Tell(ChoiceType.Item, item);
            Util.Run(Game.IngameItem.GetItem(item)!.UseItem());
        });
        Host.Step(20);
        Host.Post(choose);
        // The skill cycle has to be seen first, or AwaitShot could return before the item has
        // begun to work.
        Assert.True(Host.StepUntil(Game.Cycle.IsSkillCycle));
        AwaitShot();
    }

    /// <summary>
    /// An awaited shot alone is not enough: the turns must have begun, and no skill or other
    /// waiting may be under way.
    /// </summary>
    private void AwaitShot() => Assert.True(Host.StepUntil(() =>
        MainGameManager.HasBegunTurns && Game.Cycle.IsShotAwaited && !Game.Cycle.IsSkillCycle() && !Game.Cycle.IsWaiting()));

    private void Repeat(string file)
    {
        _check.Repeat(Host, file);
        // Lines about a UI that doesn't exist are let through; any other line in the log fails the
        // test.
        Assert.DoesNotContain(Logged, text => !text.StartsWith("UI Not Exist"));
    }
}
