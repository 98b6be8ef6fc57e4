using PB.Event;

namespace Zorpa;

/// <summary>A feat of an event.</summary>
public sealed record AchievementListData(PBAchievementEventMaster MainMasterData, PBAchievementEvent SubMasterData)
{
    /// <summary>Null before the player has done anything for it.</summary>
    public PBUserAchievement? UserData =>
        UserAchievement.GetUserAchievementByEventNoAndSeq(MainMasterData.EventMaster.EventNo, SubMasterData.Seq);
}
