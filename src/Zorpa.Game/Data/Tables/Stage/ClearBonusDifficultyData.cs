/*
 * Holds the coins and stars that a cleared stage gives by stage type and difficulty.
 */
namespace Zorpa;

public sealed class ClearBonusDifficultyData : BaseData<ClearBonusDifficultyToken>
{
    /// <summary>"main" or "extra".</summary>
    public string StageType { get; private set; } = "";
    public int Difficulty { get; private set; }
    public int CoinCount { get; private set; }
    public int StarCount { get; private set; }

    /// <summary>
    /// Main and extra rows of difficulty 3 both have the key "3", so GetClearBonusCoinOfDifficulty
    /// compares the stage type too.
    /// </summary>
    protected override string Key => Difficulty.ToString();
    protected override bool IsValidCheck => false;

    public override void Parse(ClearBonusDifficultyToken token)
    {
        StageType = token.stage_type ?? "";
        Difficulty = token.difficulty;
        CoinCount = token.coin;
        StarCount = token.star;
    }
}
