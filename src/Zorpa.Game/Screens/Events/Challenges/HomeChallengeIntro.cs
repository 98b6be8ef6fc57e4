namespace Zorpa;

/// <summary>Tells what the challenges are.</summary>
[Bundleable("Home_P_ChallengeIntro")]
[Later("the introduction")]
public class HomeChallengeIntro : BaseUI
{
    private const string Key = "HOME_CHALLENGE_INTRO_IS_OPENED";

    /// <summary>The player has read it since the last main stage.</summary>
    public static bool IsKnown
    {
        get => Host.Current.Preferences.Number(Key) == 1;
        set => Host.Current.Preferences.Set(Key, value ? 1 : 0);
    }

    protected override void OnShow() => IsKnown = true;
}
