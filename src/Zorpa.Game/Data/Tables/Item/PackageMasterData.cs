/*
 * Supplies the path of the package contents, which MasterData.GetPackgeItems reads as a group.
 */
namespace Zorpa;

public sealed class PackageMasterData : BaseMasterData<PackageData, PackageToken>
{
    protected override string TablePath => "Item/package_item";
}
