/*
 * Puts a listener between the game and its witness that writes down the board and the next two
 * balls as one line of text per moment. Call Listen before the scene of the game loads and Repeat
 * once the game is recorded; Repeat opens the replay, collects lines in a second list and compares
 * the two.
 */
namespace Zorpa.Tests;

/// <summary>Compares a game with its replay: the board and the balls at each moment.</summary>
internal sealed class ReplayCheck
{
    private readonly List<string> _played = [], _repeated = [];

    /// <summary>Before the game begins.</summary>
    public void Listen(Host host) => Listen(host, _played);

    public void Repeat(Host host, string file)
    {
        // A copy, since on the same host the first listener is still attached and goes on adding
        // to _played during the replay.
        var played = _played.ToList();
        Listen(host, _repeated);
        ReplayGame.Open(host, file);
        File.Delete(file);
        // Gives up after 20 minutes of game time; the comparison then shows where the replay
        // stopped.
        host.StepUntil(() => _repeated.Count >= played.Count, limit: 20 * 60 * Clock.StepsPerSecond);
        Assert.Equal(played, _repeated);
    }

    /// <summary>
    /// Must be attached before loading, as the witness is wrapped when a scene has loaded. The
    /// calls are passed on, so recording and replaying work as before.
    /// </summary>
    private static void Listen(Host host, List<string> boards) =>
        host.Scenes.Loaded += (_, _) => Game.Witness = new Ear(Game.Witness!, boards);

    private sealed class Ear(IGameWitness witness, List<string> boards) : IGameWitness
    {
        public void OnMoment()
        {
            witness.OnMoment();
            // Moments at which the cycle merely continues are left out on both sides.
            if (Game.Cycle.IsContinue()) return;
            boards.Add($"{Game.Cycle.CurrentCycleName}: {Game.Shooter.ShootBubbleId?.BubbleIdStr}, then {Game.Shooter.NextBubbleId?.BubbleIdStr}; "
                + string.Join(' ', Game.Grid.GetCellList().Select(cell => $"{cell.Bubble?.BubbleType} {cell.BubbleID?.BubbleIdStr}")));
        }

        public void OnChoice(PlayerChoice choice) => witness.OnChoice(choice);

        public void OnRefill(Refill refill) => witness.OnRefill(refill);

        public Refill? NextRefill() => witness.NextRefill();
    }
}
