/*
 * Ties a mission decoration's number to a type of spot.
 */
namespace Zorpa;

public sealed class MissionDecoToken : BaseToken
{
    public int mission_deco_no;
    public string? spot_type;
}
