namespace Zorpa;

/// <summary>The same before a challenge.</summary>
[Bundleable("Home_P_ChallengeEntry")]
[Later("challenges")]
public partial class HomeChallengeEntryPopup : HomeEntryPopup;
