using Zorpa;

namespace PB.Event;

public sealed partial class PBJewelBoxEventMaster : Message, IHomeEvent
{
    /// <summary>The box that the player works on: the first that isn't opened, and in the end the last one.</summary>
    public PBJewelBoxEvent? CurrentBox(PBUserAchievementEvent? record) =>
        JewelBoxEvent.FirstOrDefault(box => !IsOpened(box, record?.UserAchievement.Step(box.Seq)))
        ?? JewelBoxEvent.LastOrDefault();

    private static bool IsOpened(PBJewelBoxEvent box, PBUserAchievement? progress) => box.IsReached(progress) && progress!.Rewarded;
}
