namespace Zorpa;

/// <summary>
/// Removes bubbles from cells of its choice. They are hit at once and pop in the next pop phase. What is seen of the choice has
/// its own time, and holds up nobody.
/// </summary>
public abstract partial class BaseRemoveSkillComponent : BaseSkillActionComponent
{
    /// <summary>As content measures shapes.</summary>
    public const float CELL_RADIUS = 20;

    /// <summary>One after another, cells are shown in at most so many groups.</summary>
    private const int MaxGroups = 10;

    [Authored] public RemoveSkillType RemoveType { get; set; }

    /// <summary>What must lie uppermost in a cell.</summary>
    [Authored] public List<BubbleType> TargetType { get; set; } = [BubbleType.Normal];

    public bool IsValidCell(Cell? cell) => cell.Exists() && cell.HasBubble() && TargetType.Contains(cell.BubbleType);

    /// <summary>Hits each cell once.</summary>
    protected void PlayRemove(ISkillCaster caster, IEnumerable<Cell> cells)
    {
        Hit(GetRemoveData(cells), caster);
        Release(HasCameraShake);
    }

    /// <summary>Hits each cell several times. Nothing happens quarter by quarter.</summary>
    protected void PlayRemoveDamage(ISkillCaster caster, IEnumerable<Cell> cells, int damage)
    {
        if (RemoveType != RemoveSkillType.Quarter)
        {
            var chosen = GetRemoveData(cells);
            Hit(chosen, caster);
            ApplyDamage(chosen, damage - 1);
        }
        Release(HasCameraShake);
    }

    /// <summary>Hits each cell once after some seconds, for skills that strike again and again. Only for cells shown all at once.</summary>
    protected void PlayRemoveDelay(IEnumerable<Cell> cells, float delay)
    {
        if (RemoveType == RemoveSkillType.Once) Util.DelayedAction(() => Hit(GetRemoveData(cells), delay: delay), delay);
        Release();
    }

    /// <summary>Hits the leaves, or first the friends on them. Nothing happens quarter by quarter.</summary>
    protected void PlayLeafRemove(IEnumerable<Cell> cells, bool withBubble)
    {
        if (RemoveType != RemoveSkillType.Quarter) Hit(GetLeafRemoveData(cells, withBubble));
        Release();
    }

    private static List<RemoveData> GetRemoveData(IEnumerable<Cell> cells) =>
        [.. cells.Select(cell => new RemoveData(cell, Game.Grid.PickBubbleWithCell(cell)))];

    private static List<RemoveData> GetLeafRemoveData(IEnumerable<Cell> cells, bool withBubble) =>
        [.. cells.Select(cell => withBubble && cell.BubbleType == BubbleType.Normal && cell.PickBubble() is { } bubble
            ? new RemoveData(cell, bubble)
            : new RemoveData(cell, null, IsLeafHit: true))];

    /// <param name="caster">Who is told of each group, and is heard at each cell.</param>
    /// <param name="delay">Seconds since the skill was used.</param>
    private void Hit(List<RemoveData> chosen, ISkillCaster? caster = null, float delay = 0)
    {
        foreach (var (time, group) in GetGroups(chosen))
        {
            if (time > 0) Util.DelayedAction(Show, time);
            else Show();

            void Show() => Select(group, caster, ReleaseCellTime - delay - time);
        }
        List<Bubble?> popped = [.. chosen.Select(data => data.PoppedBubble).OfType<Bubble>()];
        if (popped.Count > 0) Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, popped, PopType.NoAroundPop));
        Game.Grid.ChangedCellList.AddRange(chosen.Select(data => data.TargetCell));
    }

    /// <summary>Which cells are shown together, and after how many seconds.</summary>
    private IEnumerable<(float Time, RemoveData[] Group)> GetGroups(List<RemoveData> chosen)
    {
        if (chosen.Count == 0) return [];
        if (RemoveType == RemoveSkillType.Once) return [(0, [.. chosen])];
        if (RemoveType == RemoveSkillType.Quarter)
        {
            var center = Game.Grid.GetCenterCellPos();
            var quarters = chosen.GroupBy(data => GetQuarterTime(data.TargetCell.Pos3 - center));
            return quarters.Select(quarter => (quarter.Key, quarter.ToArray()));
        }
        var groups = chosen.Chunk((chosen.Count + MaxGroups - 1) / MaxGroups).ToList();
        return groups.Select((group, i) => (SelectCellTime / groups.Count * i, group));
    }

    /// <summary>The middle counts as left, and as below.</summary>
    private float GetQuarterTime(Pos3 fromCenter) => fromCenter.ToVector3() switch
    {
        { X: <= 0, Y: > 0 } => QuarterCellTime1,
        { Y: > 0 } => QuarterCellTime2,
        { X: <= 0 } => QuarterCellTime3,
        _ => QuarterCellTime4,
    };

    /// <summary>The pop takes one life. These go as well, where the bubble has stayed.</summary>
    private static void ApplyDamage(List<RemoveData> chosen, int damage)
    {
        foreach (var (cell, bubble, _) in chosen)
        {
            if (bubble.Exists() && cell.Bubble == bubble) bubble.Life -= (short)damage;
        }
    }
}
