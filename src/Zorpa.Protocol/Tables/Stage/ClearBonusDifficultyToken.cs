/*
 * Sets coins and stars by stage type and difficulty.
 */
namespace Zorpa;

public sealed class ClearBonusDifficultyToken : BaseToken
{
    public string? stage_type;
    public int difficulty;
    public int coin;
    public int star;
}
