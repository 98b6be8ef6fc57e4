namespace Zorpa;

/// <summary>A product, named by its billing id.</summary>
public sealed class ShopData : BaseData<ShopToken>
{
    public string Id { get; private set; } = "";
    public ShopItemType ShopItem { get; private set; }
    public string ItemId { get; private set; } = "";
    public int Count { get; private set; }
    /// <summary>Comes on top of <see cref="Count"/>.</summary>
    public int BonusCount { get; private set; }
    public SellType SellType { get; private set; }
    public int SellPrice { get; private set; }
    public int SellRate { get; private set; }
    public string ProductAOS { get; private set; } = "";
    public string ProductIOS { get; private set; } = "";

    /// <summary>In the store of this platform.</summary>
    public string ProductId => ProductAOS;

    /// <summary>What it costs in a store, by <see cref="MarketData"/>.</summary>
    public int Tier { get; private set; }

    protected override string Key => Id;

    public override void Parse(ShopToken token)
    {
        Id = token.billing_id ?? "";
        ShopItem = ToEnum<ShopItemType>(token.type, ignoreCase: true);
        ItemId = token.item_id ?? "";
        Count = token.count;
        BonusCount = token.bonus_count;
        SellType = ToEnum<SellType>(token.sell_type, ignoreCase: true);
        SellPrice = token.sell_price;
        SellRate = token.sell_rate;
        ProductAOS = token.product_aos ?? "";
        ProductIOS = token.product_ios ?? "";
        Tier = token.tier;
    }
}
