namespace Zorpa;

/// <summary>Out of the stage: begin it again, or go home.</summary>
public partial class InGamePause
{
    public void OnClickRestart()
    {
        if (Game.IngameItem.IsGavriOvenAtStake) UIManager.ShowUI<InGameGavriOvenRestart>()?.ShowPopup(isTown: false, Restart);
        else Restart();
    }

    public void OnClickMyTown()
    {
        SoundManager.PlayButtonGlobalDefault();
        if (StageManager.Kind.AskToLeave(this)) return;
        if (Game.IngameItem.IsGavriOvenAtStake) UIManager.ShowUI<InGameGavriOvenRestart>()?.ShowPopup(isTown: true, null);
        else UIManager.ShowUI<InGameEndPopup>();
    }

    /// <summary>The phase waits on: whoever closes the next popup without starting comes back here.</summary>
    private void Restart()
    {
        SoundManager.PlayButtonGlobalDefault();
        Host.Clock.Scale = 1;
        UIManager.PushState();
        // Time runs for the next popup, and the announcement of the stage would play on above it.
        UIManager.CloseUI<InGameMissionUI>();
        Hide();
        if (EventManager.IsOnGavriOvenStageActive) EventManager.UpdateGavriOvenEventUserWinCount(0);
        HomeEntryPopup.OfferRestart(isFail: false);
    }
}
