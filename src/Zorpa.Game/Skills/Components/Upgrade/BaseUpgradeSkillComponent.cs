namespace Zorpa;

/// <summary>
/// Turns bubbles into others, mostly bombs. Each is lifted off its cell at once and seen above the board until the new one takes
/// its place. Whoever writes the skill gives it time for that.
/// </summary>
public abstract class BaseUpgradeSkillComponent : BaseSkillActionComponent
{
    protected const float UPGRADE_FX_TIME = 3;

    /// <summary>The longest time between two cells that follow one another.</summary>
    private const float SEQUENCE_MIN_TIME = 0.08f;

    /// <summary>Seconds for which each cell is marked.</summary>
    [Authored] public float CellSelectTime { get; set; }

    /// <summary>Seconds until the new bubble comes.</summary>
    [Authored] public float HoldTime { get; set; }

    /// <summary>Seconds for which the first one is seen above the board. All come down together.</summary>
    [Authored] public float BombSelectTime { get; set; }

    /// <summary>Quarter by quarter, nothing happens.</summary>
    [Authored] public RemoveSkillType SelectType { get; set; }

    /// <summary>Seconds over which cells that follow one another are spread at most. Most skills need some.</summary>
    [Authored] public float SequenceTime { get; set; }

    [Authored] public bool HasUpgradeFx { get; set; } = true;

    /// <summary>An effect of the skill's own on each cell.</summary>
    [Authored] public string UpgradeFxName { get; set; } = "";

    /// <summary>Seconds until the effect comes.</summary>
    [Authored] public float UpgradeFxTime { get; set; }

    /// <summary>Seconds between two cells that follow one another, at least. Without any, they don't change.</summary>
    protected virtual float ShortestInterval => 0;

    /// <param name="upgrade">What a kind turns into, asked when the new bubble comes. An empty cell is Normal.</param>
    protected void PlayUpgrade(List<Cell> cells, Func<BubbleType, BubbleType> upgrade)
    {
        foreach (var (cell, delay) in cells.Zip(GetDelays(cells.Count)))
        {
            if (delay > 0) Util.DelayedAction(() => Upgrade(cell, upgrade, delay), delay);
            else Upgrade(cell, upgrade, delay);
        }
    }

    protected virtual void PlayUpgradeFx(Cell cell) => GenerateUpgradeFx(cell)?.SimulateNCollect(UPGRADE_FX_TIME);

    protected virtual void Appear(Cell cell, Bubble bubble) => bubble.Appear();

    /// <summary>It lies on the cell and has yet to begin.</summary>
    protected EffectIdentifier? GenerateUpgradeFx(Cell cell)
    {
        if (!HasUpgradeFx || UpgradeFxName == "") return null;
        var effect = EffectFactory.Instance.InstantiateEffect(UpgradeFxName);
        effect.SetPosition(cell.Transform.Position);
        return effect;
    }

    private IEnumerable<float> GetDelays(int count) => SelectType switch
    {
        RemoveSkillType.Once => Enumerable.Repeat(0f, count),
        RemoveSkillType.Sequence when Math.Max(ShortestInterval, Math.Min(SEQUENCE_MIN_TIME, SequenceTime / count)) is > 0 and var interval =>
            Enumerable.Range(0, count).Select(i => i * interval),
        _ => [],
    };

    private void Upgrade(Cell cell, Func<BubbleType, BubbleType> upgrade, float delay)
    {
        var old = cell.PickBubbleIgnorePickable();
        old?.SetSort(SortingLayer.ONINGAMEUI);
        old?.Select();
        Game.Pops.PlayCellBombEffectForSkill(cell.Pos3, CellSelectTime);
        Util.DelayedAction(() => PlayUpgradeFx(cell), UpgradeFxTime);
        Util.DelayedAction(() =>
        {
            old?.RemoveSelfWithoutMissionUpdate(0);
            SoundManager.PlaySfx("item_generate");
            var bubble = Game.BubbleFactory.BuildBubble(upgrade(old?.BubbleType ?? BubbleType.Normal));
            cell.PushBubble(bubble);
            bubble.Raise(BombSelectTime - delay);
            Appear(cell, bubble);
        }, HoldTime);
    }
}
