/*
 * Supplies the path of the zones, which belong to towns and contain spots.
 */
namespace Zorpa;

public sealed class ZoneMasterData : BaseMasterData<ZoneData, ZoneToken>
{
    protected override string TablePath => "Home/home_zone";
}
