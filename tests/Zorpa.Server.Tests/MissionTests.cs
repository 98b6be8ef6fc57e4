/*
 * Checks how visitors come to have wishes, how wishes are fulfilled and what hearts, letters and
 * photos they bring. Most tests work without a server, directly on an account: Own and Place
 * furnish the town, Ask puts in a chosen wish or RenewMissions lets the rules make some, and Do or
 * ClearMission answers them. The state lives in _account and _time, while Player is a short-lived
 * view of both. A remembered story leaves a StoryRemain mission behind, which ClaimPhoto turns
 * into a photo.
 */
using PB.Character;
using PB.Enum;
using PB.Home;
using PB.Item;
using PB.Mission;
using PB.UserContent;

namespace Zorpa.Backend.Tests;

public sealed class MissionTests
{
    private const string Wenri = "wenri_basic", Gavri = "gavri_basic";

    private static readonly Tables Tables = new(new ServerSettings().Content);

    private readonly Account _account = NewAccount.Create();
    private readonly MovableTime _time = new();

    /// <summary>
    /// Each use makes a new Player with the time of that moment. Keeping one in a variable across
    /// PassMinutes would leave it with the old time.
    /// </summary>
    private Player Player => new("1", _account, Tables, _time.GetUtcNow());
    private PBHomeResponse Home => _account.Home;
    private IList<PBUserMission> Missions => _account.Contents.UserMission;

    [Fact]
    public void Whoever_plays_on_meets_a_wish_every_few_minutes_that_can_be_done_and_each_visitor_has_one_at_a_time()
    {
        Own("pesko_basic", Gavri, "ozzi_basic", "istel_basic");
        Home.MaxStageNo = 22;
        Place("meadow_bench", "square_bench", "meadow_fountain");
        var wishes = new List<PBMissionType>();
        // Twenty rounds, from minute 0 to minute 57, in which everything open is answered at once.
        // That must yield 12 to 16 wishes, well short of one a round.
        for (var minute = 0; minute < 60; minute += 3, _time.PassMinutes(3))
        {
            Player.RenewMissions();
            Assert.Equal(Missions.Count, Missions.Select(mission => mission.CharId).Distinct().Count());
            // The list is copied because answering a mission takes it out of Missions, which would
            // break the loop below.
            var open = Missions.Where(mission => _account.Contents.Offers(mission, _time.GetUtcNow().UtcDateTime)).ToList();
            if (minute == 0) Assert.Empty(open);
            foreach (var mission in open)
            {
                // Fetching a photo is the rest of a story that was counted already, so it is no
                // wish of its own.
                if (mission.MissionType != PBMissionType.StoryRemain) wishes.Add(mission.MissionType);
                Do(mission);
            }
        }
        Assert.InRange(wishes.Count, 12, 16);
        // Sorting by enum value makes the order in which the kinds turned up irrelevant.
        Assert.Equal([PBMissionType.Deco, PBMissionType.Story, PBMissionType.Character], wishes.Distinct().Order());
    }

    [Fact]
    public void A_long_absence_piles_up_no_more_than_a_few_wishes()
    {
        Own("pesko_basic", Gavri, "ozzi_basic", "istel_basic");
        Player.RenewMissions();
        _time.PassMinutes(10_000);
        Player.RenewMissions();
        Assert.Equal(3, Missions.Count);
        // And a clock that was wrong holds nobody up.
        _time.PassMinutes(-9_000);
        Player.RenewMissions();
        // Missions made before the clock was turned back may carry dates some 9,000 minutes ahead.
        // After renewing, none may open later than twelve minutes from now.
        Assert.All(Missions, mission => Assert.True(mission.OpenDate.ToDateTimeOffset() <= _time.GetUtcNow().AddMinutes(12)));
    }

    [Fact]
    public void What_cannot_be_done_any_more_makes_room_for_another_wish()
    {
        Own(Gavri);
        Place("meadow_bench");
        Ask(PBMissionType.Deco, 1, Wenri);
        Player.RenewMissions();
        Assert.Equal(PBMissionType.Deco, Missions[0].MissionType);

        // The town has one bench, so closing it leaves the wish for a seat without an answer.
        // Renewing must drop that wish and give Wenri another in its place.
        Home.UserDecos[0].MissionClosed = true;
        Player.RenewMissions();
        Assert.DoesNotContain(Missions, mission => mission.MissionType == PBMissionType.Deco);
        Assert.Contains(Missions, mission => mission.CharId == Wenri);
    }

