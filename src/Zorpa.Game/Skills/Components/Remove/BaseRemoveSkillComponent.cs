namespace Zorpa;

/// <summary>
/// Removes bubbles from cells of its choice. They are hit at once and pop in the next pop phase. What is seen of the choice has
/// its own time, and holds up nobody.
/// </summary>
public abstract partial class BaseRemoveSkillComponent : BaseSkillActionComponent
{
    /// <summary>One after another, cells are shown in at most so many groups.</summary>
    private const int MaxGroups = 10;

    [Authored] public RemoveSkillType RemoveType { get; set; }

    /// <summary>What must lie uppermost in a cell.</summary>
    [Authored] public List<BubbleType> TargetType { get; set; } = [BubbleType.Normal];

    public bool IsValidCell(Cell? cell) => cell.Exists() && cell.HasBubble() && TargetType.Contains(cell.BubbleType);

    /// <summary>One hit for each cell.</summary>
    protected void PlayRemove(ISkillCaster caster, IEnumerable<Cell> cells)
    {
        Remove(GetRemoveData(cells), caster);
        Release(HasCameraShake);
    }

    /// <summary>So many hits for each cell. It doesn't know quarters.</summary>
    protected void PlayRemoveDamage(ISkillCaster caster, IEnumerable<Cell> cells, int damage)
    {
        if (RemoveType != RemoveSkillType.Quarter)
        {
            var chosen = GetRemoveData(cells);
            Remove(chosen, caster);
            ApplyDamage(chosen, damage - 1);
        }
        Release(HasCameraShake);
    }

    /// <summary>One hit for each cell after some seconds, for skills that strike several times. It only knows cells all at once.</summary>
    protected void PlayRemoveDelay(IEnumerable<Cell> cells, float delay)
    {
        if (RemoveType == RemoveSkillType.Once) Util.DelayedAction(() => Remove(GetRemoveData(cells), delay: delay), delay);
        Release();
    }

    /// <summary>Hits leaves, or the friends on them first. It doesn't know quarters.</summary>
    protected void PlayLeafRemove(IEnumerable<Cell> cells, bool withBubble)
    {
        if (RemoveType != RemoveSkillType.Quarter) Remove(GetLeafRemoveData(cells, withBubble));
        Release();
    }

    private static List<RemoveData> GetRemoveData(IEnumerable<Cell> cells) =>
        [.. cells.Select(cell => new RemoveData(cell, Game.Grid.PickBubbleWithCell(cell)))];

    private static List<RemoveData> GetLeafRemoveData(IEnumerable<Cell> cells, bool withBubble) =>
        [.. cells.Select(cell => withBubble && cell.BubbleType == BubbleType.Normal && cell.PickBubble() is { } bubble
            ? new RemoveData(cell, bubble)
            : new RemoveData(cell, null, IsLeafHit: true))];

    /// <param name="caster">Gets a cue for each group, and has a sound of its own.</param>
    /// <param name="delay">The seconds that have passed since the skill was used.</param>
    private void Remove(List<RemoveData> chosen, ISkillCaster? caster = null, float delay = 0)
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
            return chosen.GroupBy(data => GetQuarterTime(data.TargetCell.Pos3 - center)).Select(group => (group.Key, group.ToArray()));
        }
        var groups = chosen.Chunk((chosen.Count + MaxGroups - 1) / MaxGroups).ToList();
        return groups.Select((group, i) => (SelectCellTime / groups.Count * i, group));
    }

    /// <summary>The middle belongs to the left and to the bottom.</summary>
    private float GetQuarterTime(Pos3 fromCenter) => fromCenter.ToVector3() switch
    {
        { X: <= 0, Y: > 0 } => QuarterCellTime1,
        { Y: > 0 } => QuarterCellTime2,
        { X: <= 0 } => QuarterCellTime3,
        _ => QuarterCellTime4,
    };

    /// <summary>More lives than the one that the pop takes, from those that are still there.</summary>
    private static void ApplyDamage(List<RemoveData> chosen, int damage)
    {
        foreach (var (cell, bubble, _) in chosen)
        {
            if (bubble.Exists() && cell.Bubble == bubble) bubble.Life -= (short)damage;
        }
    }
}
