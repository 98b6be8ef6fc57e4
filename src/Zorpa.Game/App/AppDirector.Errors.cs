using PB.Common;

namespace Zorpa;

/// <summary>What players hear when the server refuses something or can't be reached. It lies above any cover.</summary>
public sealed partial class AppDirector
{
    /// <summary>For whoever hears of a refusal itself. Who has signed in elsewhere was told already.</summary>
    public static void ShowErrorDialogue(long code)
    {
        if (code != Server.Http.Unauthorized) ShowErrorDialogue(new PBFailResponse { ErrorCode = (int)code }.ToErrorMessage());
    }

    public static void ShowErrorDialogue(string errorMessage, bool isGoToLogin = false)
    {
        var table = Dialogue.BadNews($"{Localizator.ToLocalString(errorMessage)}\n");
        if (isGoToLogin) ShowWayToLogin<ImagePopup>(table);
        else Dialogue.ShowAboveCovers<ImagePopup>(table);
    }

    /// <summary>Nothing goes on from here: however the dialogue is closed, the way leads to the title.</summary>
    /// <param name="okCallback">Whoever agrees may still get another chance.</param>
    private static void ShowWayToLogin<T>(DialogueHash? table, Action? okCallback = null) where T : BaseDialogue
    {
        Dialogue.ShowAboveCovers<T>(table, okCallback ?? GotoLogin, GotoLogin);
        LoadingManager.HideServerConnectEffect();
        LoadingManager.Instance.UncoverLoadingImageOnly(LoadingManager.LoadingFlag.DEFAULT);
        if (Util.HasInstance()) Util.Instance.StopRoutines();
        // A lesson may have raised the shooter above everything.
        if (SceneManager.IsIngameScene) Game.Shooter.RestoreCharacterTutorial();
    }

    /// <summary>Something that players have to know before it goes on.</summary>
    public static void ShowNews(string message, Action next) =>
        Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.BadNews(message), next, next);

    /// <summary>The server said something that this game doesn't understand.</summary>
    public static void ShowUnreadableReply() => Dialogue.ShowAboveCovers<BaseDialogue>(Dialogue.Message("REQUEST_FAIL"));

    public static void ShowBanDialogue(string message)
    {
        Dialogue.ShowAboveCovers<BaseDialogue>(Dialogue.Notice(message), OnBanResoponse, OnBanResoponse);
        // Whoever waits for an answer gets none, and may hold a cover.
        if (Util.HasInstance()) Util.Instance.StopRoutines();
    }

    /// <summary>However the dialogue is closed, the game ends.</summary>
    private static void OnBanResoponse()
    {
        if (OstrelManager.IsInitialized) OstrelManager.Logout();
        Util.Quit();
    }
}
