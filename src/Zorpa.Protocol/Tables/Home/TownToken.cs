/*
 * Ties a town to a lowest stage number, 0 when missing.
 */
namespace Zorpa;

public sealed class TownToken : BaseToken
{
    public string? town_id;
    public int stage_no_min;
}
