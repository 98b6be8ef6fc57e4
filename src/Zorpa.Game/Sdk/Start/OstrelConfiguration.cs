/*
 * Gathers the choices that OstrelSDK.initialize hands to Startup. Field initialisers give the
 * defaults, and setters replace them one at a time, each going through With to return the same
 * object. Setters for the nested configurations build a new object from their argument, while the
 * getters hand out the held object itself, so changes made through it count here. The language is
 * kept only as a code, which OstrelLanguages turns into an enum value and back.
 */
namespace Zorpa.Sdk;

/// <summary>How the platform is to start. Each setter gives the same configuration back, so that they can be chained.</summary>
public sealed class OstrelConfiguration : Record<OstrelConfiguration>
{
    public const int DEFAULT_WUQNOTICE_TIMEOUT_SECONDS = 30;
    public const int DEFAULT_VESSAADAPTER_TIMEOUT_SECONDS = 30;
    public const int DEFAULT_GUEST_RESET_LIMIT_HOUR = 0;

    private string _applicationIdentifier = "";
    /// <summary>
    /// Without a call to setApplicationPhase this is SandboxPhase, the enum's zero value.
    /// </summary>
    private Phase _applicationPhase;
    private string _gcmProjectNumber = "";
    private DebugLevel _debugLevel = DebugLevel.DebugLevelOff;
    private bool _offLineMode;
    /// <summary>
    /// The only store for the language. The enum value is worked out from it, so a code that the
    /// enum doesn't know can be kept, too. It begins as "en", the code at index 0.
    /// </summary>
    private string _uiLanguage = OstrelLanguages.CodeOf(OstrelLanguage.OstrelEnglish);
    private NetworkConfiguration _networkConfiguration = new();
    private VulmConfiguration _vulmConfiguration = new();
    private GoogleAdapterConfiguration _googleAdapterConfiguration = GoogleAdapterConfiguration.Null;
    /// <summary>
    /// Null gives a new object for each configuration, so changing this one in its place leaves
    /// other configurations alone.
    /// </summary>
    private OrbelAdapterConfiguration _orbelAdapterConfiguration = OrbelAdapterConfiguration.Null;
    private int _noticeTimeoutSeconds = DEFAULT_WUQNOTICE_TIMEOUT_SECONDS;
    private int _vessaAdapterTimeoutSeconds = DEFAULT_VESSAADAPTER_TIMEOUT_SECONDS;
    private int _guestResetTimeLimit = DEFAULT_GUEST_RESET_LIMIT_HOUR;
    private bool _allowAndroidInternalStorage;
    private StringList _validHosts = [];
    private AuthTermOption _authTermOption;

    public OstrelConfiguration(string applicationIdentifier) => _applicationIdentifier = applicationIdentifier;

    /// <summary>
    /// The field initialisers have already run when the inherited CopyData starts, so it works on
    /// an object that holds the defaults.
    /// </summary>
    public OstrelConfiguration(OstrelConfiguration other) => CopyData(other);

    public string getApplicationIdentifier() => _applicationIdentifier;
    public OstrelConfiguration setApplicationIdentifier(string identifier) => With(_applicationIdentifier = identifier);

    public Phase getApplicationPhase() => _applicationPhase;
    /// <summary>
    /// Assigns from right to left: the log configuration held at this moment gets the phase first,
    /// then the field here. VulmConfiguration has no public setter for it, so this is how a game's
    /// choice gets there.
    /// </summary>
    public OstrelConfiguration setApplicationPhase(Phase phase) => With(_applicationPhase = _vulmConfiguration.Phase = phase);

    public string getGcmProjectNumber() => _gcmProjectNumber;
    public OstrelConfiguration setGcmProjectNumber(string number) => With(_gcmProjectNumber = number);

    public DebugLevel getDebugLevel() => _debugLevel;
    public OstrelConfiguration setDebugLevel(DebugLevel level) => With(_debugLevel = level);

    public bool getOffLineMode() => _offLineMode;
    public OstrelConfiguration setOffLineMode(bool isOffline) => With(_offLineMode = isOffline);

