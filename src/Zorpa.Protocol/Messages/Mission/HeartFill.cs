using PB.Item;

namespace PB.Mission;

/// <summary>One run of the heart gauge; a run that fills its level ends with a reward.</summary>
public readonly record struct HeartFill(int Level, int From, int To, PBItemReward? Reward);
