using Zorpa.Sdk;

namespace Zorpa;

/// <summary>Whether the player is still signed in and connected, and the way back to where one signs in.</summary>
public sealed partial class AppDirector
{
    /// <summary>Seconds after which a refresh that nobody answered doesn't keep the next one waiting.</summary>
    private const double RefreshPatience = 30;

    private static bool IsRefreshing => Host.Current.Clock.RealTime - Shared.RefreshedSince < RefreshPatience;

    /// <summary>Refreshes a login with a social account, which can end elsewhere. Guests have nothing to refresh.</summary>
    public static void CheckOstrelAuth(Action? successCallback)
    {
        if (SceneManager.IsIngameScene || SceneManager.IsResourceDownloadScene || !CheckNetworkState()) return;
        if (!OstrelManager.IsSocialAccounts || OstrelManager.AccessToken == "" || IsRefreshing) return;
        Shared.RefreshedSince = Host.Current.Clock.RealTime;
        OstrelManager.RefreshLogin(
            () =>
            {
                Shared.RefreshedSince = null;
                successCallback?.Invoke();
            },
            code =>
            {
                Shared.RefreshedSince = null;
                TellLostLogin(code);
            });
    }

    /// <summary>False when the game's server doesn't answer, which the player has been told then.</summary>
    public static bool CheckNetworkState()
    {
        if (Server.IsReachable) return true;
        Server.LookForServer();
        HideLesson();
        ShowWayToLogin<ImagePopup>(Dialogue.BadNews(PBExtension.ConnectFail), () =>
        {
            // The title itself needs the server, so there it is tried again.
            if (!SceneManager.IsLoginScene || CheckNetworkState()) GotoLogin();
        });
        return false;
    }

    /// <summary>Nobody goes on learning without a server.</summary>
    private static void HideLesson()
    {
        if (!TownGates.IsLessonRunning) return;
        Home.Tutorial?.HideView();
        Home.SuddenlyTutorial?.HideView();
        Home.Characters?.HideAllHomeCharacters();
    }

    /// <summary>Back to the title, which signs in again: the way out of everything that can't be mended on the spot.</summary>
    public static void GotoLogin()
    {
        TimeManager.RemoveAllTimer();
        ResetBasicDatas();
        Server.StopServerConnection();
        Server.LookForServer();
        Host.Current.Clock.Scale = 1;
        SceneManager.LoadOstrelScene();
    }

    /// <inheritdoc cref="GotoLogin"/>
    public static void GotoIntro() => GotoLogin();

    /// <summary>Ends what goes on in the scene that is there, and whatever would still follow.</summary>
    public static void ResetBasicDatas()
    {
        if (EffectFactory.HasInstance()) EffectFactory.Instance.OnCloseGameScene();
        if (Util.HasInstance()) Util.Instance.StopRoutines();
        Notification.CancelAllNotification();
        StageManager.ResetPreviousStageInfo();
        EventManager.ResetEventData();
    }

    /// <summary>Nothing of the account stays on this device; what belongs to the device does.</summary>
    public static void LogoutAccount()
    {
        Server.Cookie = "";
        if (OstrelManager.IsInitialized) OstrelManager.Logout();
        CountStorage.Clear();
        ListStorage.Clear();
        Host.Current.Preferences.Clear(stays: key => key is "rav" or "rnv" || OstrelService.IsSentKey(key));
        ResourceHelper.Reload();
        GotoLogin();
        Setting.Save();
    }

    private static void TellLostLogin(int code)
    {
        switch (code)
        {
            case (int)ApiError.NetworkError or (int)ApiError.ServerInternalError:
                ShowWayToLogin<ImagePopup>(Dialogue.BadNews(PBExtension.ConnectFail));
                break;
            case (int)AuthError.AuthorizationAccessTokenPurgedError:
                ShowWayToLogin<ImagePopup>(Dialogue.BadNews("#warning_DuplicateLoginError"));
                break;
            default:
                ShowWayToLogin<BaseDialogue>(Dialogue.Notice("#ui_login_confirm_fail"));
                break;
        }
    }

    /// <summary>The title is there, and the last player's scene is gone with everything that asked for him.</summary>
    private void OnLoadedScene(LoadedScene scene, bool isAdded)
    {
        // The new scene still closes the old screens.
        if (!isAdded && scene.Name == Scene.OSTREL_SCENE) Host.Post(ForgetPlayer);
    }

    private static void ForgetPlayer()
    {
        Player = null;
        (User.UID, User.Name) = ("", "");
        EventManager.UserEventInfo = null;
        RewardStorage.ClearPlayedReward();
    }
}
