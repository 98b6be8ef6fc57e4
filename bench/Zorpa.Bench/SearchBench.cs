using BenchmarkDotNet.Attributes;
using PB.Stage;

namespace Zorpa.Bench;

/// <summary>
/// A full board of 81 cells. It is searched for pops in every round of a turn: wanted far below a millisecond. Automatic
/// players weigh every shot that would pop something: wanted thousands a second.
/// </summary>
[MemoryDiagnoser]
public class SearchBench
{
    private const int Columns = 9;
    private const int Rows = 9;

    private readonly List<Cell> _group = [];

    private Host _host = null!;
    private BubbleID _colour = null!;
    private Cell _start = null!;

    [GlobalSetup]
    public void Build()
    {
        _host = new Host(new HostSettings { Assemblies = [typeof(Game).Assembly] });
        MasterData.Initialize();
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = new PBStageBalance { BallCount = 20 } };
        _ = new SceneObject("Game").Add<Game>();
        Game.Stage.Stage = new QuentaStage { StageBubbleTypeCount = 5, Templates = [new Template { Units = [.. Units()] }] };
        Game.Cycle.AddActor(Game.Stage);
        Game.Stage.OnReadyToStart();
        Game.Grid.CalculateBranchedPathFromLeafNode();
        _colour = Game.BubbleFactory.IndexToBubbleHash(0)!;
        _start = Game.Grid.GetCell(Pos3.Zero)!;
    }

    /// <summary>Every cell has changed. Nothing pops, so the board stays as it is.</summary>
    [Benchmark]
    public void SearchWholeBoard()
    {
        Game.Grid.ReadyToCheckPopAllCells();
        Game.Grid.PushPopListByChangedCellList();
    }

    /// <summary>The largest group that there can be: every cell.</summary>
    [Benchmark]
    public void GrowOneGroup()
    {
        _group.Clear();
        _group.Add(_start);
        Game.Grid.InsertCellToPopListByBubbleType(_start, _group, BubbleType.Normal);
    }

    /// <summary>One colour tried in every cell.</summary>
    [Benchmark(OperationsPerInvoke = Columns * Rows)]
    public int WeighShots()
    {
        var popped = 0;
        foreach (var cell in Game.Grid.CellMap.Values) popped += cell.GetPopInfoByID(_colour).Count;
        return popped;
    }

    [GlobalCleanup]
    public void Close() => _host.Dispose();

    private static IEnumerable<Unit> Units() =>
        from column in Enumerable.Range(-Columns / 2, Columns)
        from row in Enumerable.Range(-Rows / 2, Rows)
        select new Unit
        {
            Pos = new Pos3(column, -row - (column + (column & 1)) / 2),
            Bubbles = [new QuentaStage_Bubble { Color = MapEditor_BubbleColor.RANDOM_BUBBLE }],
        };
}
