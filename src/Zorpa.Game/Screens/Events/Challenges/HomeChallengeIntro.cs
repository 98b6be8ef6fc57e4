namespace Zorpa;

/// <summary>Tells what the challenges are, and leads to them.</summary>
[Bundleable("Home_P_ChallengeIntro")]
public sealed class HomeChallengeIntro : BaseUI
{
    private const string Key = "HOME_CHALLENGE_INTRO_IS_OPENED";

    /// <summary>The player has read it since the last main stage.</summary>
    public static bool IsKnown
    {
        get => Host.Current.Preferences.Number(Key) == 1;
        set => Host.Current.Preferences.Set(Key, value ? 1 : 0);
    }

    public override void OnClickOk()
    {
        base.OnClickOk();
        if (!Config.EXTRA_STAGE_OPEN) return;
        UIManager.Close(this);
        if (!UIManager.IsActivated<HomeChallengeMain>()) HomeChallengeMain.Open();
    }

    protected override void OnShow() => IsKnown = true;
}
