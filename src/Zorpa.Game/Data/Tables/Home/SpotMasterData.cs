/*
 * Supplies the path of the spots, which name their zone and spot type by id.
 */
namespace Zorpa;

public sealed class SpotMasterData : BaseMasterData<SpotData, SpotToken>
{
    protected override string TablePath => "Home/home_spot";
}
