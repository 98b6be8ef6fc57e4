namespace Zorpa;

/// <summary>Out of the stage: begin it again, or go home.</summary>
public partial class InGamePause
{
    /// <summary>Gavri's bread would be lost, so he asks first.</summary>
    private static bool IsOvenAtStake => EventManager.IsOnGavriOven && Game.IngameItem.IsGavriOvenStart;

    public void OnClickRestart()
    {
        if (IsOvenAtStake) UIManager.ShowUI<InGameGavriOvenRestart>()?.ShowPopup(isTown: false, Restart);
        else Restart();
    }

    public void OnClickMyTown()
    {
        SoundManager.PlayButtonGlobalDefault();
        if (StageManager.Kind.AskToLeave(this)) return;
        if (IsOvenAtStake) UIManager.ShowUI<InGameGavriOvenRestart>()?.ShowPopup(isTown: true, null);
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
        Object.IsActive = false;
        if (EventManager.IsOnGavriOvenStageActive) EventManager.UpdateGavriOvenEventUserWinCount(0);
        HomeEntryPopup.OfferRestart(isFail: false);
    }
}
