namespace Zorpa;

/// <summary>The player's characters, and what they have said lately.</summary>
public static partial class CharacterManager
{
    /// <summary>Those whom the player has or had, as the player's own list.</summary>
    public static List<Character> Characters => AppDirector.Player?.CharactersInInventory ?? [];

    public static List<Character> AllHaveCharacters => Characters.FindAll(character => character.IsHave);

    /// <summary>The one whom the player takes into stages.</summary>
    public static string InGameCharacterId => AppDirector.Player?.InGameCharacterId ?? "";

    private static List<int> UsedCharacterSpeechNo => Host.Current.Service<SpeechMemory>().Numbers;

    /// <summary>Letter case counts.</summary>
    public static bool HasCharacter(string id) => GetCharacter(id) is not null;

    public static Character? GetCharacter(string id) => Characters.Find(character => character.Equal(id));

    /// <summary>One visitor in everything that the player has for it to wear.</summary>
    public static List<Character> GetCostumes(string groupId) =>
        AllHaveCharacters.FindAll(character => MasterData.GetCharacter(character.Id)?.GroupId == groupId);

    /// <summary>More copies of a character, or the first ones, which make it new.</summary>
    public static void AddCharacter(string id, int amount)
    {
        if (GetCharacter(id) is { } known) known.AddAmount(amount);
        else Characters.Add(new Character(id, amount));
    }

    public static int GetNewCharacterCount() => Characters.Count(character => character.IsNew);

    /// <summary>The player has looked at it.</summary>
    public static void RemoveNewMarkOf(string id) => GetCharacter(id)?.IsNew = false;

    public static bool ExistUsedCharacterSpeechNo(int no) => UsedCharacterSpeechNo.Contains(no);

    public static void AddUsedCharacterSpeechNo(int no)
    {
        if (!ExistUsedCharacterSpeechNo(no)) UsedCharacterSpeechNo.Add(no);
    }

    public static void RemoveUsedCharacterSpeechNo(IEnumerable<int> numbers)
    {
        foreach (var no in numbers) UsedCharacterSpeechNo.Remove(no);
    }

    private sealed class SpeechMemory
    {
        public List<int> Numbers { get; } = [];
    }
}
