namespace Zorpa;

// How good a shot is, seen in each of the ways.
public partial class LearningAgent
{
    private const int BASE_POINT = 100;

    /// <summary>Other pops than these aren't worth waiting for.</summary>
    private const int UsualPop = 4;

    private static readonly BubbleType[] BonusBombs =
        [BubbleType.RainbowBomb, BubbleType.LineBomb, BubbleType.MegaBomb, BubbleType.BigBomb, BubbleType.MiniBomb];

    private static readonly OnCellObjectType[] Freed = [OnCellObjectType.Leaf, OnCellObjectType.Slime];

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
        var wanted = bubbles.Count(bubble => Game.StageClear.IsCurrentGoal(NameOf(bubble)))
            + around.Sum(cell => NamesOf(cell).Count(Game.StageClear.IsCurrentGoal)) + bubbles.Sum(CountFreed);
        var near = bubbles.Count(bubble => Game.StageClear.IsCurrentGoalGenerator(NameOf(bubble)))
            + around.Sum(cell => NamesOf(cell).Count(Game.StageClear.IsCurrentGoalGenerator));
        var assists = CountAssists(bubbles, cell => cell.HasMission());
        return Learned(nameof(MissionPointBy), shot, near * BASE_POINT / 2 + wanted * BASE_POINT + assists);
    }

    private float SpecialBombBuildPointBy(Cell.PopInfo shot)
    {
        var (surplus, bombs) = (shot.PopCountByMatching3 - UsualPop, Pops(shot).Count(bubble => bubble.IsSpecialBomb()));
        return Learned(nameof(SpecialBombBuildPointBy), shot, surplus * surplus + BASE_POINT * bombs);
    }

    private float ObstaclePointBy(Cell.PopInfo shot)
    {
        var bubbles = Pops(shot);
        var obstacles = bubbles.Count(bubble => bubble.ParentCell is { } cell && cell.HasBubble() && !cell.IsShootable());
        return Learned(nameof(ObstaclePointBy), shot, (obstacles + CountAssists(bubbles, cell => cell.HasObstacleBubble())) * BASE_POINT);
    }

    /// <summary>Ways for new bubbles open.</summary>
    private float PositionPointBy(Cell.PopInfo shot) => Learned(nameof(PositionPointBy), shot,
        BASE_POINT * Pops(shot).Where(bubble => !bubble.IsShootable && bubble.ParentCell.Exists())
            .Sum(bubble => bubble.ParentCell!.NeighborCells().Count(cell => cell.IsBuilder() || cell.IsAttachable() && !cell.HasBubble())));

    private float Learned(string way, Cell.PopInfo shot, int points) =>
        shot is { Cell: { } cell, Count: > 0 } ? MathF.Truncate(points * CurrentPolicy.GetPos3Weight(way, cell.Pos3.ToKey())) : 0;

    /// <summary>A share of the bombs and wanted things that the board began with.</summary>
    private float BonusOf(Cell.PopInfo shot) =>
        _bonusCellCount == 0 ? 0 : (float)Pops(shot).Count(bubble => bubble.ParentCell is { } cell && IsBonusCell(cell)) / _bonusCellCount;

    private void CountBonusCells() => _bonusCellCount = Game.Grid.GetCellList().Count(IsBonusCell);

    private static bool IsBonusCell(Cell cell) => !cell.IsShootable() && (BonusBombs.Any(cell.HasBubble) || cell.HasMissionBubble());

    private static IReadOnlyCollection<Bubble> Pops(Cell.PopInfo shot) => shot.PopBubbleList ?? [];

    private static string NameOf(Bubble bubble) =>
        bubble.BubbleType == BubbleType.Normal ? bubble.ID?.BubbleIdStr ?? "" : $"{bubble.BubbleType}";

    /// <summary>Whatever is no plain friend counts twice: no colour gets it.</summary>
    private static string[] NamesOf(Cell cell) =>
        [cell.BubbleType == BubbleType.Normal ? cell.BubbleID?.BubbleIdStr ?? "" : $"{cell.BubbleType}", $"{cell.BubbleType}"];

    /// <summary>Leaves below it that the stage asks for, and slimes that sit on them.</summary>
    private static int CountFreed(Bubble bubble)
    {
        if (bubble is not { Material.IsAffectCellPop: true, ParentCell: { } cell } || !cell.HasOnCellObject(OnCellObjectType.Leaf)) return 0;
        return Freed.Count(type => cell.HasOnCellObject(type) && Game.StageClear.IsCurrentGoal($"{type}"));
    }

    /// <summary>Small bombs above something of that kind that has nothing but small bombs above it.</summary>
    private static int CountAssists(IEnumerable<Bubble> bubbles, Func<Cell, bool> isWanted) => bubbles.Count(bubble =>
        bubble is { BubbleType: BubbleType.MiniBomb, ParentCell: { } cell }
        && cell.DownCells().Any(below => isWanted(below) && below.UpCells().All(above => above.HasBubble(BubbleType.MiniBomb))));
}
