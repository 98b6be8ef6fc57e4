using Zorpa;

namespace PB.Event;

public sealed partial class PBLimitRewardEventMaster : Message, IHomeEvent
{
    /// <summary>Whether so few rewards are left that the player should hurry.</summary>
    public bool IsHurryUp(int left) => left > 0 && left <= HurryUp;
}
