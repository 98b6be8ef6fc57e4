/*
 * Holds the on/off switches, language, country and frame rate behind static properties. The values
 * live in an object that the host supplies, except for the language, which the host holds itself.
 * Init loads what was stored, passes the language on and then sets the mask switch from the device
 * model. Nothing here but Save writes to the preferences, so a change that is to outlast the
 * program needs a call of it afterwards.
 */
namespace Zorpa;

/// <summary>What the player chose for this device. <see cref="Save"/> keeps it.</summary>
public static class Setting
{
    /// <summary>
    /// Zero is kept for "never stored", so a stored false (1) can be told from a missing value.
    /// Other numbers would misread what devices have already saved.
    /// </summary>
    private const int UndefinedValue = 0, FalseValue = 1, TrueValue = 2;

    /// <summary>On these, masked things stay invisible.</summary>
    private static readonly string[] MaskDisableDevices = ["LGE DM-01G", "DM-01G"];

    private static readonly string[] VessaCountries =
        [CountryCodes.JAPAN, CountryCodes.TAIWAN, CountryCodes.THAILAND, CountryCodes.INDONESIA, CountryCodes.VIETNAM, CountryCodes.HONGKONG];

    private static Values Current => Host.Current.Service<Values>();
    private static Preferences Preferences => Host.Current.Preferences;

    public static bool isMaskDisableDevice { get => Current.Get(); set => Current.Set(value); }

    /// <summary>One of <see cref="Languages"/>; pictures and fonts follow it.</summary>
    public static string Language { get => Host.Current.Language; set => Host.Current.Language = value; }

    /// <summary>As the login told it.</summary>
    public static string ServerCountryCode { get => Current.ServerCountryCode; set => Current.ServerCountryCode = value; }

    /// <summary>
    /// Each switch is stored under its property name, so renaming one loses what the player had
    /// saved for it.
    /// </summary>
    public static bool IsBGMEnable { get => Current.Get(); set => Current.Set(value); }
    public static bool IsSoundEnable { get => Current.Get(); set => Current.Set(value); }
    public static bool IsChurrosLocalNoti { get => Current.Get(); set => Current.Set(value); }
    public static bool PushEnable { get => Current.Get(); set => Current.Set(value); }

    /// <summary>The server decides on it, so it is never stored.</summary>
    public static bool IsFacebookOn { get => Current.Get(); set => Current.Set(value); }

    /// <summary>
    /// Save leaves this out, so every start begins at 60 again.
    /// </summary>
    public static int FrameRate { get => Current.FrameRate; set => Current.FrameRate = value; }

    /// <summary>Whoever started the program works on the game, and may see what players don't.</summary>
    public static bool IsForDevelopers { get => Current.IsForDevelopers; set => Current.IsForDevelopers = value; }

    /// <summary>The messenger serves this country.</summary>
    public static bool IsVessaOn => VessaCountries.Contains(OstrelService.DeviceInfo?.CountryCode.ToLowerInvariant());

    /// <summary>
    /// The order matters: Load may change the language, so the sync comes after it. The mask switch
    /// comes last because Load may bring back a stored value, which the device model must override.
    /// Without device info it becomes false.
    /// </summary>
    public static void Init()
    {
        Load();
        OstrelService.SyncUILanguageToOstrel();
        isMaskDisableDevice = MaskDisableDevices.Contains(OstrelService.DeviceInfo?.Model);
    }

    /// <summary>What was never stored keeps its value.</summary>
    public static void Load()
    {
        // Any number but 0 and 1 counts as true.
        foreach (var name in Current.Stored)
            if (Preferences.Number(name, UndefinedValue) is var value and not UndefinedValue) Current.Set(value != FalseValue, name);
        // An unknown or missing language leaves the present one in place.
        if (Preferences.Text(nameof(Language)) is (Languages.KOREA or Languages.JAPAN or Languages.TAIWAN or Languages.THAILAND or Languages.ENGLISH) and var language)
            Language = language;
        if (Preferences.Text(nameof(ServerCountryCode)) is var country and not "") ServerCountryCode = country;
    }

    public static void Save()
    {
        foreach (var name in Current.Stored) Preferences.Set(name, Current.Get(name) ? TrueValue : FalseValue);
        Preferences.Set(nameof(Language), Language);
        Preferences.Set(nameof(ServerCountryCode), ServerCountryCode);
    }

    /// <summary>
    /// For callers that have the switch only by name. It reaches the switches listed in Values, not
    /// the frame rate or the developer flag.
    /// </summary>
    public static bool GetFieldValue(string name) => Current.Get(name);

    public static void SetFieldValue(string name, bool value) => Current.Set(value, name);

    /// <summary>The language of the device, or English when the game doesn't speak it.</summary>
    public static string GetSystemLanguage() => Host.Current.Settings.Language;

    public static class CountryCodes
    {
        public const string KOREA = "kr";
        public const string JAPAN = "jp";
        public const string THAILAND = "th";
        public const string TAIWAN = "tw";
        public const string INDONESIA = "id";
        public const string VIETNAM = "vn";
        public const string HONGKONG = "hk";
        public const string USA = "us";
    }

    /// <summary>
    /// Not interchangeable with the country codes: Japan is "ja" here and "jp" there, though Taiwan
    /// is "tw" in both.
    /// </summary>
    public static class Languages
    {
        public const string KOREA = "ko";
        public const string JAPAN = "ja";
        public const string TAIWAN = "tw";
        public const string THAILAND = "th";
        public const string ENGLISH = "en";
    }

    /// <summary>
    /// The values given here hold until Load finds a stored one.
    /// </summary>
    private sealed class Values() : NamedSwitches(
        (nameof(isMaskDisableDevice), false),
        (nameof(IsBGMEnable), true),
        (nameof(IsSoundEnable), true),
        (nameof(IsChurrosLocalNoti), true),
        (nameof(PushEnable), true),
        (nameof(IsFacebookOn), true))
    {
        public IEnumerable<string> Stored => Names.Where(name => name != nameof(IsFacebookOn));
        public string ServerCountryCode { get; set; } = "";
        public int FrameRate { get; set; } = 60;
        public bool IsForDevelopers { get; set; }
    }
}
