using PB.Item;

namespace Zorpa;

/// <summary>Paying, and taking over the server's balances afterwards.</summary>
public sealed partial class Player
{
    private const string PurchaseSequenceKey = "PurchaseSequence";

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

    public void RenewGoods(PBPurchaseResponse reply)
    {
        AddPurchaseSequence();
        Wallet.SetChurros(reply.Churros, reply.ChurrosRegenStart);
        Wallet.SetStar(reply.Star);
        SetBalance(reply.FreeCoin, reply.PaidCoin, reply.FreeRuby, reply.PaidRuby);
        RestartHeartTimer();
        UpdateTopBar();
    }

    /// <summary>Decorations cost no churros, so those stay as they are.</summary>
    public void RenewGoods(PBBuyDecoResponse reply)
    {
        AddPurchaseSequence();
        Wallet.SetStar(reply.Star);
        RestartHeartTimer();
        RenewGoods(reply.FreeCoin, reply.PaidCoin, reply.FreeRuby, reply.PaidRuby);
    }

    public void RenewGoods(
        long churros, long churrosRegenerationStart, long freeCoins, long paidCoins, long freeRubies, long paidRubies)
    {
        Wallet.SetChurros(churros, churrosRegenerationStart);
        RestartHeartTimer();
        RenewGoods(freeCoins, paidCoins, freeRubies, paidRubies);
    }

    public void RenewGoods(long freeCoins, long paidCoins, long freeRubies, long paidRubies)
    {
        SetBalance(freeCoins, paidCoins, freeRubies, paidRubies);
        if (SceneManager.IsHomeScene) UpdateTopBar();
    }

    private static void UpdateTopBar() => UIManager.GetUI<HomeTopBar>()?.UpdateData();

    private void SetBalance(long freeCoins, long paidCoins, long freeRubies, long paidRubies)
    {
        Wallet.SetCoin(freeCoins, paidCoins);
        Wallet.SetRuby(freeRubies, paidRubies);
    }

    private void RestartHeartTimer() => TimeManager.SetTimer("Heart", Wallet.CheckDeltaTime);
}
