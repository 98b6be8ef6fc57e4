namespace Zorpa;

/// <summary>The player's characters, and what they have said lately.</summary>
[Later("their bodies, the draw and the order of colours")]
public static class CharacterManager
{
    private static List<int> UsedCharacterSpeechNo => Host.Current.Service<SpeechMemory>().Numbers;

    /// <summary>Letter case counts.</summary>
    public static bool HasCharacter(string id) => GetCharacter(id) is not null;

    public static Character? GetCharacter(string id) =>
        AppDirector.Player?.CharactersInInventory.Find(character => character.Equal(id));

    /// <summary>More copies of a character, or the first ones, which make it new.</summary>
    public static void AddCharacter(string id, int amount)
    {
        if (GetCharacter(id) is { } known) known.AddAmount(amount);
        else AppDirector.Player?.CharactersInInventory.Add(new Character(id, amount));
    }

    public static bool ExistUsedCharacterSpeechNo(int no) => UsedCharacterSpeechNo.Contains(no);

    public static void AddUsedCharacterSpeechNo(int no)
    {
        if (!ExistUsedCharacterSpeechNo(no)) UsedCharacterSpeechNo.Add(no);
    }

    public static void RemoveUsedCharacterSpeechNo(IEnumerable<int> numbers)
    {
        foreach (var no in numbers) UsedCharacterSpeechNo.Remove(no);
    }

    /// <summary>The colours of a stage, those of its goals first.</summary>
    [Later("their order")]
    public static List<string> GetBubbleBallIds() => [.. BubbleTypeHelper.NormalBubbleIds.Select(name => name.ToFirstUpper())];

    private sealed class SpeechMemory
    {
        public List<int> Numbers { get; } = [];
    }
}
