/*
 * Builds text about the platform, the device and its carrier, and draws the rows that log it. The
 * three static methods give "" until Sdk is initialized, so callers can log them at any time
 * without a check of their own. getOstrelInfo has no row here; the credentials callback logs it,
 * so it shows the account as it is after a change.
 */
using Zorpa.Sdk;

namespace Zorpa;

// What there is to know of sample, platform and device. No token is ever shown, only whether there is one.
public sealed partial class OstrelSDKSample
{
    /// <summary>
    /// Ends in a line break, so in the texts below it stands directly before the first words of the
    /// next line.
    /// </summary>
    private const string Dashes = "-----------------------------------------------\n";

    public static string getOstrelInfo()
    {
        // Must stay first: Auth and the values of Sdk are read only once the platform has started.
        if (!Sdk.isInitialized()) return "";
        var (sdk, auth) = (Sdk, Auth);
        // The indentation of the closing quotes is cut from each line, so the SDK version keeps
        // three leading spaces. Tokens are compared with "" and appear as True or False. Cache
        // sizes come in bytes: 2,097,152 reads as 2048 KB in use, or as 2 MB for the limit.
        var text = $"""
               SDK Version: {OstrelSDK.SdkVersion}
            {Dashes}AppID:              {sdk.getAppId()};
            Phase:              {sdk.getPhase()};
            UUID:               {sdk.getUUID()};
            OfflineMode:        {sdk.isOfflineMode()};
            Language:           {sdk.getUILanguage()};
            {Dashes}Applied KR Terms:   {auth.didApplyPrivacyPolicyTerms()};
            Signed in:          {auth.isAuthorized()};
            AccessToken:        {auth.getAccessToken() != ""};
            UserKey:            {auth.getUserKey()};
            ProviderType:       {OstrelManager.ProviderIdToString(auth.getProviderId())};
            ProviderKey:        {auth.getProviderKey()};
            ProviderToken:      {auth.getProviderToken() != ""};
            CreateTime:         {auth.getAccessTokenCreatedTime()};
            ExpireTime:         {auth.getAccessTokenExpireTime()};
            {Dashes}Proxy Server:       {sdk.getPreferedProxyServerHost()};
            Game  Server:       {sdk.getGameServerUrl()};
            Secure Game Server: {sdk.getSecureGameServerUrl()};
            CDN   Server:       {sdk.getCdnServerUrl()};
            {Dashes}Network cache:      {sdk.getCurrentNetworkCacheSize() >> 10} KB / {sdk.getMaxNetworkCacheSize() >> Megabyte} MB;
            {Dashes}
            """;
        // Push is optional: without the service the text ends here, with it one more line tells
        // whether there is a device token.
        return Service<PushService>() is { } push ? $"{text}Device Token:       {push.getDeviceToken() != ""}\n{Dashes}" : text;
    }

    /// <summary>
    /// The order of the two tests matters: the details are asked for only after Sdk is known to be
    /// initialized, and null details give "" as well.
    /// </summary>
    public static string getDeviceDetails() => !Sdk.isInitialized() || Sdk.getDeviceDetails() is not { } device ? "" : $"""
        {Dashes}Platform          : {device.getPlatform()};
        Platform Version  : {device.getPlatformVersion()};
        Manufacturer      : {device.getManufacturer()};
        Model             : {device.getModel()};
        Model Version     : {device.getModelVersion()};
        Device Identifier : {device.getDeviceIdentifier()};
        {Dashes}CountryCode       : {device.getCountryCode()};
        Locale            : {device.getLocale()};
        Locale Language   : {device.getLocaleLanguage()};
        Locale CountryCode: {device.getLocaleCountryCode()};
        {Dashes}Advertising Id enabled: {device.getASIdentifierEnabled()};
        Advertising Id        : {device.getASIdentifier()};
        {Dashes}
        """;

    /// <summary>
    /// Guarded like getDeviceDetails: no start or no telephony details gives "".
    /// </summary>
    public static string getTelephonyDetails() => !Sdk.isInitialized() || Sdk.getTelephonyDetails() is not { } phone ? "" : $"""
        {Dashes}Carrier     : {phone.carrier()};
        MCC         : {phone.mcc()};
        MNC         : {phone.mnc()};
        CountryCode : {phone.countryCode()};
        OperatorCode: {phone.operatorCode()};
        {Dashes}
        """;

    private void DrawHelp()
    {
        // Needs no initialized platform, as it uses only constants of the sample; the two rows
        // below log an empty text until then.
        if (Row("Sample Version")) LogDebug($"{Dashes}{SampleName} v{VERSION}\n{Dashes}");
        if (Row("Device Details")) LogDebug(getDeviceDetails());
        if (Row("Telephony Details")) LogDebug(getTelephonyDetails());
    }
}
