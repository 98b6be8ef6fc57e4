/*
 * Describes a photo set by name, resource, reward and lowest stage number.
 */
namespace Zorpa;

public sealed class PhotoSetToken : BaseToken
{
    public int set_no;
    public int stage_no_min;
    public string? name_key;
    public string? resource_id;
    public string? reward_id;
    public int reward_count;
}
