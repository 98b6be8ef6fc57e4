namespace Zorpa;

/// <summary>Which servers there are. The game asks the release server alone.</summary>
public static partial class ServerAPI
{
    /// <summary>The name under which a token stands in for the cookie that a login brings.</summary>
    public const string COOKIE_LOGIN_TOKEN = "cc";

    public static readonly CipherString ALPHA_API_ROOT = new(BuildSetting.Read("AlphaApiRoot"));
    public static readonly CipherString BETA_API_ROOT = new(BuildSetting.Read("BetaApiRoot"));
    public static readonly CipherString RC_API_ROOT = new(BuildSetting.Read("RcApiRoot"));
    public static readonly CipherString DEVELOPER1_API_ROOT = new(BuildSetting.Read("Developer1ApiRoot"));
    public static readonly CipherString DEVELOPER2_API_ROOT = new(BuildSetting.Read("Developer2ApiRoot"));
    public static readonly CipherString DEVELOPER3_API_ROOT = new(BuildSetting.Read("Developer3ApiRoot"));

    private static readonly Task<Uri> Nowhere = Task.FromCanceled<Uri>(new CancellationToken(canceled: true));

    public enum ServerPhase { ALPHA, BETA, RELEASE, RC, DEVELOPER1, DEVELOPER2, DEVELOPER3 }

    /// <summary>What a developer chose. Requests don't follow it.</summary>
    public static ServerPhase Phase { get => Current.Phase; set => Current.Phase = value; }

    /// <summary>Comes with the program's settings, and can be late: a server of this program is still starting.</summary>
    public static Task<Uri> REAL_API_ROOT => Host.Current.Settings.Server ?? Nowhere;

    public static Task<Uri> API_ROOT => REAL_API_ROOT;

    private static Choice Current => Host.Current.Service<Choice>();

    private sealed class Choice
    {
        public ServerPhase Phase { get; set; }
    }
}
