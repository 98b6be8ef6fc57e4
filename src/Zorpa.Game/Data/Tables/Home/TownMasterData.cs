/*
 * Supplies the path of the towns, the top level above zones and spots.
 */
namespace Zorpa;

public sealed class TownMasterData : BaseMasterData<TownData, TownToken>
{
    protected override string TablePath => "Home/home_town";
}
