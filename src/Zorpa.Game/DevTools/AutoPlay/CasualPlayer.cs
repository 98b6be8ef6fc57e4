namespace Zorpa;

/// <summary>
/// Chooses shots like somebody who plays for fun: sees what pops with the two balls in sight, goes for what the stage asks
/// for, likes bombs and large matches, and is now and then content with a shot that is only good enough. How often it wins
/// tells how hard a stage is for people.
/// </summary>
public sealed class CasualPlayer
{
    /// <summary>What a bubble adds that the stage asks for; any other counts 1.</summary>
    private const float GoalWorth = 3;

    /// <summary>For each bubble that makes a larger bomb.</summary>
    private const float BombWorth = 2;

    private const int LargestBomb = 7;

    /// <summary>For a pop that hurts a boss. A bomb also throws it back.</summary>
    private const float HitWorth = 6, ThrowWorth = 12;

    /// <summary>Swapping the balls takes a thought and a tap, so it must be worth it.</summary>
    private const float SwapCost = 1;

    /// <summary>What pops only after the board has flowed is rarely thought of.</summary>
    private const float Foresight = 0.2f;

    /// <summary>Percent of the shots that only need to be good enough.</summary>
    private const int Carelessness = 30;

    /// <summary>The share of the best shot's worth that is good enough.</summary>
    private const float GoodEnough = 0.6f;

    /// <summary>Turns that one looks ahead when a path-walker comes for what the stage asks for.</summary>
    private const int Outlook = 3;

    private readonly List<(Cell.PopInfo Shot, float Worth)> _shots = [];
    private readonly HashSet<Cell> _places = [];
    private HashSet<Pos3> _threatened = [];

    /// <summary>Without a cell when nothing can be shot.</summary>
    public Cell.PopInfo Choose()
    {
        _shots.Clear();
        _threatened = [.. PackManStageManager.PlacesEatenWithin(Outlook)];
        foreach (var shot in Game.Grid.GetPopinfoListByCurrentBubbles())
        {
            if (!IsWasted(shot)) _shots.Add((shot, WorthOf(shot) + HurryOf(shot)));
        }
        if (_shots.Count == 0) Prepare();
        if (_shots.Count == 0) return Cell.PopInfo.Default;
        var best = _shots.MaxBy(shot => shot.Worth);
        return RandomHelper.Probability(Carelessness)
            ? _shots.FindAll(shot => shot.Worth >= best.Worth * GoodEnough).GetRandomItem().Shot
            : best.Shot;
    }

    /// <summary>For a skill that asks where to plant its bombs: amid what the stage asks for, and each time elsewhere.</summary>
    public Cell ChoosePlace()
    {
        var place = BaseSkillComponent.GetCellListFromTypeList([BubbleType.Normal]).Except(_places)
            .MaxBy(cell => cell.NeighborCells().Sum(near => _places.Contains(near) ? 0 : IsWanted(near) ? GoalWorth : 1))!;
        _places.Add(place);
        return place;
    }

    /// <summary>Nothing pops, so the ball goes where it has company for the next one.</summary>
    private void Prepare()
    {
        var colour = Game.Shooter.ShootBubbleId;
        foreach (var cell in Game.Grid.GetCellList())
        {
            if (!cell.IsShootable() || cell.BubbleID == colour) continue;
            var shot = cell.GetPopInfoByID(colour);
            if (!IsWasted(shot)) _shots.Add((shot, shot.PopCountByMatching3));
        }
    }

    /// <summary>While time stands still, friends who have found each other wait. A ball more adds nothing to them.</summary>
    private static bool IsWasted(Cell.PopInfo shot) => Game.IsTimeStopped
        && (IsFound(shot.Cell!) || shot.Cell!.NeighborCells().Any(cell => cell.BubbleID == shot.BubbleID && IsFound(cell)));

    private static bool IsFound(Cell cell) => cell.BubbleType == BubbleType.Normal && cell.GetPopCount() >= Cell.CellGrid.MIN_POP_NUM;

    /// <summary>What it saves from being eaten. Friends are no loss: others come.</summary>
    private float HurryOf(Cell.PopInfo shot) => _threatened.Count == 0 ? 0 : GoalWorth * shot.PopBubbleList!
        .Select(bubble => bubble.ParentCell).OfType<Cell>().Concat(shot.AroundPopList!)
        .Count(cell => _threatened.Contains(cell.Pos3) && IsIrreplaceable(cell));

    private static bool IsIrreplaceable(Cell cell) =>
        cell.HasMissionOnCellObject() || cell.BubbleType != BubbleType.Normal && cell.HasMissionBubble();

    private static float WorthOf(Cell.PopInfo shot)
    {
        var bubbles = shot.PopBubbleList!;
        var seen = shot.Cell!.Bubble!.IsSpecialBomb() ? bubbles.Count : shot.PopCountByMatching3;
        var worth = BombWorth * (Math.Clamp(shot.PopCountByMatching3, Cell.CellGrid.MIN_POP_NUM, LargestBomb) - Cell.CellGrid.MIN_POP_NUM);
        for (var i = 0; i < bubbles.Count; i++) worth += WorthOf(bubbles[i]) * (i < seen ? 1 : Foresight);
        worth += GoalWorth * shot.AroundPopList!.Count(cell => IsWanted(cell) && IsHitBy(shot, cell));
        worth -= GoalWorth * CountMarksInVain(bubbles[..seen]);
        if (bubbles.Exists(bubble => IsUnderBoss(bubble.ParentCell))) worth += ThrowWorth;
        else if (shot.AroundPopList!.Exists(IsUnderBoss)) worth += HitWorth;
        return shot.BubbleID == Game.Shooter.ShootBubbleId ? worth : worth - SwapCost;
    }

    /// <summary>
    /// The stage asks for it, or for what comes out of it. Everybody likes extra balls, and a candle that burns on needs no pop.
    /// </summary>
    private static bool IsWanted(Cell cell) => cell.Bubble switch
    {
        PlusBubble => true,
        CandleBubble { Value: > 1 } => false,
        { } bubble when Game.StageClear.IsCurrentGoalGenerator(bubble.Name) => true,
        _ => cell.HasMission(),
    };

    /// <summary>A cube shows on which side it waits for whom.</summary>
    private static bool IsHitBy(Cell.PopInfo shot, Cell cell) => cell.Bubble is not CubeBubble cube
        || shot.PopBubbleList!.Take(shot.PopCountByMatching3).Any(bubble => cube.IsWaitingFor(shot.BubbleID, bubble.Pos3 - cube.Pos3));

    /// <summary>A match that touches a mark of a bingo that is lit already lights none. Bombs light their own.</summary>
    private static int CountMarksInVain(List<Bubble> bubbles)
    {
        var isRefused = bubbles.Exists(bubble => MarkBelow(bubble) is { IsActive: true });
        return bubbles.Count(bubble => MarkBelow(bubble) is { } mark && (mark.IsActive || isRefused && !bubble.IsSpecialBomb()));
    }

    private static BingoCell? MarkBelow(Bubble bubble) => bubble.ParentCell?.GetBingoCell();

    private static bool IsUnderBoss(Cell? cell) => cell?.HasOnCellObject(OnCellObjectType.Boss) ?? false;

    private static float WorthOf(Bubble bubble)
    {
        var worth = 1f;
        if (Game.StageClear.GetChecker(bubble.Name) is { } goal && !goal.IsCleared()) worth += GoalWorth;
        if (bubble.ParentCell is { } cell && cell.HasMissionOnCellObject()) worth += GoalWorth;
        return worth;
    }
}
