namespace Zorpa;

/// <summary>Draws bubbles and bombs to the origin of the board, where they explode: the more they are worth, the farther.</summary>
public sealed class AbsorbExplosion : BaseRemoveSkillComponent
{
    private const int MaxRadius = 7;

    [SkillKeyProperty] public int AbsorbCount;

    /// <summary>How many of them are bombs, in percent. What is missing of one sort isn't made up for with the other.</summary>
    [Authored] public int BombAbsorbPer { get; set; }

    /// <summary>Seconds until the first one flies.</summary>
    [Authored] public float AbsorbHoldTime { get; set; }

    /// <summary>Seconds until all fly.</summary>
    [Authored] public float AbsorbSequenceTime { get; set; }

    /// <summary>Seconds until the explosion.</summary>
    [Authored] public float AbsorbMotionTime { get; set; }

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        var targets = GetTargetCells(GetIntKey(caster, nameof(AbsorbCount)));
        if (targets.Count == 0) return;
        var exploding = GetExplosionCells(targets.Sum(GetExplosionCount));
        AbsorbBubble(targets);
        Util.DelayedAction(() =>
        {
            Game.UI.RenewRainbowAndMission();
            PlayRemove(caster, exploding);
        }, AbsorbMotionTime);
    }

    public override bool IsException(ISkillCaster caster) => !Game.Grid.GetCellList().Exists(cell =>
        (BombAbsorbPer > 0 && IsBombCell(cell)) || (BombAbsorbPer < 100 && IsNormalCell(cell)));

    private List<Cell> GetTargetCells(int count)
    {
        var bombCount = count * BombAbsorbPer / 100;
        var cells = Game.Grid.GetCellList();
        return [.. cells.Where(IsBombCell).Draw(bombCount), .. cells.Where(IsNormalCell).Draw(count - bombCount)];
    }

    /// <summary>Ring by ring.</summary>
    private static List<Cell> GetExplosionCells(int count)
    {
        var places = Enumerable.Range(0, MaxRadius + 1).SelectMany(Cell.CellGrid.RingPosList);
        return [.. places.Select(Game.Grid.GetCell).OfType<Cell>().Where(cell => !cell.IsBuilder()).Take(count)];
    }

    private void AbsorbBubble(List<Cell> targets)
    {
        var center = Game.Grid.Transform.Position;
        foreach (var (bubble, time) in AbsorbFlight.Start(targets, center, AbsorbHoldTime, AbsorbSequenceTime, AbsorbMotionTime))
        {
            Game.Pops.AddScore([bubble]);
            bubble.RemoveSelfWithoutMissionUpdate(time);
        }
    }

    private static bool IsNormalCell(Cell cell) => cell.Bubble is { BubbleType: BubbleType.Normal };

    private static bool IsBombCell(Cell cell) => GetExplosionCount(cell) > 1;

    /// <summary>How many cells explode for it.</summary>
    private static int GetExplosionCount(Cell cell) => cell.BubbleType switch
    {
        BubbleType.Normal => 1,
        BubbleType.MiniBomb => 4,
        BubbleType.MediumBomb => 7,
        BubbleType.LineBomb => 9,
        BubbleType.CrossBomb => 17,
        BubbleType.BigBomb => 19,
        BubbleType.MegaBomb => 37,
        _ => 0,
    };
}
