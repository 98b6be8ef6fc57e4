using System.Collections;

namespace Zorpa;

// The stroke, from the pick until the hammer is gone.
public sealed partial class ItemWithSelection
{
    /// <summary>Seconds from the pick until the skill begins, and until the hammer hits.</summary>
    private const float EFFECT_WAIT_TIME = 0.6f, SHAKE_TIME = 0.7f;

    /// <summary>Seconds between two cells that are marked, away from the one that was picked.</summary>
    private const float CELL_SELECT_INTERVAL = 0.06f;

    /// <summary>Seconds after the skill has begun: the turn waits no longer, then the bubbles, then the player.</summary>
    private const float TurnDelay = 0.2f, FlowDelay = 0.5f, MOVE_DELAY_TIME = 0.1f;

    private const float ShakeLength = 0.2f, ShakeRadius = 0.05f;

    private readonly List<Pos3> _selectedPosList = [];

    public override void OnUseSkill() => Material.DoUseSkill(this, _selectedPosList);

    private IEnumerator Strike(Cell picked)
    {
        PlaySound();
        yield return WindUp(picked);
        CountUse();
        if (InGameItemType == InGameItemType.HAMMER) _selectedPosList.ForEach(Game.Grid.ResetSelectItemLayerExceptFirst);
        StartSkill();
        Game.IngameItem.HideDimmed();
        Game.Grid.ResetSelectLayer();
        yield return Util.WaitForSeconds(TurnDelay);
        Game.Cycle.ReleaseWaitingObject(this);
        yield return Util.WaitForSeconds(FlowDelay);
        _effect.Deactive();
        Game.Shooter.RestoreShootBubbleOrder();
        Game.Cycle.ReleaseSkillArrange(this);
        yield return Util.WaitForSeconds(MOVE_DELAY_TIME);
    }

    /// <summary>Until the skill can begin. The column is marked meanwhile.</summary>
    private IEnumerator WindUp(Cell picked)
    {
        var isWoundUp = false;
        Util.DelayedAction(() => isWoundUp = true, EFFECT_WAIT_TIME);
        Util.DelayedAction(Hit, SHAKE_TIME);
        TellChosen();
        Swing(picked);
        yield return MarkColumn(picked);
        while (!isWoundUp) yield return null;
    }

    private void PlaySound() => SoundManager.PlaySfx(InGameItemType == InGameItemType.BIG_HAMMER ? "item_hammer_big" : "item_hammer");

    /// <summary>It comes from the side where there is more room.</summary>
    private void Swing(Cell picked)
    {
        _effect.Transform.Position = picked.Transform.Position;
        _effect.Active();
        _effect.PlayAnimation(picked.Transform.Position.X + 0.0001f > 0 ? "DefaultL" : "DefaultR");
    }

    private IEnumerator MarkColumn(Cell picked)
    {
        _selectedPosList.Clear();
        Game.Grid.ResetSelectAnimation(SkillTargetType.ITEM_REMOVE);
        Game.Grid.PlaySelectItemAnimation(picked.Pos3);
        yield return Util.WaitForSeconds(CELL_SELECT_INTERVAL);
        var column = Game.Grid.LineOf(picked, Pos3Direction.X).GroupBy(cell => Pos3.Distance(cell.Pos3, picked.Pos3));
        foreach (var cells in column.OrderBy(cells => cells.Key))
        {
            foreach (var cell in cells.Where(cell => !cell.IsBuilder()))
            {
                _selectedPosList.Add(cell.Pos3);
                Game.Grid.PlaySelectItemAnimation(cell.Pos3);
            }
            yield return Util.WaitForSeconds(CELL_SELECT_INTERVAL);
        }
    }

    private void Hit()
    {
        Move.Shake(ShakeLength, ShakeRadius, Game.Grid.Object);
        foreach (var cell in _selectedPosList.Select(Game.Grid.GetCell))
            if (cell?.IsSkillTarget() == true) cell.Bubble?.PlayAnimation("Struck");
    }
}
