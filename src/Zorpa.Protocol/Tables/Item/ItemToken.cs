/*
 * Describes an item by type, subtype, resource, name and description, all of them text.
 */
namespace Zorpa;

public sealed class ItemToken : BaseToken
{
    public string? item_id;
    public string? item_type;
    public string? item_subtype;
    public string? resource_id;
    public string? name;
    public string? desc;
}
