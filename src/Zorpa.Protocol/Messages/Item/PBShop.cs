using PB.Enum;
using Zorpa;

namespace PB.Item;

public sealed partial class PBShop : Message
{
    /// <summary>The text of the product's tag; empty for one without a tag.</summary>
    public string TagKey() => PurchaseType switch
    {
        PBPurchaseType.Once => "#ui_shop_tag_once",
        PBPurchaseType.Limited => "#ui_shop_tag_limit",
        _ => "",
    };
}
