namespace Zorpa;

/// <summary>Paying, and taking over the server's balances afterwards.</summary>
public sealed partial class Player
{
    private const string PurchaseSequenceKey = "PurchaseSequence";

    /// <summary>Something was paid for, and the wallet holds what is left.</summary>
    public event Action? GoodsBought;

    /// <summary>How many purchases this device has seen.</summary>
    public static int GetPurchaseSequence() => Host.Current.Preferences.Number(PurchaseSequenceKey);

    public static void AddPurchaseSequence() => Host.Current.Preferences.Set(PurchaseSequenceKey, GetPurchaseSequence() + 1);

    /// <summary>Stores take cash themselves.</summary>
    public void UseGoods(SellType sellType, int count)
    {
        switch (sellType)
        {
            case SellType.coin: Wallet.UseCoin(count); break;
            case SellType.ruby: Wallet.UseRuby(count); break;
            case SellType.star: Wallet.UseStar(count); break;
            case SellType.cash: break;
            default: throw new ArgumentOutOfRangeException(nameof(sellType), sellType, "Nothing is sold for this.");
        }
    }

    /// <summary>Something that was paid for isn't sold after all.</summary>
    public void ReturnGoods(SellType sellType, int count)
    {
        switch (sellType)
        {
            case SellType.coin: Wallet.AddCoin(count); break;
            case SellType.ruby: Wallet.AddRuby(count); break;
            case SellType.star: Wallet.AddStar(count); break;
        }
    }

    public long GetGoodCount(string itemId) =>
        itemId == MasterData.ItemTypeToId(ItemType.RUBY) ? Wallet.Rubies
        : itemId == MasterData.ItemTypeToId(ItemType.COIN) ? Wallet.Coins
        : itemId == MasterData.ItemTypeToId(ItemType.STAR) ? Wallet.Stars
        : Inventory.GetItem(itemId);

    public bool CheckCanBuyGoods(ShopData product) => CheckCanBuyGoods(product.SellType, product.SellPrice);

    public bool CheckCanBuyGoods(SellType sellType, int price) => sellType switch
    {
        SellType.coin => Wallet.Coins >= price,
        SellType.ruby => Wallet.Rubies >= price,
        SellType.star => Wallet.Stars >= price,
        _ => true,
    };

    /// <summary>
    /// Every reply of the server leads here by itself. Only a purchase is told, to be seen at once: what else is won or spent
    /// still flies to its counter, or leaves with the scene.
    /// </summary>
    public void RenewGoods(Balances balances)
    {
        if (balances.Coins is { } coins) Wallet.SetCoin(coins.Free, coins.Paid);
        if (balances.Rubies is { } rubies) Wallet.SetRuby(rubies.Free, rubies.Paid);
        if (balances.Churros is { } churros) Wallet.SetChurros(churros.Count, churros.RegenerationStart);
        if (balances.Stars is { } stars) Wallet.SetStar(stars);
        if (balances.Hearts is { } hearts) Wallet.SetHeart(hearts.Points, hearts.Level);
        if (!balances.IsPurchase) return;
        AddPurchaseSequence();
        TimeManager.SetTimer("Heart", Wallet.CheckDeltaTime);
        GoodsBought?.Invoke();
    }
}
