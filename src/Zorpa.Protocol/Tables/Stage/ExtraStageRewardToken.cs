/*
 * Ties a gauge to a counted item; enable is a number here, so true is refused.
 */
namespace Zorpa;

public sealed class ExtraStageRewardToken : BaseToken
{
    public int no;
    public int gauge;
    public string? item_id;
    public int count;
    public int enable;
}
