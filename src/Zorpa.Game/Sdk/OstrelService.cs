using Zorpa.Sdk;

namespace Zorpa;

/// <summary>The game's way to the platform: what it knows of the device, its language, its logs, and invitations.</summary>
public static partial class OstrelService
{
    private static State Current => Host.Current.Service<State>();

    /// <summary>Asked for once, and then known.</summary>
    public static OstrelDeviceInfo? DeviceInfo
    {
        get
        {
            if (Current.Device is null) SetDeviceInfo();
            return Current.Device;
        }
    }

    /// <inheritdoc cref="DeviceInfo"/>
    public static OstrelTelephonyInfo? TelephonyInfo
    {
        get
        {
            if (Current.Telephony is null) SetTelephonyInfo();
            return Current.Telephony;
        }
    }

    public static void SetDeviceInfo()
    {
        var details = OstrelSDK.getInstance().getDeviceDetails();
        Current.Device = new OstrelDeviceInfo(
            details.getPlatform(), details.getPlatformVersion(), details.getManufacturer(), details.getModel(), details.getModelVersion(),
            details.getDeviceIdentifier(), details.getLocale(), details.getLocaleLanguage(), details.getLocaleCountryCode(),
            details.getASIdentifier(), details.getASIdentifierEnabled(), details.getCountryCode());
    }

    public static void SetTelephonyInfo()
    {
        var details = OstrelSDK.getInstance().getTelephonyDetails();
        Current.Telephony = new OstrelTelephonyInfo(
            details.carrier(), details.mcc(), details.mnc(), details.countryCode(), details.operatorCode());
    }

    /// <summary>Tells the platform in which language its own screens speak. One that the game doesn't know changes nothing.</summary>
    public static void SyncUILanguageToOstrel()
    {
        if (LanguageOf(Setting.Language) is { } language) OstrelSDK.getInstance().setUILanguage(language);
    }

    public static OstrelLanguage? LanguageOf(string language) => language switch
    {
        Setting.Languages.KOREA => OstrelLanguage.OstrelKorean,
        Setting.Languages.JAPAN => OstrelLanguage.OstrelJapanese,
        Setting.Languages.TAIWAN => OstrelLanguage.OstrelChineseTraditional,
        Setting.Languages.ENGLISH => OstrelLanguage.OstrelEnglish,
        Setting.Languages.THAILAND => OstrelLanguage.OstrelThai,
        _ => null,
    };

    /// <summary>Lets a player choose friends who don't play yet, and tells whom the invitation went to.</summary>
    public static void FacebookInviteFriends(Action<List<string>>? onSuccess)
    {
        var graph = ServiceManager.getInstance().getService<GraphService>()?.getGraphInterface<FacebookProviderGraphInterface>();
        var content = new FacebookProviderGraphInterface.GameRequestContent
        {
            title = Localizator.ToLocalString("#ui_webview_msg_title"),
            message = Localizator.ToLocalString("#ui_facebook_invite_msg"),
            actionType = FacebookProviderGraphInterface.GameRequestContent.ActionType.NONE,
            filters = FacebookProviderGraphInterface.GameRequestContent.Filters.APP_NON_USERS,
        };
        graph?.sendGameRequest((int)GraphEventType.GraphEventInvitation, [], content, (isSuccess, recipients, _) =>
        {
            if (isSuccess) onSuccess?.Invoke([.. recipients!.Split(';')]);
        }, true);
    }

    private sealed class State
    {
        public OstrelDeviceInfo? Device { get; set; }
        public OstrelTelephonyInfo? Telephony { get; set; }

        /// <summary>Something is being told, and what the log says meanwhile comes from that.</summary>
        public bool IsTelling { get; set; }
    }
}
