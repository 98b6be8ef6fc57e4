namespace Zorpa;

/// <summary>The ways into a pause: the button, the back key, and coming back to the game after a while.</summary>
public partial class InGameTopBg
{
    public void OnClickPause()
    {
        if (Game.Cycle.IsSkillCycle() || Game.IngameItem.WaitPauseButton || UIManager.IsContinueEffectShowing()) return;
        if (InGameTutorialManager.IsBusy) return;
        SoundManager.PlayButtonGlobalDefault();
        if (Game.Cycle.IsGameStatePlay()) Pause();
    }

    public void Pause() => Halt()?.PlayAnimation("Appear");

    /// <summary>It is simply there, for somebody who comes back to the game.</summary>
    public void PauseWithNoAnimation() => Halt();

    public void CheckShowPause()
    {
        if (MayPause) PauseWithNoAnimation();
    }

    /// <summary>A message on top is closed by the same key, and only that.</summary>
    protected override void OnUpdate()
    {
        if (!Host.Touches.IsBackDown || LoadingManager.IsLoadingActive || !MainGameManager.HasBegunTurns) return;
        if (UIManager.CheckBackButton() && !UIManager.GetLastDlg().Exists()) CheckShowPause();
    }

    private static InGamePause? Halt()
    {
        SoundManager.PlaySfx("skill_pause");
        // First, because an item that is put back lets the game go on.
        UIManager.GetUI<InGameItem>()?.OnGamePause();
        UIManager.PushState();
        Game.Cycle.GamePause();
        return UIManager.ShowUI<InGamePause>();
    }

    protected virtual bool MayPause =>
        Game.HasInstance() && SceneManager.IsIngameScene && !LoadingManager.IsScreenHidden
        && !Game.Cycle.IsSkillCycle() && !Game.IngameItem.IsActing && Game.Cycle.IsGameStatePlay()
        && StageManager.Kind.HasPause && !InGameTutorialManager.IsBusy && !UIManager.IsPauseLock();
}
