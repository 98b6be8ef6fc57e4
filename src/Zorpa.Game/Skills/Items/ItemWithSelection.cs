using System.Collections;

namespace Zorpa;

/// <summary>
/// A hammer: the player picks a cell, and its whole column is struck. Meanwhile nothing but the board can be touched, the turn
/// waits, and bubbles don't flow before the hammer is gone.
/// </summary>
public sealed class ItemWithSelection : Item
{
    /// <summary>Seconds from the pick until the skill begins, and until the hammer hits.</summary>
    private const float EFFECT_WAIT_TIME = 0.6f, SHAKE_TIME = 0.7f;

    /// <summary>Seconds between two cells that are marked, away from the one that was picked.</summary>
    private const float CELL_SELECT_INTERVAL = 0.06f;

    /// <summary>Seconds after the skill has begun: the turn waits no longer, then the bubbles, then the player.</summary>
    private const float TurnDelay = 0.2f, FlowDelay = 0.5f, MOVE_DELAY_TIME = 0.1f;

    private const float ShakeLength = 0.2f, ShakeRadius = 0.05f;

    /// <summary>The hammer that is seen.</summary>
    [Authored] private string _effectResourceName = "";

    private readonly List<Pos3> _selectedPosList = [];
    private BaseAnimatingSprite _effect = null!;
    private Routine? _selectRoutine;
    private bool _isHolding;

    public override bool IsActing => _isHolding && !IsSelecting;

    private bool IsSelecting => _selectRoutine is { IsRunning: true };

    public override void OnGameStart()
    {
        base.OnGameStart();
        _effect = QuentaResources.InGameView<BaseAnimatingSprite>(_effectResourceName) ?? throw new InvalidOperationException(
            $"There is no hammer \"{_effectResourceName}\" for {ItemId}; add it to content/templates/ingameview.");
        _effect.Attach(Game.Instance.Object);
        _effect.Deactive();
    }

    public override IEnumerator UseItem()
    {
        if (!IsUsable() || !IsHeld()) yield break;
        Hold();
        try
        {
            Cell? picked = null;
            _selectRoutine = Util.Run(Game.Shooter.SelectPositionCell(cell => picked = cell, cell => cell.IsSkillTarget()));
            Touch? finger = null;
            while (IsSelecting)
            {
                if (finger is not null && !Host.Touches.Held.Contains(finger) && IsBesideBoard(finger)) CancelItem();
                finger = Host.Touches.Held.FirstOrDefault();
                yield return null;
            }
            if (picked.Exists()) yield return Strike(picked);
        }
        finally
        {
            LetGo();
        }
    }

    /// <summary>Puts it back. Once a cell is picked it's too late for that.</summary>
    public void CancelItem()
    {
        if (!IsSelecting) return;
        _selectRoutine!.Stop();
        LetGo();
        Game.Cycle.GameResume();
    }

    public override void OnUseSkill() => Material.DoUseSkill(this, _selectedPosList);

    public override void OnGamePause() => CancelItem();

    public override void OnGameWin() => CancelItem();

    public override void OnGameLose() => CancelItem();

    public override void OnGameContinueOpen() => CancelItem();

    private static bool IsBesideBoard(Touch finger) =>
        Camera.Main.IsValidInputPosition(finger.Screen) && !Game.Grid.GetCell(Pos3Helper.ToPos3(finger.World - Game.Grid.Transform.Position)).Exists();

    private IEnumerator Strike(Cell picked)
    {
        var isWoundUp = false;
        Util.DelayedAction(() => isWoundUp = true, EFFECT_WAIT_TIME);
        Util.DelayedAction(Hit, SHAKE_TIME);
        SoundManager.PlaySfx(InGameItemType == InGameItemType.BIG_HAMMER ? "item_hammer_big" : "item_hammer");
        TellChosen();
        Swing(picked);
        yield return MarkColumn(picked);
        CountUse();
        while (!isWoundUp) yield return null;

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
        foreach (var cells in Game.Grid.LineOf(picked, Pos3Direction.X).GroupBy(cell => Pos3.Distance(cell.Pos3, picked.Pos3)).OrderBy(cells => cells.Key))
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

    private void Hold()
    {
        _isHolding = true;
        UIManager.DisableTouchCanvasGroup();
        Game.IngameItem.ShowDimmed();
        Game.Cycle.RegistWaitingObject(this);
        Game.Cycle.RegisterWaitingSkillArrange(this);
        Game.Shooter.UpwardShootBubbleOrder();
        Game.Grid.PullUpToSelectLayer(SkillTargetType.ITEM_REMOVE);
    }

    /// <summary>However it ended: also when the player has left the stage.</summary>
    private void LetGo()
    {
        if (!_isHolding) return;
        _isHolding = false;
        UIManager.EnableTouchCanvasGroup();
        if (!Game.HasInstance()) return;
        Game.IngameItem.HideDimmed();
        Game.Cycle.ReleaseWaitingObject(this);
        Game.Cycle.ReleaseSkillArrange(this);
        Game.Shooter.RestoreShootBubbleOrder();
        Game.Grid.ResetSelectLayer();
        _effect.Deactive();
    }
}
