using System.Collections;
using PB.Common;
using static Zorpa.DialogueHash;

namespace Zorpa;

/// <summary>What all buttons around the town have in common: when they listen, and that they lead to what is new.</summary>
internal static class HomeButtons
{
    /// <summary>Something else has the player's attention. Above a stage only its own screens do.</summary>
    public static bool IsBusy => UIManager.IsBusy || (SceneManager.IsHomeScene && !TownGates.Current.AreButtonsAwake);

    /// <summary>False when a press doesn't count now. Else it is the only one for a moment, whatever button comes next.</summary>
    public static bool TryPress()
    {
        if (IsBusy || UIManager.CheckHomeButton()) return false;
        UIManager.HomeButtonClicked();
        return true;
    }

    /// <summary>Opens something when the game knows what the server offers now.</summary>
    public static void OpenWithNews(Action open) => Util.Run(FetchNews(open));

    /// <summary>Whether the player may go on: a notice can forbid it. In any case the player hears why not.</summary>
    public static void CheckNotices(Action goOn, Action stay) => OstrelManager.CheckNotice(
        goOn,
        failAction: () =>
        {
            TellFailure(PBExtension.ConnectFail);
            stay();
        },
        stopAction: stay);

    /// <summary>The player hears why nothing opens.</summary>
    public static void TellFailure(string message = PBExtension.UnknownError) => Dialogue.Show<ImagePopup>(Dialogue.BadNews(message));

    /// <summary>Of every failure that is no refusal the player has heard already.</summary>
    public static void TellRefusal(PBValidationResponse refusal)
    {
        if (refusal.ErrorCode != 0) TellFailure(HomeEntryPopup.Explain(refusal));
    }

    /// <summary>What the player was about to do has ended meanwhile.</summary>
    public static void TellEnd(string message, Action? closed = null) => Dialogue.Show<MessageDialogue>(Dialogue.Table(
        DIALOGUE_TABLE_KEY_TITLE, "#ui_event_msg_endtitle",
        DIALOGUE_TABLE_KEY_DESCRIPTION, message,
        DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON, false), closed, closed);

    private static IEnumerator FetchNews(Action open)
    {
        using var cover = LoadingManager.HoldServerConnectEffect();
        var news = new Question(EventManager.Check);
        yield return news.Answer;
        if (news.IsAgreed) open();
        else TellFailure();
    }
}
