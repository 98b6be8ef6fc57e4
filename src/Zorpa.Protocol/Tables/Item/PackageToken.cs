/*
 * Puts a counted item into a package; package_Id needs its capital.
 */
namespace Zorpa;

public sealed class PackageToken : BaseToken
{
    public string? package_Id;
    public string? item_id;
    public int count;
}
