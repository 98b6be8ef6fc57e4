/*
 * Pairs an item id with a web address, filled by Parse; the key is the item's own id.
 */
namespace Zorpa;

/// <summary>Where a stamp is handed over.</summary>
public sealed class ItemLinkData : BaseData<ItemLinkToken>
{
    public string Id { get; private set; } = "";
    public string URL { get; private set; } = "";

    protected override string Key => Id;

    public override void Parse(ItemLinkToken token)
    {
        Id = token.item_id ?? "";
        // An empty URL means that the table gave none.
        URL = token.url ?? "";
    }
}
