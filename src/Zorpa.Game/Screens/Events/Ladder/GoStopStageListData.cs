using PB.Event;

namespace Zorpa;

/// <summary>One step of a ladder, as the player sees it.</summary>
/// <param name="ViewStageNo">Its place, counted from 1 at the foot.</param>
/// <param name="SubUserData">Null while the player hasn't won it.</param>
public sealed record GoStopStageListData(
    int ViewStageNo, PBGostopEventMaster MainMasterData, PBGostopEvent SubMasterData, PBUserAchievement? SubUserData);
