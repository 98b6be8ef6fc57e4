/*
 * Places a spot in a zone; stage_no is text, while stage_no_min must be a number.
 */
namespace Zorpa;

public sealed class SpotToken : BaseToken
{
    public string? spot_id;
    public int stage_no_min;
    public string? zone_id;
    public string? spot_type;
    public string? stage_type;
    public int order;
    public string? stage_no;
}
