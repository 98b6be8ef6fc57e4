/*
 * Checks how the missions in a content message are opened, completed and offered. Two tests fill
 * the message with one mission for each enum value and compare what a single call leaves of them.
 * The third asks about one mission at moments around its opening, with the earlier missions done
 * or not.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Mission;
using PB.UserContent;

namespace Zorpa.Tests;

public class UserContentTests
{
    /// <summary>
    /// Has to be UTC, since Timestamp.FromDateTime throws for another kind.
    /// </summary>
    private static readonly DateTime Opens = new(2030, 5, 1, 10, 0, 0, DateTimeKind.Utc);

    [Fact]
    public void Missions_that_were_held_back_begin()
    {
        var content = new PBUserContentResponse();
        content.UserMission.Add(System.Enum.GetValues<PBMissionType>().Select(type => new PBUserMission { MissionType = type }));

        content.OpenReserved();

        // Each type went in once, so the types that come twice here show held-back missions turned
        // into their plain kind, in their old places.
        Assert.Equal(
            [
                PBMissionType.Deco, PBMissionType.Story, PBMissionType.Character, PBMissionType.StoryRemain,
                PBMissionType.Character, PBMissionType.Deco, PBMissionType.Story,
            ],
            content.UserMission.Select(mission => mission.MissionType));
    }

    [Fact]
    public void When_all_hearts_are_full_only_photos_still_wait()
    {
        var content = new PBUserContentResponse();
        content.UserMission.Add(System.Enum.GetValues<PBMissionType>().Select(type => new PBUserMission { MissionType = type }));

        content.CompleteMissions();

        Assert.Equal((true, PBMissionType.StoryRemain), (content.UserMissionCleared, Assert.Single(content.UserMission).MissionType));
    }

    /// <summary>
    /// One second before the opening already counts as open, two seconds before doesn't. Once all
    /// are done, at 60 seconds, Story is withdrawn while StoryRemain stays on offer.
    /// </summary>
    [Theory]
    [InlineData(PBMissionType.Story, -2, false, false)]
    [InlineData(PBMissionType.Story, -1, false, true)]
    [InlineData(PBMissionType.Story, 60, true, false)]
    [InlineData(PBMissionType.StoryRemain, 60, true, true)]
    public void A_mission_is_offered_from_its_opening_until_all_are_done(PBMissionType type, int after, bool done, bool offered)
    {
        var mission = new PBUserMission { MissionType = type, OpenDate = Timestamp.FromDateTime(Opens) };

        Assert.Equal(offered, new PBUserContentResponse { UserMissionCleared = done }.Offers(mission, Opens.AddSeconds(after)));
    }
}
