/*
 * Places a zone in a town, with a lowest stage number.
 */
namespace Zorpa;

public sealed class ZoneToken : BaseToken
{
    public string? zone_id;
    public int stage_no_min;
    public string? town_id;
}
