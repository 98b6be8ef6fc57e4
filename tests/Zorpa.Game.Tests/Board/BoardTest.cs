using System.Collections;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>
/// A small stage of one's own, drawn as in content/stages: every second place is a column, and each line lies half a cell
/// lower than the one above.
/// </summary>
public abstract class BoardTest : GameTest
{
    protected BoardTest(HostSettings? settings = null) : base(settings)
    {
        MasterData.Initialize();
        StageManager.BalanceInfo = new PBGetStageBalanceResponse { StageBalance = Balance };
    }

    /// <summary>What further signs mean, besides colours (a to h, ? for any), builders (v), empty cells (o) and an a in ice (i).</summary>
    protected Dictionary<char, Unit> Signs { get; } = new()
    {
        ['v'] = new Unit { CellType = Cell.CellType.BUBBLE_BUILDER },
        ['o'] = new Unit(),
        ['i'] = new Unit { Bubbles = [new QuentaStage_Bubble { Color = MapEditor_BubbleColor.BUBBLE_A }, new QuentaStage_Bubble { BubbleType = BubbleType.Ice }] },
    };

    /// <summary>Ways that the map names. Wheels and walkers begin at their first place.</summary>
    protected List<CellMovePathInfo> Paths { get; } = [];

    /// <summary>Counts from the moment the board is made. New bubbles bring no pops of their own unless it says so.</summary>
    protected PBStageBalance Balance { get; } = new() { BallCount = 20, ComboBlockPer = 100, MaxComboCount = 3 };

    protected QuentaStage Map { get; } = new() { StageBubbleTypeCount = 8 };

    /// <summary>A cell with one bubble of that kind.</summary>
    protected static Unit Holding(BubbleType type) => new() { Bubbles = [new QuentaStage_Bubble { BubbleType = type }] };

    /// <summary>Builds the board and starts the game on it. What pops at once gets other colours, as in every stage.</summary>
    protected void Board(string drawing)
    {
        Map.Templates.Add(new Template { Units = [.. Draw(drawing.Split('\n'))], CellPathList = Paths });
        Begin();
    }

    /// <summary>As <see cref="Board"/>, with whatever the map holds.</summary>
    protected void Begin()
    {
        if (!Game.HasInstance()) MakeGame();
        Game.Stage.Stage = Map;
        Game.Cycle.RegistActors();
        Play(Game.Cycle.Do(Game.Cycle.ReadyToGameStart));
        Play(Game.Cycle.Do(Game.Cycle.GameStart));
    }

    /// <summary>The parts that play, for tests that need them before there is a board.</summary>
    protected static void MakeGame() => new SceneObject("Game").Add<BoardGame>();

    /// <summary>The lowest cell of the left column is 0, 0. A step in x goes right and half a cell up, one in z a cell up.</summary>
    protected static Cell At(int x, int z) =>
        Game.Grid.GetCell(new Pos3(x, -x - z)) ?? throw new ArgumentException($"There is no cell at {x}, {z}.");

    /// <summary>Builders give the empty cells their first bubbles, a moment after the start.</summary>
    protected void Fill()
    {
        Assert.True(Host.StepUntil(Game.Grid.IsUnderChanging));
        Settle();
    }

    /// <summary>How a colour is drawn; a blank for none.</summary>
    protected static char Sign(BubbleID? colour) => colour is null ? ' ' : (char)('a' + Game.BubbleFactory.GetAllBubbleHashs().IndexOf(colour));

    protected static char Sign(Cell cell) => Sign(cell.Bubble?.ID);

    protected static BubbleID Id(char sign) => Game.BubbleFactory.GetAllBubbleHashs()[sign - 'a'];

    /// <summary>The board pops, flows and pops again until nothing changes.</summary>
    protected void Settle() => Play(Game.Cycle.DoPopArrange());

    /// <summary>Friends of that colour come to lie there, and whoever matches pops. Nothing flows.</summary>
    protected void Match(BubbleID colour, params Cell[] cells)
    {
        foreach (var cell in cells) cell.Bubble = Game.BubbleFactory.BuildBubble(colour, BubbleType.Normal, null);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
    }

    /// <summary>A whole turn without a shot.</summary>
    protected void NextTurn() => Play(Game.Cycle.DoTurnCycle());

    /// <summary>Runs to its end, in game time.</summary>
    protected void Play(IEnumerator steps)
    {
        var routine = Util.Run(steps)!;
        if (!Host.StepUntil(() => !routine.IsRunning))
            Assert.Fail($"{Game.Cycle.CurrentCycleName} doesn't end. {string.Join('\n', Logged)}");
    }

    private IEnumerable<Unit> Draw(string[] lines)
    {
        var bottom = Array.FindLastIndex(lines, line => line is [not ' ', ..]);
        for (var line = 0; line < lines.Length; line++)
        {
            for (var place = 0; place < lines[line].Length; place++)
            {
                if (lines[line][place] is not ' ' and var sign) yield return Place(sign, place / 2, bottom - line);
            }
        }
    }

    private Unit Place(char sign, int column, int halves)
    {
        if (((halves - column) & 1) != 0) throw new ArgumentException($"\"{sign}\" in column {column} lies between the cells.");
        var kind = Signs.GetValueOrDefault(sign) ?? new Unit { Bubbles = [new QuentaStage_Bubble { Color = Colour(sign) }] };
        return new Unit
        {
            Pos = new Pos3(column, -(column + halves) / 2),
            CellType = kind.CellType,
            TheCellToBring = kind.TheCellToBring,
            Bubbles = kind.Bubbles,
            OnCellObjects = kind.OnCellObjects,
            BuildInfos = kind.BuildInfos,
        };
    }

    private static MapEditor_BubbleColor Colour(char sign) => sign switch
    {
        '?' => MapEditor_BubbleColor.RANDOM_BUBBLE,
        >= 'a' and <= 'h' => (MapEditor_BubbleColor)(sign - 'a' + 1),
        _ => throw new ArgumentException($"Nothing tells what \"{sign}\" means; add it to Signs."),
    };
}