    /// <summary>
    /// Looks the code up by its index: "fr" is at 8 and gives OstrelFrench. A code that isn't in
    /// the table has index -1, which is OstrelUserDefinedLanguage.
    /// </summary>
    public OstrelLanguage getUILanguage() => OstrelLanguages.Of(_uiLanguage);
    public string getUILanguageByCode() => _uiLanguage;
    /// <summary>
    /// Goes through the code, so both overloads end in the same field. OstrelUserDefinedLanguage is
    /// -1 and has no entry in the table, so it stores an empty code.
    /// </summary>
    public OstrelConfiguration setUILanguage(OstrelLanguage language) => setUILanguage(OstrelLanguages.CodeOf(language));
    /// <summary>
    /// Keeps the code as given, listed or not, and getUILanguageByCode returns it unchanged.
    /// </summary>
    public OstrelConfiguration setUILanguage(string code) => With(_uiLanguage = code);

    /// <summary>The configuration itself, to be changed in its place.</summary>
    public NetworkConfiguration networkConfiguration() => _networkConfiguration;
    public NetworkConfiguration getNetworkConfiguration() => _networkConfiguration;
    /// <summary>
    /// The held object is replaced, not filled, so one fetched earlier from the getter no longer
    /// belongs to this configuration.
    /// </summary>
    public OstrelConfiguration setNetworkConfiguration(NetworkConfiguration configuration) => With(_networkConfiguration = new(configuration));

    /// <inheritdoc cref="networkConfiguration"/>
    public VulmConfiguration vulmConfiguration() => _vulmConfiguration;
    public VulmConfiguration getVulmConfiguration() => _vulmConfiguration;
    public OstrelConfiguration setVulmConfiguration(VulmConfiguration configuration) => With(_vulmConfiguration = new(configuration));

    /// <inheritdoc cref="networkConfiguration"/>
    public GoogleAdapterConfiguration googleAdapterConfiguration() => _googleAdapterConfiguration;
    public GoogleAdapterConfiguration getGoogleAdapterConfiguration() => _googleAdapterConfiguration;
    public OstrelConfiguration setGoogleAdapterConfiguration(GoogleAdapterConfiguration configuration) =>
        With(_googleAdapterConfiguration = new(configuration));

    /// <inheritdoc cref="networkConfiguration"/>
    public OrbelAdapterConfiguration orbelAdapterConfiguration() => _orbelAdapterConfiguration;
    public OrbelAdapterConfiguration getOrbelAdapterConfiguration() => _orbelAdapterConfiguration;
    /// <summary>
    /// The copy constructor reads the argument's fields, so null throws here. Pass
    /// OrbelAdapterConfiguration.Null to have none.
    /// </summary>
    public OstrelConfiguration setOrbelAdapterConfiguration(OrbelAdapterConfiguration configuration) =>
        With(_orbelAdapterConfiguration = new(configuration));

    public int getWUQNoticeTimeoutSeconds() => _noticeTimeoutSeconds;
    public OstrelConfiguration setWUQNoticeTimeoutSeconds(int seconds) => With(_noticeTimeoutSeconds = seconds);

    public int getVessaAdapterTimeoutSeconds() => _vessaAdapterTimeoutSeconds;
    public OstrelConfiguration setVessaAdapterTimeoutSeconds(int seconds) => With(_vessaAdapterTimeoutSeconds = seconds);

    /// <summary>In hours.</summary>
    public int getGuestResetTimeLimit() => _guestResetTimeLimit;
    public OstrelConfiguration setGuestResetTimeLimit(int hours) => With(_guestResetTimeLimit = hours);

    public bool getAllowAndroidInternalStorage() => _allowAndroidInternalStorage;
    public OstrelConfiguration setAllowAndroidInternalStorage(bool isAllowed) => With(_allowAndroidInternalStorage = isAllowed);

    /// <summary>Hosts to which notices may lead.</summary>
    public StringList getValidHostsForQJV() => _validHosts;
    public OstrelConfiguration setValidHostsForQJV(StringList hosts) => With(_validHosts = Copies.Of(hosts));

    public AuthTermOption getAuthTermOption() => _authTermOption;
    public OstrelConfiguration setAuthTermOption(AuthTermOption option) => With(_authTermOption = option);

    /// <summary>
    /// The assignment written as the argument is done before this is called, so its value can be
    /// dropped and only the object is returned. T is inferred, which lets one method serve fields
    /// of different types.
    /// </summary>
    private OstrelConfiguration With<T>(T _) => this;
}
