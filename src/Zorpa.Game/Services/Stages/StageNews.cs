namespace Zorpa;

/// <summary>Wins that the screens at home haven't shown yet.</summary>
internal sealed class StageNews
{
    public static StageNews Current => Host.Current.Service<StageNews>();

    public bool IsChallengeWon { get; set; }

    /// <summary>A stage with a limited reward.</summary>
    public bool IsLimitedWon { get; set; }

    /// <summary>That win also brought the event's grand reward.</summary>
    public bool IsGrandRewardWon { get; set; }
}
