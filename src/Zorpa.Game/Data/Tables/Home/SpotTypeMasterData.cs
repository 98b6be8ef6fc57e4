/*
 * Supplies the path of the spot types against which SpotData checks its SpotType.
 */
namespace Zorpa;

public sealed class SpotTypeMasterData : BaseMasterData<SpotTypeData, SpotTypeToken>
{
    protected override string TablePath => "Home/home_spot_type";
}
