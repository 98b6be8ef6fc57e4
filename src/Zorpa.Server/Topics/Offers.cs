using PB.Enum;
using PB.Item;

namespace Zorpa.Backend;

/// <summary>What the items for a stage cost, before it and while it is played.</summary>
internal sealed class Offers(Tables tables)
{
    /// <summary>The items of all slots.</summary>
    public PBOutgameProductResponse BeforeStage(Player player, Ask ask) => new()
    {
        OutgameProductInfo = { Slots(StageTypes.Parse(ask.Text("stageType")), "OUT").Select(slot => Describe(slot, Product(slot))) },
    };

    /// <summary>The item of one slot.</summary>
    public PBIngameProductInfo InStage(Player player, Ask ask)
    {
        var (type, number) = (player.Account.Round?.StageType ?? PBStageType.Main, ask.Number("slot"));
        var slot = Slots(type, "IN").FirstOrDefault(slot => slot.order == number);
        if (slot is null || Product(slot) is not { } product)
            throw new Refusal(ErrorCode.NoSuchProduct, $"Nothing is sold for slot {number} of {type}.");
        return product.ToOffer();
    }

    private IEnumerable<StageSlotToken> Slots(PBStageType type, string kind) => tables.Slots.Where(
        slot => StageTypes.Parse(slot.stage_type) == type && string.Equals(slot.slot_type, kind, StringComparison.OrdinalIgnoreCase));

    private ShopToken? Product(StageSlotToken slot) => tables.Shop.FirstOrDefault(product => product.billing_id == slot.billing_id);

    /// <summary>Without a product there is no price, and only who has the item can use it.</summary>
    private static PBOutgameProductInfo Describe(StageSlotToken slot, ShopToken? product)
    {
        var info = new PBOutgameProductInfo { ItemId = slot.item_id, Order = slot.order };
        if (product is not null) (info.BillingId, info.SellType, info.Price) = (product.billing_id, product.Goods(), product.sell_price);
        return info;
    }
}
