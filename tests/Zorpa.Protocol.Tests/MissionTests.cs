/*
 * Checks which missions a player keeps, which one a character shows, and how hearts fill a gauge
 * across levels. Mission builds missions that open some seconds before or after the fixed Now. The
 * tests on PBUserContentResponse change one content step by step, so each assertion rests on the
 * calls before it.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Item;
using PB.Mission;
using PB.UserContent;

namespace Zorpa.Tests;

public class MissionTests
{
    /// <summary>
    /// Timestamp.FromDateTime refuses a time that isn't UTC, so the kind is given.
    /// </summary>
    private static readonly DateTime Now = new(2026, 5, 1, 10, 0, 0, DateTimeKind.Utc);

    [Theory]
    [InlineData(new[] { PBMissionType.Story, PBMissionType.DecoReserve, PBMissionType.Character }, new[] { PBMissionType.Deco })]
    [InlineData(new[] { PBMissionType.StoryReserve, PBMissionType.CharReserve }, new[] { PBMissionType.Character })]
    [InlineData(new[] { PBMissionType.Story, PBMissionType.Character }, new[] { PBMissionType.Story, PBMissionType.Character })]
    public void The_starter_keeps_one_mission_when_one_is_held_back(PBMissionType[] sent, PBMissionType[] kept)
    {
        var content = new PBUserContentResponse { UserMission = { sent.Select(type => Mission(type, "wenri_basic")) } };
        content.UserMission.Insert(1, Mission(PBMissionType.StoryReserve, "other"));

        content.KeepOneStarterMission();
        // This must come second: it turns reserved types into plain ones, and then nothing tells
        // that a mission was held back.
        content.OpenReserved();

        Assert.Equal(kept, content.UserMission.Where(mission => mission.CharId != "other").Select(mission => mission.MissionType));
        Assert.Contains(Mission(PBMissionType.Story, "other"), content.UserMission);
    }

    [Fact]
    public void A_character_shows_its_oldest_open_mission_of_the_preferred_kind()
    {
        var content = new PBUserContentResponse
        {
            UserMission =
            {
                Mission(PBMissionType.Story, "a", seq: 1, opensIn: -50),
                Mission(PBMissionType.Character, "a", seq: 2, opensIn: -20),
                Mission(PBMissionType.Character, "a", seq: 3, opensIn: -30),
                Mission(PBMissionType.Character, "a", seq: 4, opensIn: 2),
                Mission(PBMissionType.Character, "b", seq: 5, opensIn: -90),
            },
        };
        int? Current(bool knows) => content.CurrentMission("a", Now, knows)?.Seq;

        // Without knows, Character missions are preferred: 3 opened 30 seconds ago, 2 only 20, and
        // 4 isn't open yet. With it, Story is.
        Assert.Equal((3, 1), (Current(knows: false), Current(knows: true)));

        content.AddStoryReward(seq: 6, "a");
        Assert.Equal((3, 6), (Current(knows: false), Current(knows: true)));

        // Once cleared, just the story reward is shown; with that removed there is none, though 1
        // to 3 have opened.
        content.UserMissionCleared = true;
        Assert.Equal((6, 6), (Current(knows: false), Current(knows: true)));

        content.RemoveMission(seq: 6);
        Assert.Null(Current(knows: true));
    }

    [Fact]
    public void The_heart_gauge_fills_level_by_level()
    {
        var first = new PBItemReward { ItemId = "coin", Count = 1 };
        var second = new PBItemReward { ItemId = "coin", Count = 2 };

        // Two rewards mean two levels gained: 7 to 30 in level 3, 0 to 40 in level 4, then 0 to
        // the final 4 in level 5 without a reward.
        Assert.Equal(
            [new(3, 7, 30, first), new(4, 0, 40, second), new(5, 0, 4, null)],
            HeartFill.Between(hearts: 7, level: 3, heartsAfter: 4, [first, second], level => level * 10));
    }

    private static PBUserMission Mission(PBMissionType type, string character, int seq = 0, int opensIn = 0) =>
        new() { MissionType = type, CharId = character, Seq = seq, OpenDate = Timestamp.FromDateTime(Now.AddSeconds(opensIn)) };
}
