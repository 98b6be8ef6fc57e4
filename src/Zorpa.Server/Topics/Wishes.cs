using PB.Enum;
using PB.Home;
using PB.Mission;

namespace Zorpa.Backend;

/// <summary>
/// What visitors may ask of this player: only what can be done right now, because a visitor asks for nothing else until then.
/// </summary>
internal sealed class Wishes(Tables tables, PBHomeResponse home)
{
    /// <summary>A character mission whose conversations fit any two.</summary>
    private const int AnyPair = 1;

    /// <param name="others">What is asked for already.</param>
    public IEnumerable<PBUserMission> Of(string charId, IReadOnlyCollection<PBUserMission> others) =>
        [.. Places(others), .. Company(charId), .. Stories(others, home.MaxStageNo)];

    public bool CanBeDone(PBUserMission mission, IReadOnlyCollection<PBUserMission> others) => Of(mission.CharId, others).Any(
        wish => (wish.MissionType, wish.MissionNo, wish.ToCharGroupId) == (mission.MissionType, mission.MissionNo, mission.ToCharGroupId));

    /// <summary>A decoration where that mission can be done.</summary>
    public bool IsOpen(string decoId, int missionNo) =>
        home.UserDecos.Any(deco => deco.DecoId == decoId && deco is { DecoStatus: true, MissionClosed: false })
        && tables.Decos.FirstOrDefault(deco => deco.deco_id == decoId) is { spot_id: var spotId }
        && tables.Spots.FirstOrDefault(spot => spot.spot_id == spotId) is { spot_type: var type }
        && tables.DecoMissions.Any(mission => mission.mission_deco_no == missionNo && mission.spot_type == type);

    /// <summary>Those whose photo the player lacks, each told by one visitor.</summary>
    /// <param name="others">What is asked for already.</param>
    /// <param name="stageNo">Albums open up to this stage.</param>
    public IEnumerable<PBUserMission> Stories(IReadOnlyCollection<PBUserMission> others, int stageNo) =>
        from row in tables.StoryMissions
        let photo = tables.Photos.FirstOrDefault(photo => photo.photo_id == row.photo_id)
        where photo is not null
            && tables.PhotoSets.Any(set => set.set_no == photo.set_no && set.stage_no_min <= stageNo)
            && home.UserPhotos.All(owned => owned.PhotoId != photo.photo_id)
            && !others.Any(other => other.MissionType is PBMissionType.Story or PBMissionType.StoryRemain
                && other.MissionNo == row.mission_story_no)
        select new PBUserMission { MissionType = PBMissionType.Story, MissionNo = row.mission_story_no };

    /// <summary>Those whom a visitor could get to know, in the groups to which they belong.</summary>
    public IEnumerable<CharacterToken> Strangers(string charId) =>
        Character(charId) is not { } from
            ? []
            : home.UserCharacters.Select(owned => Character(owned.CharId)).OfType<CharacterToken>()
                .Where(to => to.char_group_id != from.char_group_id
                    && !home.UserMissionChar.Any(pair => (pair.FromCharNo, pair.ToCharNo) == (from.char_no, to.char_no)));

    public CharacterToken? Character(string charId) => tables.Characters.FirstOrDefault(row => row.char_id == charId);

    /// <summary>Each decoration serves one visitor.</summary>
    private IEnumerable<PBUserMission> Places(IReadOnlyCollection<PBUserMission> others) =>
        from row in tables.DecoMissions
        let no = row.mission_deco_no
        where home.UserDecos.Count(deco => IsOpen(deco.DecoId, no))
            > others.Count(other => other.MissionType == PBMissionType.Deco && other.MissionNo == no)
        select new PBUserMission { MissionType = PBMissionType.Deco, MissionNo = no };

    private IEnumerable<PBUserMission> Company(string charId) =>
        from groupId in Strangers(charId).Select(stranger => stranger.char_group_id).Distinct()
        let row = tables.CharacterMissions.FirstOrDefault(
            row => (row.from_char_group_id, row.to_char_group_id) == (Character(charId)!.char_group_id, groupId))
        select new PBUserMission
        {
            MissionType = PBMissionType.Character,
            MissionNo = row?.mission_char_no ?? AnyPair,
            ToCharGroupId = groupId,
        };
}
