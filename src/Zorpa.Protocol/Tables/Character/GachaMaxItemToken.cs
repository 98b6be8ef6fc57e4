/*
 * Ties a grade to a reward and how many of it.
 */
namespace Zorpa;

public sealed class GachaMaxItemToken : BaseToken
{
    public int grade;
    public string? reward_id;
    public int reward_count;
}
