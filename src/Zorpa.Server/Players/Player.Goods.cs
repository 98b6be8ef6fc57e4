using Google.Protobuf;
using Google.Protobuf.Reflection;
using PB.Enum;
using PB.Home;
using PB.Item;

namespace Zorpa.Backend;

internal sealed partial class Player
{
    /// <summary>More than any counter shows, and far from where numbers wrap around.</summary>
    private const int Most = 999_999_999;

    /// <summary>The balances by the name that they have in every message.</summary>
    private static readonly FieldDescriptor[] Balances =
        [.. new[] { "paid_ruby", "free_ruby", "paid_coin", "free_coin", "churros", "churros_regen_start", "star" }
            .Select(PBHomeResponse.Descriptor.FindFieldByName)];

    /// <summary>
    /// Fills in every balance that a reply has room for. The game takes them all over, so one left out would empty its purse.
    /// </summary>
    public T WithBalances<T>(T reply) where T : IMessage
    {
        foreach (var balance in Balances)
            reply.Descriptor.FindFieldByName(balance.Name)?.Accessor.SetValue(reply, balance.Accessor.GetValue(Home));
        return reply;
    }

    /// <summary>Buys a product of the shop and tells the item that it brought.</summary>
    public string Buy(string billingId)
    {
        var product = _tables.Shop.FirstOrDefault(row => row.billing_id == billingId)
            ?? throw new Refusal(ErrorCode.OutOfDate, $"The shop has no {billingId}.");
        var sale = CheckLimitOf(billingId);
        CheckUseOf(product);
        Pay(product);
        Deliver(product, sale);
        return product.item_id!;
    }

    /// <summary>
    /// Hands over what was paid for, just as the game does on its side: only rubies remember real money, their bonus doesn't,
    /// and of a package coins and rubies come at once, all else by letter.
    /// </summary>
    /// <param name="sale">What counts as bought from an offer with it.</param>
    private void Deliver(ShopToken product, PBUserSalesPopupEvent? sale)
    {
        if (sale is not null) Home.UserSalesPopupEvent.Add(sale);
        if (Shelves.HasOnce(product.billing_id!)) Account.BoughtForGood.Add(product.billing_id);
        var (item, isCash) = (product.item_id!, product.Goods() == PBSellType.SellCash);
        switch (KindOf(item))
        {
            case "RUBY" when isCash:
                Home.PaidRuby = Sum(Home.PaidRuby, product.count);
                Give(item, product.bonus_count);
                break;
            case "PACKAGE":
                foreach (var row in _tables.Packages.Where(row => row.package_Id == item))
                    if (KindOf(row.item_id!) is "COIN" or "RUBY") Give(row.item_id!, row.count);
                    else Send(isCash ? PBLetterType.CashPurchase : PBLetterType.ShopPurchase, row.item_id!, row.count);
                break;
            default:
                Give(item, product.count + product.bonus_count);
                break;
        }
    }

    public void Pay(ShopToken product) => Pay(product.Goods(), product.sell_price);

    /// <summary>Takes a price, bought money first.</summary>
    private void Pay(PBSellType goods, int price)
    {
        var (paid, free) = goods switch
        {
            PBSellType.SellCoin => (Home.PaidCoin, Home.FreeCoin),
            PBSellType.SellRuby => (Home.PaidRuby, Home.FreeRuby),
            PBSellType.SellStar => (0, Home.Star),
            _ => throw new Refusal(ErrorCode.OutOfDate, $"Nothing is sold here for {goods}."),
        };
        if (paid + free < price) throw new Refusal(ErrorCode.OutOfDate, $"{price} {goods} are more than the player has.");

        var ofPaid = Math.Min(paid, price);
        (paid, free) = (paid - ofPaid, free - (price - ofPaid));
        if (goods == PBSellType.SellCoin) (Home.PaidCoin, Home.FreeCoin) = (paid, free);
        else if (goods == PBSellType.SellRuby) (Home.PaidRuby, Home.FreeRuby) = (paid, free);
        else Home.Star = free;
    }

    /// <summary>Nobody pays for what would be lost at once.</summary>
    private void CheckUseOf(ShopToken product)
    {
        var (item, count) = (product.item_id!, (long)product.count + product.bonus_count);
        var kind = KindOf(item);
        if (kind == "CHURROS" && IsRunning(EndlessEnergy)) throw new Refusal(ErrorCode.NotNeeded, "Energy costs nothing now.");
        var held = kind switch
        {
            "COIN" => Home.PaidCoin + Home.FreeCoin,
            "RUBY" => Home.PaidRuby + Home.FreeRuby,
            "CHURROS" => Home.Churros,
            _ => 0,
        };
        if (held + count > Most) throw new Refusal(ErrorCode.PurseFull, $"The player can't hold {count} more of {item}.");
    }

    private static int Sum(int held, long more) => (int)Math.Clamp(held + more, 0, Most);
}
