namespace Zorpa;

public static partial class MasterData
{
    /// <summary>Its conversations fit any two characters.</summary>
    private const int GenericMission = 1;

    public static MissionDecoData? GetMissionDeco(int no) => Tables.MissionDeco.GetData(no);

    public static IReadOnlyList<MissionDecoData> GetAllMissionDeco() => Tables.MissionDeco.GetAllData();

    /// <summary>The number of a line for this mission, or -1.</summary>
    public static int GetRandomMissionDecoTouch(int missionNo) =>
        AnyOf(Tables.MissionDecoTouch.FindAll(line => line.MissionNo == missionNo))?.No ?? -1;

    public static MissionDecoTouchData? GetMissionDecoTouch(int no) => Tables.MissionDecoTouch.GetData(no);

    public static MissionDecoResultData? GetRandomMissionDecoResult(string decoId) =>
        AnyOf(Tables.MissionDecoResult.FindAll(line => line.DecoId == decoId));

    public static MissionCharacterData? GetMissionCharacter(int no) => Tables.MissionCharacter.GetData(no);

    public static IReadOnlyList<MissionCharacterData> GetAllMissionCharacters() => Tables.MissionCharacter.GetAllData();

    /// <summary>The number of a conversation that the two haven't had lately, or -1.</summary>
    public static int GetRandomMissionCharacterSpeechNo(int missionNo, string fromGroupId, string toGroupId)
    {
        var speech = Tables.MissionCharacterSpeech.GetRandomMissionCharacterSpeechNo(missionNo, fromGroupId, toGroupId);
        return speech >= 0
            ? speech
            : Tables.MissionCharacterSpeech.GetRandomMissionCharacterSpeechNo(GenericMission, fromGroupId, toGroupId);
    }

    /// <summary>All lines of a conversation.</summary>
    public static IReadOnlyList<MissionCharacterSpeechData> GetMissionCharacterSpeech(int no) =>
        Tables.MissionCharacterSpeech.GetDataGroup(no);

    public static MissionStoryData? GetMissionStory(int no) => Tables.MissionStory.GetData(no);

    public static IReadOnlyList<MissionStoryData> GetAllMissionStory() => Tables.MissionStory.GetAllData();

    /// <summary>All questions and answers of a story.</summary>
    public static IReadOnlyList<MissionStorySpeechData> GetMissionStorySpeech(int no) => Tables.MissionStorySpeech.GetDataGroup(no);

    /// <summary>Levels beyond the last one are like the last one.</summary>
    public static MissionLevelData? GetMissionLevel(int level) => Tables.MissionLevel.GetMissionLevel(level);

    private static T? AnyOf<T>(IReadOnlyList<T> rows) where T : class => rows.Count == 0 ? null : rows.GetRandomItem();
}
