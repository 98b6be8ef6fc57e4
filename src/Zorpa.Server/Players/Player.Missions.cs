using Google.Protobuf.Collections;
using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Mission;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>However long the player was away, no more than so many visitors wait with a wish.</summary>
    private const int MostMissions = 3;

    private const long TimeBetweenMissions = 4 * 60_000L;

    private RepeatedField<PBUserMission> Missions => Account.Contents.UserMission;

    private Wishes Wishes => new(_tables, Home);

    /// <summary>
    /// Takes back what can't be done any more, and lets those ask who have no wish: one visitor every few minutes. Wishes are
    /// known ahead of their time, so that they turn up while the player is at home, too.
    /// </summary>
    public void RenewMissions()
    {
        var latest = Now + MostMissions * TimeBetweenMissions;
        var old = Missions.ToList();
        Missions.Clear();
        foreach (var mission in old)
            // Beyond the latest is only what was planned before a clock was set back.
            if (mission.MissionType == PBMissionType.StoryRemain
                || !Account.Contents.UserMissionCleared && mission.OpenDate.ToDateTimeOffset().ToUnixTimeMilliseconds() <= latest
                    && Wishes.CanBeDone(mission, Missions))
                Missions.Add(mission);

        if (Account.NextMission == 0) Account.NextMission = Now + TimeBetweenMissions;
        Account.NextMission = Math.Clamp(Account.NextMission, Now, latest);
        while (!Account.Contents.UserMissionCleared && Missions.Count < MostMissions && ChooseMission() is { } next)
        {
            next.OpenDate = Timestamp.FromDateTimeOffset(DateTimeOffset.FromUnixTimeMilliseconds(Account.NextMission));
            Missions.Add(next);
            Account.NextMission += TimeBetweenMissions;
        }
    }

    public PBMissionClearResponse ClearMission(PBMissionClearRequest clear)
    {
        var mission = Missions.FirstOrDefault(mission => mission.Seq == clear.Seq && mission.MissionType != PBMissionType.StoryRemain)
            ?? throw new Refusal(ErrorCode.OutOfDate, $"Nobody asks for mission {clear.Seq}.");
        var (reply, letters) = (new PBMissionClearResponse(), Account.LetterCount);
        var hearts = mission.MissionType switch
        {
            PBMissionType.Deco => Visit(mission, clear.DecoId, reply),
            PBMissionType.Character => Meet(mission, clear.CharId),
            _ => Remember(mission, clear.StoryClear),
        };
        reply.ClearReward.Add(AddHearts(hearts));
        (reply.Heart, reply.HeartLevel, reply.IsReceivedLetter) = (Home.Heart, Home.HeartLevel, Account.LetterCount > letters);
        return reply;
    }

    /// <summary>Hands over the photo of a story, and tells which it is.</summary>
    public string ClaimPhoto(int seq)
    {
        var mission = Missions.FirstOrDefault(mission => mission.Seq == seq && mission.MissionType == PBMissionType.StoryRemain)
            ?? throw new Refusal(ErrorCode.OutOfDate, $"No photo waits for mission {seq}.");
        var photo = PhotoOf(mission);
        Give(photo.photo_id!, 1);
        Missions.Remove(mission);
        return photo.photo_id!;
    }

    /// <summary>A newcomer wants to get to know somebody right now. Null when it can't, or when others do already.</summary>
    private PBUserMission? AskForCompany(string newcomer)
    {
        var isAsked = Missions.Any(mission => mission.CharId == newcomer || mission.MissionType == PBMissionType.Character);
        if (isAsked || Account.Contents.UserMissionCleared) return null;
        if (Wishes.Of(newcomer, Missions).FirstOrDefault(wish => wish.MissionType == PBMissionType.Character) is not { } mission) return null;
        (mission.CharId, mission.Seq, mission.OpenDate) = (newcomer, ++Account.MissionCount, TimeStamp);
        Missions.Add(mission);
        return mission;
    }

    /// <summary>Kinds take turns, and each visitor has one wish at a time.</summary>
    private PBUserMission? ChooseMission()
    {
        var kinds = Home.UserCharacters.Select(character => character.CharId)
            .Where(id => Missions.All(mission => mission.CharId != id))
            .SelectMany(id => Wishes.Of(id, Missions).Select(wish =>
            {
                wish.CharId = id;
                return wish;
            }))
            .GroupBy(wish => wish.MissionType).Select(kind => kind.ToList()).ToList();
        if (kinds is []) return null;
        var number = ++Account.MissionCount;
        var stories = WaitsForStories ? kinds.Find(kind => kind[0].MissionType == PBMissionType.Story) : null;
        var wishes = stories ?? kinds[number % kinds.Count];
        var chosen = wishes[number * 7 % wishes.Count];
        chosen.Seq = number;
        return chosen;
    }

    /// <summary>What a decoration gave, it gives once.</summary>
    private int Visit(PBUserMission mission, string decoId, PBMissionClearResponse reply)
    {
        if (!Wishes.IsOpen(decoId, mission.MissionNo))
            throw new Refusal(ErrorCode.OutOfDate, $"{decoId} is no open place for mission {mission.Seq}.");
        Deco(decoId)!.MissionClosed = true;
        reply.ClosedDecoId = decoId;
        Missions.Remove(mission);
        return _tables.Decos.First(deco => deco.deco_id == decoId).mission_heart;
    }

    private int Meet(PBUserMission mission, string charId)
    {
        var partner = Wishes.Strangers(mission.CharId)
            .FirstOrDefault(stranger => (stranger.char_id, stranger.char_group_id) == (charId, mission.ToCharGroupId))
            ?? throw new Refusal(ErrorCode.OutOfDate, $"{charId} is nobody whom mission {mission.Seq} asks for.");
        Home.UserMissionChar.Add(new PBUserMissionChar
        {
            FromCharNo = Wishes.Character(mission.CharId)!.char_no,
            ToCharNo = partner.char_no,
        });
        Missions.Remove(mission);
        return partner.mission_heart;
    }

    /// <summary>Who remembers well may fetch the photo. A story that was remembered wrongly is told again some day.</summary>
    private int Remember(PBUserMission mission, bool isRight)
    {
        if (!isRight)
        {
            Missions.Remove(mission);
            return 0;
        }
        (mission.MissionType, mission.OpenDate) = (PBMissionType.StoryRemain, new Timestamp());
        return PhotoOf(mission).mission_heart;
    }

    private PhotoListToken PhotoOf(PBUserMission mission)
    {
        var id = _tables.StoryMissions.FirstOrDefault(story => story.mission_story_no == mission.MissionNo)?.photo_id;
        return _tables.Photos.FirstOrDefault(photo => photo.photo_id == id) ?? throw new InvalidOperationException(
            $"Story {mission.MissionNo} has no photo any more. Put it back into the tables mission_story and photo_list.");
    }
}
