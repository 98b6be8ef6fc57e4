namespace Zorpa;

// What is seen of a choice: each cell is marked, and its bubble waits above the board until all are let go together.
public abstract partial class BaseRemoveSkillComponent
{
    /// <summary>Below the bubbles that lie on it.</summary>
    private const int LeafOrder = -20;

    /// <summary>Seconds over which cells that come one after another are spread.</summary>
    [Authored] public float SelectCellTime { get; set; } = 1;

    /// <summary>Seconds until the cells are let go, however late they were shown.</summary>
    [Authored] public float ReleaseCellTime { get; set; } = 1.5f;

    [Authored] public bool HasSelectCellFx { get; set; }

    /// <summary>An effect of the skill's own on each cell.</summary>
    [Authored] public string SelectCellFx { get; set; } = "";

    [Authored] public float SelectCellFxTime { get; set; }

    /// <summary>Seconds until the quarters are shown: left and right above, then left and right below.</summary>
    [Authored] public float QuarterCellTime1 { get; set; }

    [Authored] public float QuarterCellTime2 { get; set; }

    [Authored] public float QuarterCellTime3 { get; set; }

    [Authored] public float QuarterCellTime4 { get; set; }

    /// <summary>The board shakes when the cells are let go.</summary>
    [Authored] public bool HasCameraShake { get; set; }

    [Authored] public float CameraShakeDuration { get; set; }

    [Authored] public float CameraShakeRange { get; set; }

    private void Select(RemoveData[] group, ISkillCaster? caster, float time)
    {
        if (RemoveType == RemoveSkillType.Sequence) caster?.OnSelectCell();
        foreach (var data in group)
        {
            SelectCell(data, time);
            if (caster is not null) SoundManager.PlaySfx($"sk_{caster.GetId()}_target");
            if (data.PoppedBubble.Exists()) SelectBubble(data.PoppedBubble, data, time);
            else if (data.IsLeafHit) SelectLeaf(data.TargetCell, time);
        }
    }

    private void SelectCell(RemoveData data, float time)
    {
        if (HasSelectCellFx && SelectCellFx != "")
        {
            var effect = EffectFactory.Instance.InstantiateEffect(SelectCellFx);
            effect.SetPosition(data.TargetCell.Transform.Position);
            effect.SimulateNCollect(SelectCellFxTime);
        }
        if (data.CurrentType != BubbleType.Ice) Game.Pops.PlayCellBombEffectForSkill(data.TargetCell.Pos3, time);
    }

    /// <summary>Ice and chains rise with what they hold.</summary>
    private static void SelectBubble(Bubble bubble, RemoveData data, float time)
    {
        bubble.Raise(time);
        bubble.PlayAnimation(Bubble.BubbleAnimation.Select(data.Life));
        if (bubble.BubbleType is not (BubbleType.Ice or BubbleType.Chain)) return;
        foreach (var held in data.TargetCell.GetBubbles()) held.Raise(time);
    }

    /// <summary>It feels the hit when it comes down again.</summary>
    private static void SelectLeaf(Cell cell, float time)
    {
        foreach (var bubble in cell.GetBubbles()) bubble.Raise(time);
        if (cell.GetOnCellObject(OnCellObjectType.Leaf) is not { } leaf) return;
        leaf.SetSort(SortingLayer.ONINGAMEUI);
        leaf.SetOrder(LeafOrder);
        Util.DelayedAction(() =>
        {
            leaf.SetSort(SortingLayer.OVER_CELL);
            leaf.SetOrder(0);
            cell.UseSkillInOnCell(SkillUseType.HAMMER, 0);
        }, time);
    }
}
