using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Mission;

namespace PB.UserContent;

// The player's missions live in the last reply and change there until the next one.
public sealed partial class PBUserContentResponse
{
    private const string Starter = "wenri_basic";

    /// <summary>While a mission is held back for the starter character, it keeps that one alone.</summary>
    public void KeepOneStarterMission()
    {
        var missions = UserMission.Where(mission => mission.CharId == Starter).OrderBy(Preference).ToList();
        if (missions.Count < 2 || Preference(missions[0]) > 2) return;
        RemoveMissions(mission => mission.CharId == Starter);
        UserMission.Add(missions[0]);
    }

    /// <summary>Takes in the mission that came with a new character.</summary>
    public void AddCharacterMission(PBUserMission mission)
    {
        UserMission.Add(mission);
        OpenReserved();
    }

    /// <summary>The reward of a finished story waits to be claimed, from now on.</summary>
    public void AddStoryReward(int seq, string charId) => UserMission.Add(new PBUserMission
    {
        MissionType = PBMissionType.StoryRemain,
        Seq = seq,
        CharId = charId,
        OpenDate = new Timestamp(),
    });

    /// <summary>Nobody asks for anything more, but photos wait for as long as it takes.</summary>
    public void CompleteMissions()
    {
        UserMissionCleared = true;
        RemoveMissions(mission => mission.MissionType != PBMissionType.StoryRemain);
    }

    public void RemoveMission(int seq) => RemoveMissions(mission => mission.Seq == seq);

    /// <summary>The mission that a character shows now, if it has one.</summary>
    /// <param name="knowsCharacterMissions">The player has done the tutorial about them; until then they come first.</param>
    public PBUserMission? CurrentMission(string charId, DateTime now, bool knowsCharacterMissions)
    {
        var preferred = knowsCharacterMissions ? PBMissionType.StoryRemain : PBMissionType.Character;
        return UserMission
            .Where(mission => mission.CharId == charId && Offers(mission, now))
            .OrderBy(mission => mission.MissionType != preferred)
            .ThenBy(mission => mission.OpenDate?.Seconds ?? 0)
            .FirstOrDefault();
    }

    private static int Preference(PBUserMission mission) => mission.MissionType switch
    {
        PBMissionType.DecoReserve => 0,
        PBMissionType.CharReserve => 1,
        PBMissionType.StoryReserve => 2,
        PBMissionType.Character => 3,
        PBMissionType.Story => 4,
        _ => 5,
    };

    private void RemoveMissions(Predicate<PBUserMission> match)
    {
        for (var i = UserMission.Count - 1; i >= 0; i--)
            if (match(UserMission[i])) UserMission.RemoveAt(i);
    }
}
