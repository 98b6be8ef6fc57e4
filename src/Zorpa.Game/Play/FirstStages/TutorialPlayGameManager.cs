using System.Collections;

namespace Zorpa;

/// <summary>The first shots of a new player. The server hears of them no more than of the film before.</summary>
public sealed class TutorialPlayGameManager : MainGameManager
{
    /// <summary>The player has won them, on this device.</summary>
    public static bool IsCleared
    {
        get => Host.Current.Preferences.Number(PLAY_CLEAR) == 1;
        private set => Host.Current.Preferences.Set(PLAY_CLEAR, value ? 1 : 0);
    }

    private static string PLAY_CLEAR => $"{User.UID}{nameof(PLAY_CLEAR)}";

    public override IEnumerator ReadyToGameStart()
    {
        OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_STAGE_01);
        return base.ReadyToGameStart();
    }

    public override void GameWin()
    {
        IsCleared = true;
        UIManager.ShowUI<StageClear>();
        SoundManager.PlaySfx("vc_ui_clear");
        Util.DelayedAction(TutorialDownLoader.OfferDownload, CLEAR_ANI_TIME);
    }
}
