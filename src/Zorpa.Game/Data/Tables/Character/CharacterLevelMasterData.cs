namespace Zorpa;

/// <summary>Levels follow from how many copies of a character were collected. The rows ascend.</summary>
public sealed class CharacterLevelMasterData : BaseMasterData<CharacterLevelData, CharacterLevelToken>
{
    protected override string TablePath => "Character/char_level";

    public int GetLevel(string characterId, int count)
    {
        var reached = Datas.TakeWhile(row => row.Count <= count).LastOrDefault()?.Level ?? 1;
        return Math.Min(reached, MasterData.GetMaxLevel(characterId));
    }

    public int GetCurrentCount(string characterId, int count) => count - CountOf(GetLevel(characterId, count));

    public float GetCurrentCount(string characterId, float count) => count - CountOf(GetLevel(characterId, (int)MathF.Floor(count)));

    /// <summary>At the highest level this is all it took to get there.</summary>
    public int GetCurrentRequireCount(string characterId, float count)
    {
        var top = MasterData.GetMaxLevel(characterId);
        var level = GetLevel(characterId, (int)MathF.Ceiling(count));
        return level == top ? CountOf(top) : CountOf(level + 1) - CountOf(level);
    }

    private int CountOf(int level) => GetData(level)?.Count ?? 0;
}
