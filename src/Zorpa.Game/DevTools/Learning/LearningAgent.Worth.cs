namespace Zorpa;

// How good a shot is, seen in each of the ways.
public partial class LearningAgent
{
    private const int BASE_POINT = 100;

    /// <summary>Other pops than these aren't worth waiting for.</summary>
    private const int UsualPop = 4;

    private int _bonusCellCount;

    /// <summary>The way of this turn counts double; all that matters anyway counts always.</summary>
    private float WorthOf(Cell.PopInfo shot) =>
        2 * PointBy(_way, shot) + PositionPointBy(shot) + ObstaclePointBy(shot) + MissionPointBy(shot);

    private float PointBy(string way, Cell.PopInfo shot) => way switch
    {
        nameof(MissionPointBy) => MissionPointBy(shot),
        nameof(SpecialBombBuildPointBy) => SpecialBombBuildPointBy(shot),
        nameof(ObstaclePointBy) => ObstaclePointBy(shot),
        nameof(PositionPointBy) => PositionPointBy(shot),
        _ => PopCountPointBy(shot),
    };

    private static float PopCountPointBy(Cell.PopInfo shot) => (shot.Count + (shot.AroundPopList?.Count ?? 0)) * BASE_POINT;

    /// <summary>What the stage asks for, what makes it, and what a bomb frees.</summary>
    private float MissionPointBy(Cell.PopInfo shot)
    {
        var (bubbles, around) = (Pops(shot), shot.AroundPopList ?? []);
        var wanted = bubbles.Count(bubble => Game.StageClear.IsCurrentGoal(NameOf(bubble))) + around.Sum(cell => NamesOf(cell).Count(Game.StageClear.IsCurrentGoal))
            + bubbles.Count(FreesThings);
        var near = bubbles.Count(bubble => Game.StageClear.IsCurrentGoalGenerator(NameOf(bubble)))
            + around.Sum(cell => NamesOf(cell).Count(Game.StageClear.IsCurrentGoalGenerator));
        return Learned(nameof(MissionPointBy), shot, near * BASE_POINT / 2 + wanted * BASE_POINT + CountAssists(bubbles, cell => cell.HasMission()));
    }

    private float SpecialBombBuildPointBy(Cell.PopInfo shot)
    {
        var surplus = shot.PopCountByMatching3 - UsualPop;
        return Learned(nameof(SpecialBombBuildPointBy), shot, surplus * surplus + BASE_POINT * Pops(shot).Count(bubble => bubble.IsSpecialBomb()));
    }

    private float ObstaclePointBy(Cell.PopInfo shot)
    {
        var bubbles = Pops(shot);
        return Learned(nameof(ObstaclePointBy), shot,
            (bubbles.Count(bubble => !bubble.IsShootable) + CountAssists(bubbles, cell => cell.HasObstacleBubble())) * BASE_POINT);
    }

    /// <summary>Ways for new bubbles open.</summary>
    private float PositionPointBy(Cell.PopInfo shot) => Learned(nameof(PositionPointBy), shot,
        BASE_POINT * Pops(shot).Where(bubble => !bubble.IsShootable && bubble.ParentCell.Exists())
            .Sum(bubble => bubble.ParentCell!.NeighborCells().Count(cell => cell.IsBuilder() || cell.IsAttachable() && !cell.HasBubble())));

    private float Learned(string way, Cell.PopInfo shot, int points) =>
        shot.Cell is { } cell ? MathF.Truncate(points * CurrentPolicy.GetPos3Weight(way, cell.Pos3.ToKey())) : 0;

    /// <summary>A share of the bombs and wanted things that the board began with.</summary>
    private float BonusOf(Cell.PopInfo shot) =>
        _bonusCellCount == 0 ? 0 : (float)Pops(shot).Count(bubble => bubble.ParentCell is { } cell && IsBonusCell(cell)) / _bonusCellCount;

    private void CountBonusCells() => _bonusCellCount = Game.Grid.GetCellList().Count(IsBonusCell);

    private static bool IsBonusCell(Cell cell) => !cell.IsShootable() && (cell.Bubble is { } bubble && bubble.IsSpecialBomb() || cell.HasMissionBubble());

    private static IReadOnlyCollection<Bubble> Pops(Cell.PopInfo shot) => shot.PopBubbleList ?? [];

    private static string NameOf(Bubble bubble) => bubble.BubbleType == BubbleType.Normal ? bubble.ID?.BubbleIdStr ?? "" : $"{bubble.BubbleType}";

    /// <summary>A cell with something over a friend counts for both.</summary>
    private static IEnumerable<string> NamesOf(Cell cell)
    {
        yield return cell.BubbleType == BubbleType.Normal ? cell.BubbleID?.BubbleIdStr ?? "" : $"{cell.BubbleType}";
        if (cell.BubbleType != BubbleType.Normal && cell.BaseBubble is { BubbleType: BubbleType.Normal } friend) yield return NameOf(friend);
    }

    /// <summary>Leaves and slimes below it that the stage asks for.</summary>
    private static bool FreesThings(Bubble bubble) =>
        bubble.Material is { IsAffectCellPop: true } && bubble.ParentCell is { } cell && cell.HasMissionOnCellObject();

    /// <summary>Small bombs that hit something of that kind below them.</summary>
    private static int CountAssists(IEnumerable<Bubble> bubbles, Func<Cell, bool> isWanted) => bubbles.Count(bubble =>
        bubble.BubbleType == BubbleType.MiniBomb && bubble.ParentCell is { } cell && cell.NeighborCells().Any(isWanted));
}
