using BenchmarkDotNet.Attributes;
using PB.Stage;

namespace Zorpa.Bench;

/// <summary>80 bubbles on their way at the same time, the most that a board moves. Wanted: under 0.05 ms a step, and no garbage.</summary>
[MemoryDiagnoser]
public class FlowBench
{
    private Host _host = null!;

    [GlobalSetup]
    public void Fill()
    {
        _host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly] });
        _host.Log.Written += (_, text) => Console.Error.WriteLine(text);
        MasterData.Initialize();
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = new PBStageBalance() };
        _ = new SceneObject("Grid").Add<EndlessGrid>();
        _ = new SceneObject("Game").Add<Game>();
        Game.Stage.Stage = new QuentaStage { Templates = [new Template { Units = [.. BoardWithRoomBelow()] }] };
        Game.Cycle.AddActor(Game.Stage);
        Game.Stage.OnReadyToStart();
        Game.Grid.OnGameStart();
        _host.Step(60);
        if (Game.Grid.GetCellList().Count(cell => cell.Bubble?.Transform.LocalPosition.Y > 0) is not 80 and var moving)
            throw new InvalidOperationException($"{moving} bubbles move, not 80.");
    }

    [Benchmark]
    public void Step() => _host.Step();

    [GlobalCleanup]
    public void Close() => _host.Dispose();

    /// <summary>Eight columns of ten bubbles, each above an empty cell.</summary>
    private static IEnumerable<Unit> BoardWithRoomBelow()
    {
        for (var x = -4; x < 4; x++)
        {
            yield return new Unit { Pos = new Pos3(x, 5 - x / 2) };
            for (var row = 1; row <= 10; row++)
                yield return new Unit { Pos = new Pos3(x, 5 - x / 2 - row), Bubbles = [new QuentaStage_Bubble { Color = MapEditor_BubbleColor.RANDOM_BUBBLE }] };
        }
    }

    /// <summary>Its bubbles never arrive.</summary>
    private sealed class EndlessGrid : Cell.CellGrid
    {
        public override float GetMoveSpeed(float currentTime) => base.GetMoveSpeed(currentTime) * 1e-6f;
    }
}
