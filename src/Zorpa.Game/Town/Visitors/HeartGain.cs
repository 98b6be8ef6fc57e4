using PB.Item;

namespace Zorpa;

/// <summary>What a mission has brought, as the gauge of hearts shows it.</summary>
/// <param name="StartHeart">Before the mission; at the level of that time.</param>
/// <param name="LevelUpRewards">One for each level gained.</param>
public sealed record HeartGain(int StartHeart, int EndHeart, int StartHeartLevel, IReadOnlyList<PBItemReward> LevelUpRewards);
