using PB.Enum;
using PB.Mission;
using Zorpa;

namespace PB.UserContent;

public sealed partial class PBUserContentResponse : Message
{
    /// <summary>A mission is there a little early, so that nobody waits for a clock that is a second slow.</summary>
    private static readonly TimeSpan Early = TimeSpan.FromSeconds(1);

    /// <summary>Missions that were held back until now begin.</summary>
    public void OpenReserved()
    {
        foreach (var mission in UserMission)
        {
            mission.MissionType = mission.MissionType switch
            {
                PBMissionType.CharReserve => PBMissionType.Character,
                PBMissionType.DecoReserve => PBMissionType.Deco,
                PBMissionType.StoryReserve => PBMissionType.Story,
                var active => active,
            };
        }
    }

    public bool Offers(PBUserMission mission, DateTime now) =>
        (mission.MissionType == PBMissionType.StoryRemain || !UserMissionCleared)
        && (mission.OpenDate is null || mission.OpenDate.ToDateTime() - now <= Early);
}
