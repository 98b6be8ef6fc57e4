namespace Zorpa;

// How a stage ends for the player.
public partial class GameUIManager : IGameEventListener
{
    /// <summary>Seconds between a loss and what it leads to.</summary>
    private const float LoseTime = 2;

    public virtual void OnGameWin()
    {
        RemoveUIAtGameEnd();
        if (PlayMode.Current.IsTutorial) return;
        UIManager.ShowUI<StageClear>();
        SoundManager.PlaySfx("vc_ui_clear");
    }

    public virtual void OnGameLose()
    {
        RemoveUIAtGameEnd();
        ShowLoss();
        SoundManager.PlaySfx("stage_fail");
        Util.DelayedAction(StageManager.Kind.CanRestart ? OfferRestart : StageManager.Kind.GoHomeAfterLoss, LoseTime);
    }

    public virtual void OnGameForceLose()
    {
        RemoveUIAtGameEnd();
        ShowLoss();
        Util.DelayedAction(OfferRestart, LoseTime);
    }

    /// <summary>Whatever the player still had open of the screens that belong to the town.</summary>
    internal static void RemoveUIAtGameEnd() => UIManager.CloseEach(static screen => screen.LeavesAtStageEnd);

    /// <summary>Already when the player gives up: between the offer and the rain the sun doesn't shine.</summary>
    private static void ShowLoss()
    {
        if (!UIManager.IsActivated<StageLost>()) UIManager.ShowUI<StageLost>();
    }

    private static void OfferRestart()
    {
        SoundManager.PlaySfx("stage_fail_popup");
        HomeEntryPopup.OfferRestart(isFail: true);
    }
}
