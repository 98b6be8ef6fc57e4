namespace Zorpa;

/// <summary>The player's characters, and what they have said lately.</summary>
[Later("the player's characters, their bodies and the draw")]
public static class CharacterManager
{
    private static List<int> UsedCharacterSpeechNo => Host.Current.Service<SpeechMemory>().Numbers;

    public static bool HasCharacter(string id) => GetCharacter(id) is not null;

    public static Character? GetCharacter(string id) => null;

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
