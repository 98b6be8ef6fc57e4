/*
 * Supplies the path of the decorations; MasterData.GetDecos searches them by spot.
 */
namespace Zorpa;

public sealed class DecoMasterData : BaseMasterData<DecoData, DecoToken>
{
    protected override string TablePath => "Home/home_deco";
}
