using System.Text.Json;

namespace Zorpa;

/// <summary>A written game is played again, twice as fast. It changes nothing of the player's.</summary>
public sealed class ReplayGame : Game
{
    private const int Speed = 2;

    private WrittenGame _written = null!;

    /// <summary>The name of the recording.</summary>
    [Authored] public string ReplayTime { get; set; } = "TodayTest";

    protected override bool IsReplay => true;

    /// <summary>Shows a written game that somebody has handed on.</summary>
    /// <param name="host">One without a game in it.</param>
    public static void Open(Host host, string file)
    {
        ReplayRecorder.Import(file);
        _ = ReadBeginning(file);
        host.Scenes.Load(Scene.REPLAY_SCENE);
    }

    protected override bool IsPlayedByPerson => false;

    protected override void OnCreated()
    {
        SampleGame.Begin();
        try
        {
            ReplayRecorder.Load(ReplayTime);
            _written = ReadBeginning(ReplayTime);
        }
        catch (InvalidDataException error)
        {
            SceneManager.CompleteScenePrepare();
            Dialogue.ShowAboveCovers<BaseDialogue>(Dialogue.Message(error.Message));
            return;
        }
        _written.Choose();
        base.OnCreated();
    }

    protected override PlayMode ChooseParts() => base.ChooseParts() with
    {
        Cycle = Util.GetSingletoneComponent<ReplayCycle>,
        UI = Util.GetSingletoneComponent<ReplayUI>,
    };

    protected override void buildManager()
    {
        // Made before the shooter, it decides in each step before that looks for a decision, as fingers do.
        var player = new SceneObject(nameof(ReplayPlayer), Object).Add<ReplayPlayer>();
        player.Begin(_written.Seed);
        Witness = player;
        PreLoadedActorList.Add(player);
        base.buildManager();
        Host.Clock.Haste = Speed;
    }

    protected override void OnDestroyed()
    {
        Host.Clock.Haste = 1;
        base.OnDestroyed();
    }

    private static WrittenGame ReadBeginning(string name)
    {
        try
        {
            if (ReplayRecorder.Instance.CaptureDataDict.GetValueOrDefault(nameof(Game)) is [var record, ..])
                return record.Deserialize(GameJson.Default.WrittenGame)!;
            throw new JsonException("It doesn't tell which stage was played.");
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"The replay \"{name}\" is damaged: {error.Message}", error);
        }
    }

    /// <summary>No server hears of its end.</summary>
    private sealed class ReplayCycle : MainGameManager
    {
        public override void GameWin() => Tell("won");

        public override void GameLose() => Tell("lost");

        private static void Tell(string end) => Dialogue.Show<BaseDialogue>(Dialogue.Message($"The replay is over: the game was {end}."));
    }

    /// <summary>Nothing is sold in it: it goes on when its player did.</summary>
    private sealed class ReplayUI : GameUIManager
    {
        public override void OnWaitForContinue()
        {
            if (Witness is not ReplayPlayer { HasNext: true }) Lose();
        }
    }
}