    [Fact]
    public void A_bench_makes_one_visitor_happy_and_a_pair_meets_once()
    {
        Own(Gavri);
        Place("meadow_bench");
        var rest = Ask(PBMissionType.Deco, 1, Wenri);
        var company = Ask(PBMissionType.Character, 1, Gavri, "wenri");

        Assert.Equal(("meadow_bench", 1), Told(Player.ClearMission(new() { Seq = rest.Seq, DecoId = "meadow_bench" })));
        // Heart is the running total: the bench brought 1 and the meeting adds 2. The wish names
        // the group "wenri", and the answer names a character of that group.
        Assert.Equal(("", 3), Told(Player.ClearMission(new() { Seq = company.Seq, CharId = Wenri })));
        Assert.Empty(Missions);

        var again = Ask(PBMissionType.Character, 1, Gavri, "wenri");
        var before = _account.Clone();
        Assert.Throws<Refusal>(() => Player.ClearMission(new() { Seq = rest.Seq, DecoId = "meadow_bench" }));
        // The wish is new, but this pair has met before, so it is refused. The comparison with the
        // clone shows that neither refusal changed the account.
        Assert.Throws<Refusal>(() => Player.ClearMission(new() { Seq = again.Seq, CharId = Wenri }));
        Assert.Equal(before, _account);

        static (string, int) Told(PBMissionClearResponse reply) => (reply.ClosedDecoId, reply.Heart);
    }

    [Fact]
    public async Task A_story_that_is_remembered_well_leaves_a_photo_to_be_fetched_once()
    {
        var (wrong, right) = (Ask(PBMissionType.Story, 1, Wenri), Ask(PBMissionType.Story, 2, Gavri));
        // A story answered without StoryClear is used up but brings no heart, while a remembered
        // one brings 3.
        Assert.Equal(0, Player.ClearMission(new() { Seq = wrong.Seq }).Heart);
        Assert.Equal(3, Player.ClearMission(new() { Seq = right.Seq, StoryClear = true }).Heart);
        Assert.Throws<Refusal>(() => Player.ClearMission(new() { Seq = right.Seq, StoryClear = true }));

        // The photo is claimed under the number of its story, even though that number can no
        // longer be cleared.
        Assert.Equal("photo_first_bread", Player.ClaimPhoto(right.Seq));
        Assert.Throws<Refusal>(() => Player.ClaimPhoto(right.Seq));
        Assert.Equal(["photo_first_bread"], Home.UserPhotos.Select(photo => photo.PhotoId));

        await using var server = new TestServer();
        var game = await server.LogIn();
        Assert.Equal(ErrorCode.OutOfDate, (await game.Try("api/mission/remain?seq=1")).Code);
        Assert.Equal(ErrorCode.OutOfDate, (await game.Try("api/mission/clear", new PBMissionClearRequest { Seq = 1 })).Code);
        Assert.Equal(Wenri, Assert.Single((await game.Ask<PBUserContentResponse>("api/userContent/check")).UserMission).CharId);
    }

    [Fact]
    public void Each_full_level_brings_its_letters_until_the_last_one_leaves_nothing_to_wish_for()
    {
        // With every photo in the album already, the stories below bring hearts and letters but no
        // new photo.
        Home.UserPhotos.Add(Tables.Photos.Select(photo => new PBUserPhoto { PhotoId = photo.photo_id }));
        var row = Tables.HeartLevels[0];
        // One heart is missing and a story brings 3, so 2 are left over: the reply shows level 2
        // with 2 hearts.
        Home.Heart = row.heart_count - 1;
        var reply = Remember(2);
        Assert.Equal((2, 2, true), (reply.HeartLevel, reply.Heart, reply.IsReceivedLetter));
        Assert.Equal((row.level_up_reward_id, row.level_up_reward_count),
            (Assert.Single(reply.ClearReward).ItemId, reply.ClearReward[0].Count));
        // A new account holds one letter already, hence the Skip. The order matters too: the
        // reward of the level comes before that of the level-up.
        Assert.Equal([row.reward_id!, row.level_up_reward_id!], _account.Letters.Skip(1).Select(letter => letter.ItemId));

        var last = Tables.HeartLevels[^1];
        (Home.HeartLevel, Home.Heart) = (last.mission_level, last.heart_count - 1);
        // The number serves as story number and as expected count of letters. The first round
        // fills the last level, drops the surplus hearts and raises the letters from 3 to 5. The
        // second finds the heart full and must add none.
        foreach (var letters in new[] { 5, 5 })
        {
            reply = Remember(letters);
            Assert.Equal((last.mission_level, last.heart_count, 0), (reply.HeartLevel, reply.Heart, reply.ClearReward.Count));
            Assert.Equal(letters, _account.Letters.Count);
        }
        Player.RenewMissions();
        Assert.All(Missions, mission => Assert.Equal(PBMissionType.StoryRemain, mission.MissionType));

        PBMissionClearResponse Remember(int story) =>
            Player.ClearMission(new() { Seq = Ask(PBMissionType.Story, story, Wenri).Seq, StoryClear = true });
    }

