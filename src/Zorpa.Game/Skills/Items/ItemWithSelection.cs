using System.Collections;

namespace Zorpa;

/// <summary>
/// A hammer: the player picks a cell, and its whole column is struck. Meanwhile nothing but the board can be touched, the turn
/// waits, and bubbles don't flow before the hammer is gone.
/// </summary>
public sealed partial class ItemWithSelection : Item
{
    /// <summary>The hammer that is seen.</summary>
    [Authored] private string _effectResourceName = "";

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
        try
        {
            Hold();
            Cell? picked = null;
            _selectRoutine = Util.Run(Game.Shooter.SelectPositionCell(cell => picked = cell, cell => cell.IsSkillTarget()));
            // Whoever tapped twice to buy it puts nothing back.
            Touch[] earlier = [.. Host.Touches.Held];
            Touch? finger = null;
            while (IsSelecting)
            {
                if (finger is not null && !Host.Touches.Held.Contains(finger) && IsBesideBoard(finger)) CancelItem();
                finger = Host.Touches.Held.FirstOrDefault(touch => !earlier.Contains(touch));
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

    public override void OnGamePause() => CancelItem();

    public override void OnGameWin() => CancelItem();

    public override void OnGameLose() => CancelItem();

    public override void OnGameContinueOpen() => CancelItem();

    private static bool IsBesideBoard(Touch finger) =>
        Camera.Main.IsValidInputPosition(finger.Screen) && !Game.Grid.GetCell(Pos3Helper.ToPos3(finger.World - Game.Grid.Transform.Position)).Exists();

    private void Hold()
    {
        _isHolding = true;
        UIManager.DisableTouchCanvasGroup();
        Game.IngameItem.ShowDimmed();
        HoldBoard();
    }

    /// <summary>However it ended: also when the player has left the stage.</summary>
    private void LetGo()
    {
        if (!_isHolding) return;
        _isHolding = false;
        UIManager.EnableTouchCanvasGroup();
        if (!Game.HasInstance()) return;
        Game.IngameItem.HideDimmed();
        LetGoOfBoard();
    }

    private void HoldBoard()
    {
        Game.Cycle.RegistWaitingObject(this);
        Game.Cycle.RegisterWaitingSkillArrange(this);
        Game.Shooter.UpwardShootBubbleOrder();
        Game.Grid.PullUpToSelectLayer(SkillTargetType.ITEM_REMOVE);
    }

    private void LetGoOfBoard()
    {
        Game.Cycle.ReleaseWaitingObject(this);
        Game.Cycle.ReleaseSkillArrange(this);
        Game.Shooter.RestoreShootBubbleOrder();
        Game.Grid.ResetSelectLayer();
        _effect.Deactive();
    }
}
