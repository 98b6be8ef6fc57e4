/*
 * Holds one item of a package and its count; a package is the group of rows with the same
 * PackageId.
 */
namespace Zorpa;

public sealed class PackageData : BaseData<PackageToken>
{
    /// <summary>Shared by all rows of one package.</summary>
    public string PackageId { get; private set; } = "";
    public string ItemId { get; private set; } = "";
    public int Count { get; private set; }

    protected override string Key => PackageId;
    /// <summary>
    /// Package "a" with items "x" and "y" has two rows with the key "a", but "a_x" and "a_y" here
    /// tell them apart.
    /// </summary>
    protected override string ValidKey => $"{PackageId}_{ItemId}";

    public override void Parse(PackageToken token)
    {
        PackageId = token.package_Id ?? "";
        ItemId = token.item_id ?? "";
        Count = token.count;
    }

    public override void Validate() => CheckItem(ItemId);
}