    [Theory]
    [InlineData(false, 3)]
    [InlineData(true, 1)]
    public void Visitors_ask_for_something_until_the_album_is_full_and_the_last_heart_brings_its_letters_once(bool wasFullTooEarly, int letters)
    {
        Own("pesko_basic", Gavri, "ozzi_basic", "istel_basic");
        Place("meadow_bench", "square_bench", "meadow_fountain");
        var last = Tables.HeartLevels[^1];
        (Home.HeartLevel, Home.Heart, Home.MaxStageNo) = (last.mission_level, last.heart_count - (wasFullTooEarly ? 0 : 6), 20);
        _account.Contents.UserMissionCleared = wasFullTooEarly;

        // Other stories wait for later stages, and so does the heart.
        for (var minute = 0; minute < 80; minute += 4) PlayOn();
        // Both cases meet here: while photos are missing the heart stays one short of full, so the
        // one that began full has lost a heart.
        Assert.Equal((8, last.heart_count - 1, 1), (Home.UserPhotos.Count, Home.Heart, _account.Letters.Count));
        Home.MaxStageNo = 45;
        FillHeart();
        // Somebody downloads a photo more.
        Home.UserPhotos.RemoveAt(3);
        // The missing photo takes back one heart and the cleared flag, otherwise FillHeart would
        // have nothing to play for. Filling it again must leave the number of letters as it was.
        Assert.Equal(last.heart_count - 1, Player.Home.Heart);
        FillHeart();

        void FillHeart()
        {
            // The range check ends the loop with a failure if the flag is not set within 80
            // minutes of play.
            for (var minute = 0; !_account.Contents.UserMissionCleared; minute += 4, PlayOn()) Assert.InRange(minute, 0, 80);
            // Filling the heart adds two letters to the first one, giving 3. Whoever began with a
            // full heart gets none and stays at 1.
            Assert.Equal((last.mission_level, last.heart_count, letters), (Home.HeartLevel, Home.Heart, _account.Letters.Count));
            // The last photo can be fetched later.
            Assert.InRange(Home.UserPhotos.Count, 0, Tables.Photos.Count - 1);
            PlayOn();
            Assert.Equal((Tables.Photos.Count, 0), (Home.UserPhotos.Count, Missions.Count));
        }

        void PlayOn()
        {
            _time.PassMinutes(4);
            Player.RenewMissions();
            foreach (var mission in Missions.Where(mission => _account.Contents.Offers(mission, _time.GetUtcNow().UtcDateTime)).ToList())
            {
                // Nobody remembers everything.
                if (mission is { MissionType: PBMissionType.Story, Seq: var seq } && seq % 5 == 0) Player.ClearMission(new() { Seq = seq });
                else Do(mission);
            }
        }
    }

    private void Own(params string[] characters) =>
        Home.UserCharacters.Add(characters.Select(id => new PBUserCharacter { CharId = id, Amount = 1 }));

    private void Place(params string[] decos) =>
        Home.UserDecos.Add(decos.Select(id => new PBUserDeco { DecoId = id, DecoStatus = true }));

    private PBUserMission Ask(PBMissionType type, int number, string charId, string toGroup = "")
    {
        // Goes round RenewMissions and takes the next number from the account's own counter. The
        // empty OpenDate is the start of the Unix epoch, so the wish is open at once.
        var mission = new PBUserMission
        {
            MissionType = type,
            MissionNo = number,
            Seq = ++_account.MissionCount,
            CharId = charId,
            ToCharGroupId = toGroup,
            OpenDate = new(),
        };
        Missions.Add(mission);
        return mission;
    }

    /// <summary>Like a player who has the town before the eyes.</summary>
    private void Do(PBUserMission mission)
    {
        // One request carries an answer for each kind of wish: for the group "gavri" it names
        // "gavri_basic", and the first deco still open for this wish, or "" if there is none.
        if (mission.MissionType == PBMissionType.StoryRemain) Player.ClaimPhoto(mission.Seq);
        else Player.ClearMission(new PBMissionClearRequest
        {
            Seq = mission.Seq,
            StoryClear = true,
            CharId = $"{mission.ToCharGroupId}_basic",
            DecoId = Home.UserDecos.FirstOrDefault(deco => new Wishes(Tables, Home).IsOpen(deco.DecoId, mission.MissionNo))?.DecoId ?? "",
        });
    }
}
