namespace Zorpa;

public static partial class MasterData
{
    public static CharacterData? GetCharacter(string id) => Tables.Character.GetData(id);

    public static bool ExistCharacter(string id) => Tables.Character.ExistsData(id);

    /// <summary>Those that everybody sees, and those that the player has.</summary>
    public static IReadOnlyList<CharacterData> GetAllCharacters() =>
        Tables.Character.FindAll(character => character.Enabled || CharacterManager.HasCharacter(character.Id));

    /// <summary>One character of each group.</summary>
    public static IReadOnlyList<CharacterData> GetAllCharacterGroups() =>
        [.. GetAllCharacters().DistinctBy(character => character.GroupId)];

    /// <summary>Whether a visitor has this colour.</summary>
    public static bool ExistCharacterGroup(string groupId) =>
        Tables.Character.GetAllData().Any(character => character.GroupId == groupId);

    /// <summary>1 for a character that nobody knows.</summary>
    public static int GetMaxLevel(string characterId) => GetCharacter(characterId)?.MaxLevel ?? 1;

    public static bool ExistLevel(int level) => Tables.CharacterLevel.ExistsData(level);

    /// <param name="count">All copies that were ever collected.</param>
    public static int GetLevelFromCount(string characterId, int count) => Tables.CharacterLevel.GetLevel(characterId, count);

    /// <summary>How many of all collected copies count for the present level.</summary>
    public static int GetCurrentCount(string characterId, int count) => Tables.CharacterLevel.GetCurrentCount(characterId, count);

    public static float GetCurrentCount(string characterId, float count) => Tables.CharacterLevel.GetCurrentCount(characterId, count);

    /// <summary>How many copies the step to the next level takes.</summary>
    public static int GetCurrentRequireCount(string characterId, float count) =>
        Tables.CharacterLevel.GetCurrentRequireCount(characterId, count);

    public static CharacterActionData? GetCharacterAction(int no) => Tables.CharacterAction.GetData(no);

    public static IReadOnlyList<CharacterActionData> GetCharacterActions(int no) => Tables.CharacterAction.GetDataGroup(no);

    public static IReadOnlyList<CharacterActionData> GetCharacterActionsFromTypeAndCharId(CharacterActionType type, string characterId) =>
        Tables.CharacterAction.FindAll(action => action.ActionType == type && action.CharacterId == characterId);

    /// <summary>What a draw gives when a character of this grade can't grow any more.</summary>
    public static string GetGachaRewardId(int grade) => Tables.GachaMaxItem.GetData(grade)?.RewardId ?? "";

    public static int GetGachaRewardCount(int grade) => Tables.GachaMaxItem.GetData(grade)?.RewardCount ?? 0;

    /// <summary>Without the highest grade, which isn't described to players.</summary>
    public static IReadOnlyList<GachaMaxItemData> GetGachaMaxItems() =>
        Tables.GachaMaxItem.FindAll(item => item.Grade != (int)CharacterGrade.SS_PLUS);
}
