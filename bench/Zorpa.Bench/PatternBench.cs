using BenchmarkDotNet.Attributes;
using PB.Enum;
using PB.Stage;
using Zorpa.Stages;

namespace Zorpa.Bench;

/// <summary>
/// The search for a pattern runs within the step of a refill, next to everything else that happens there. Wanted: well
/// below a millisecond, however much of the board is empty.
/// </summary>
[MemoryDiagnoser]
public class PatternBench
{
    private Host _host = null!;

    /// <summary>Percent of the cells that wait for a new bubble.</summary>
    [Params(0, 30, 60, 90)] public int Empty { get; set; }

    [GlobalSetup]
    public void Begin()
    {
        _host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly] });
        MasterData.Initialize();
        var stage = Stage.Read(PBStageType.Main, 5, _host.Assets.Load<string>("stages/main/5"));
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = stage.Balance };
        _ = new SceneObject("Game").Add<Game>();
        Game.Stage.Stage = PBParser.ToQuentaStage(StageMap.Write(stage));
        Game.Stage.OnReadyToStart();
        foreach (var cell in Game.Grid.AllCells)
        {
            if (!cell.HasBubble() || RandomHelper.Random(0, 100) >= Empty) continue;
            foreach (var bubble in cell.PickAllBubbles()) bubble.RemoveSelfWithoutMissionUpdate(0);
            cell.BubbleID = null;
        }
    }

    [Benchmark]
    public object? Search() => Game.Grid.GetSpecialPattern(Cell.CellGrid.MIN_POP_NUM);

    [GlobalCleanup]
    public void Close() => _host.Dispose();
}
