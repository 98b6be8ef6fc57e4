/*
 * Records a running game for a later replay. WriteGames hooks the host's scene loading, and each
 * load of the game scene installs a fresh writer as Game.Witness. The writer's callbacks then pass
 * the opening state, choices and refills to ReplayRecorder, stamped from one shared clock and turn
 * count.
 */
using System.Text.Json;

namespace Zorpa;

/// <summary>Writes down a game while it is played.</summary>
public sealed class ReplayWriter : IGameWitness
{
    private readonly int _seed;
    private readonly ReplayClock _clock;
    private string _phase = "";
    private int _turn;

    private ReplayWriter(int seed) => (_seed, _clock) = (seed, new ReplayClock(seed));

    /// <summary>From here on every stage is written down. The last one is kept, however the player leaves it.</summary>
    public static void WriteGames(Host host) => host.Scenes.Loaded += (scene, isAdded) =>
    {
        // Scenes added on top leave the current recording running; any other load ends it first,
        // even when no game follows.
        if (isAdded) return;
        ReplayRecorder.RecordQuit();
        if (scene.Name != Scene.GAME_SCENE) return;
        ReplayRecorder.RecordStart();
        Game.Witness = new ReplayWriter(host.Random.Next());
    };

    public void OnMoment()
    {
        if (_clock.Moment == 0) Write(nameof(Game), WrittenGame.Current(_seed));
        _clock.Next();
        // Counts entries into Ready, not moments spent there: Ready, Ready, another phase, Ready
        // gives turns 1, 1, 1, 2.
        if (_phase != nameof(MainGameManager.Ready) && Game.Cycle.CurrentCycleName == nameof(MainGameManager.Ready)) _turn++;
        _phase = Game.Cycle.CurrentCycleName;
    }

    public void OnChoice(PlayerChoice choice) =>
        Write(nameof(Shooter), new WrittenChoice(_turn, _clock.Moment, _clock.Seconds, choice.Type, choice.Of));

    public void OnRefill(Refill refill) => Write(nameof(Cell.CellGrid), refill);

    public Refill? NextRefill() => null;

    private static void Write(string actor, object record) =>
        ReplayRecorder.AddCaptureData(actor, JsonSerializer.SerializeToNode(record, GameJson.Default.Options.GetTypeInfo(record.GetType()))!.AsObject());
}
