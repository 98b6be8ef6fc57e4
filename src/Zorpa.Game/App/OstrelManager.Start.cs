/*
 * Prepares the platform and starts it. InitConfiguration registers the handlers and fills
 * Current.Configuration; InitOstrel then starts the platform with that same object, so the order
 * matters. Success leads to the caller's action, failure to an error dialogue instead.
 */
using Zorpa.Sdk;

namespace Zorpa;

public static partial class OstrelManager
{
    /// <summary>To be done before every start of the platform.</summary>
    public static void InitConfiguration()
    {
        Auth.setCredentialsChangedCallback((isSignedIn, _, provider, _, _) => Debug.Log(isSignedIn, provider, GetOstrelInfo()));
        // Agrees to the reset at once, without asking the player.
        Auth.setAuthResetGuestUserHandler(reset =>
        {
            Debug.Log("Reset Guest User");
            reset(true);
        });
        // Through this the platform's question about an account with data reaches the player.
        Auth.setAuthUserDataMigrationOptionHandler(OnMigrateAccount);
        SetupOstrelConfiguration(Current.Configuration);
    }

    /// <summary>Everything of the platform waits for this.</summary>
    public static void InitOstrel(Action? successAction)
    {
        // A new start may offer the optional update again; ShowUpdateDialogue sets the mark.
        Notices.IsUpdateOffered = false;
        Sdk.initialize(Current.Configuration, (isSuccess, _, error) =>
        {
            if (!isSuccess)
            {
                // successAction doesn't run in this case, so whatever waits for the platform isn't
                // begun.
                OnFailInit(error);
                return;
            }
            // Set before successAction, so that the log also hears the responses to what that
            // action requests.
            NetworkManager.getSharedNetworkManager()!.setDataDelegate(new SampleNetworkManagerDataDelegate());
            successAction?.Invoke();
        }, true);
    }

    /// <summary>What this game starts the platform with.</summary>
    public static void SetupOstrelConfiguration(OstrelConfiguration configuration)
    {
        // A language the platform has no match for falls back to GameInfo.Language. Hosts are
        // trimmed and blank ones dropped: " a " and " " leave just "a". The guest's reset limit is
        // in hours, the timeouts are in seconds.
        configuration
            .setApplicationPhase(GameInfo.AppPhase)
            .setGcmProjectNumber(GameInfo.GcmProjectNumber)
            .setDebugLevel(GameInfo.AppDebugLevel)
            .setAllowAndroidInternalStorage(GameInfo.AllowInternalStorage)
            .setGuestResetTimeLimit(GameInfo.GuestResetTimeLimitInHours)
            .setWUQNoticeTimeoutSeconds(GameInfo.NoticeTimeoutSeconds)
            .setVessaAdapterTimeoutSeconds(GameInfo.VessaAdapterTimeoutSeconds)
            .setOffLineMode(GameInfo.OfflineMode)
            .setUILanguage(OstrelService.LanguageOf(Setting.Language) ?? GameInfo.Language)
            .setValidHostsForQJV([.. GameInfo.ValidHostsForQJV.Select(host => host.Trim()).Where(host => host != "")])
            .setAuthTermOption(AuthTermOption.AuthTermOptionsNone);
        configuration.networkConfiguration()
            .setMaximumOperationNumber(GameInfo.NetworkMaxOperationNumber)
            .setTimeout(GameInfo.NetworkTimeoutSeconds)
            .setMaximumCacheSize(GameInfo.NetworkMaxCacheSizeInBytes);
        configuration.vulmConfiguration()
            .setProjectName(GameInfo.VulmProjectName)
            .setServerDomain(GameInfo.VulmServerDomain)
            .setServerPort(GameInfo.VulmServerPort)
            .setStabilityKey(GameInfo.VulmStabilityKey);
    }

    private static void OnFailInit(Error? error)
    {
        // The error may be null; its code and message are then simply missing from the log.
        Debug.LogError(StringHelper.Format("Error[{0}]: {1}", error?.getCode(), error?.getMessage()));
        AppDirector.ShowErrorDialogue(PBExtension.ConnectFail, isGoToLogin: true);
    }
}
