/*
 * Gives a character's entry in the gacha a whole-number prob.
 */
namespace Zorpa;

public sealed class GachaToken : BaseToken
{
    public int gacha_no;
    public string? ch_id;
    public int prob;
}
