/*
 * Gives a scene its resource, title and description keys for a range of stages.
 */
namespace Zorpa;

public sealed class LoadingToken : BaseToken
{
    public int scene_no;
    public int stage_no_min;
    public int stage_no_max;
    public string? resource_id;
    public string? title_key;
    public string? desc_key;
}
