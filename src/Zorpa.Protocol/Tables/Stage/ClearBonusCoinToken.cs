/*
 * Ties a type of bubble to a number of coins.
 */
namespace Zorpa;

public sealed class ClearBonusCoinToken : BaseToken
{
    public string? bubble_type;
    public int coin;
}
