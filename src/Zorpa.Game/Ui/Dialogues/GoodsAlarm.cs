/*
 * Compares a price with what the player owns, and on a shortfall opens a popup that fits the
 * currency. The Check overloads narrow a product or protocol type down to one SellType, and the
 * last of them decides. For coins and rubies the popup's callback leads on to that part of the
 * shop.
 */
using PB.Enum;

namespace Zorpa;

/// <summary>Whether the player can pay a price. Who can't hears what is missing, and finds the way to the shop.</summary>
public static class GoodsAlarm
{
    /// <summary>
    /// A missing product gives false without a popup.
    /// </summary>
    public static bool Check(ShopData? product) => product is not null && Check(product.SellType, product.SellPrice);

    public static bool Check(PBSellType type, int price) => Check(ParseSellType(type), price);

    /// <summary>
    /// Without a player the answer is also false, and the popup still shows.
    /// </summary>
    public static bool Check(SellType type, int price)
    {
        if (AppDirector.Player?.CheckCanBuyGoods(type, price) == true) return true;
        ShowLackPopup(type);
        return false;
    }

    /// <summary>
    /// Types not listed become cash, for which ShowLackPopup stays silent.
    /// </summary>
    public static SellType ParseSellType(PBSellType type) => type switch
    {
        PBSellType.SellCoin => SellType.coin,
        PBSellType.SellRuby => SellType.ruby,
        PBSellType.SellStar => SellType.star,
        _ => SellType.cash,
    };

    public static PBSellType ParseSellType(SellType type) => type switch
    {
        SellType.coin => PBSellType.SellCoin,
        SellType.ruby => PBSellType.SellRuby,
        SellType.star => PBSellType.SellStar,
        _ => PBSellType.SellCash,
    };

    /// <summary>Of cash nobody here knows how much there is.</summary>
    public static void ShowLackPopup(SellType type)
    {
        switch (type)
        {
            case SellType.coin: OfferShop("#warning_coin_lack", shop => shop.IsCoinShop(), shop => shop.SetCoinUI()); break;
            case SellType.ruby: OfferShop("#warning_ruby_lack", shop => shop.IsRubyShop(), shop => shop.SetRubyUI()); break;
            case SellType.star: Dialogue.Show<BaseDialogue>(Dialogue.Notice("#ui_deco_msg_starshortage")); break;
            case SellType.cash: break;
            default: throw new ArgumentOutOfRangeException(nameof(type), type, "Nothing is sold for this.");
        }
    }

    private static void OfferShop(string message, Func<HomeShop, bool> isThere, Action<HomeShop> goThere) =>
        Dialogue.Show<ImagePopup>(Dialogue.Picture("NoCash", message), () =>
        {
            // Nothing opens when the shop is already active on the wanted part.
            if (UIManager.GetUI<HomeShop>() is not { IsActive: true } open || !isThere(open)) OpenShop(goThere);
        });

    private static void OpenShop(Action<HomeShop> goThere)
    {
        // Pushed before the shop opens, so the shop isn't yet part of that state.
        UIManager.PushState();
        HomeShop.Open(goThere);
    }
}
