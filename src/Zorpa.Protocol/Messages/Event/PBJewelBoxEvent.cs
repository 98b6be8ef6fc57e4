using Zorpa;

namespace PB.Event;

public sealed partial class PBJewelBoxEvent : Message, IEventStep
{
    /// <summary>A stage may bring more than was missing.</summary>
    public bool IsReached(PBUserAchievement? progress) => progress?.Count >= Goal;
}
