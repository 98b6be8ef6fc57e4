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

    /// <summary>Null when it can't be shown. Give it back with <see cref="CollectCharacter"/>.</summary>
    [Later("their pools")]
    public static CharacterBody? InstantiateCharacter(string id)
    {
        if (QuentaResources.Character<CharacterBody>(id) is not { } body) return null;
        body.CharacterId = id;
        return body;
    }

    /// <summary>The one whom the player takes into stages.</summary>
    public static CharacterBody? InstantiateIngameCharacter() => InstantiateCharacter(AppDirector.Player?.InGameCharacterId ?? "");

    public static void CollectCharacter(CharacterBody body) => body.Object.Destroy();

    /// <summary>Bodies go with their scene.</summary>
    public static void ClearPool() { }

    /// <summary>The colours of a stage, those of its goals first.</summary>
    [Later("their order")]
    public static List<string> GetBubbleBallIds() => [.. BubbleTypeHelper.NormalBubbleIds.Select(name => name.ToFirstUpper())];

    private sealed class SpeechMemory
    {
        public List<int> Numbers { get; } = [];
    }
}
