namespace Zorpa;

public sealed class MissionCharacterSpeechMasterData : BaseMasterData<MissionCharacterSpeechData, MissionCharacterSpeechToken>
{
    protected override string TablePath => "Character/mission_char_speech";

    /// <summary>A conversation that fits the two; none comes again before all others had their turn. -1 when none fits.</summary>
    public int GetRandomMissionCharacterSpeechNo(int missionNo, string fromGroupId, string toGroupId)
    {
        var fitting = Datas.Where(line => line.MissionNo == missionNo)
            .GroupBy(line => line.No)
            .Where(speech => MaySay(speech, MissionSpeechTargetType.FROM, fromGroupId) && MaySay(speech, MissionSpeechTargetType.TO, toGroupId))
            .Select(speech => speech.Key)
            .ToList();
        if (fitting.Count == 0) return -1;

        var fresh = fitting.FindAll(no => !CharacterManager.ExistUsedCharacterSpeechNo(no));
        if (fresh.Count == 0)
        {
            CharacterManager.RemoveUsedCharacterSpeechNo(fitting);
            fresh = fitting;
        }
        var chosen = fresh.GetRandomItem();
        CharacterManager.AddUsedCharacterSpeechNo(chosen);
        return chosen;
    }

    /// <summary>The first line of a side tells who must not say it.</summary>
    private static bool MaySay(IEnumerable<MissionCharacterSpeechData> speech, MissionSpeechTargetType side, string groupId) =>
        speech.FirstOrDefault(line => line.Target == side) is { } first
        && (first.ExceptCharGroupId == "" || first.ExceptCharGroupId != groupId);
}
