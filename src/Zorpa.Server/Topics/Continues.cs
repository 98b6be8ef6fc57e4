/*
 * Offers and sells continues for the round that is kept in the player's account. Info and Buy both
 * go through Offer, which finds the row by fail count, game mode and stage type, and then the
 * shop's product for its item. Buy takes the price, raises the round's Continues and gives the
 * player only the units that are used in stages, while the reply lists them all.
 */
using PB.Enum;
using PB.Item;
using PB.Stage;

namespace Zorpa.Backend;

/// <summary>More balls for a stage that ran out of them, at a price that grows each time.</summary>
internal sealed class Continues(Stages stages, Tables tables)
{
    /// <summary>As the table of continues names them.</summary>
    private static readonly string[] GameModes = ["MAIN", "PACKMAN", "TUTORIAL_COIN", "BOSS", "TUTORIAL_PLAY", "BINGO"];

    public PBIngameProductInfo Info(Player player, Ask ask) => Offer(player, ask.Number("failCount")).Product.ToOffer();

    /// <summary>What is granted is listed by its units, unlike after every other purchase.</summary>
    public PBPurchaseResponse Buy(Player player, Ask ask)
    {
        var request = ask.Read<PBGameContinueRequest>();
        var (product, count) = Offer(player, request.FailCount);
        // Only the very next continue can be bought: after two of them FailCount has to be 3. The
        // same request sent again then meets a count of 3, which asks for 4, and is refused
        // instead of being paid twice.
        if (product.billing_id != request.BillingId || request.FailCount != player.Account.Round.Continues + 1)
            throw new Refusal(ErrorCode.OutOfDate, $"{request.BillingId} is not what is offered now.");

        player.Pay(product);
        player.Account.Round.Continues++;
        var units = Units(product.item_id!, count).ToList();
        foreach (var unit in units.Where(unit => IsUsedInStages(unit.ItemId))) player.Give(unit.ItemId, unit.Amount);
        return player.WithBalances(new PBPurchaseResponse { UserItemList = { units } });
    }

    private (ShopToken Product, int Count) Offer(Player player, int number)
    {
        if (player.Account.Round is not { } round) throw new Refusal(ErrorCode.NoSuchProduct, "No stage is being played.");
        // GameMode is an index into GameModes, so 3 is "BOSS"; one outside of the array gives
        // null, not an exception.
        var mode = GameModes.ElementAtOrDefault(stages.Get(round.StageType, round.StageNo).Balance.GameMode);
        var offer = tables.Continues.FirstOrDefault(row => row.fail_count == number && Same(row.game_mode, mode)
            && StageTypes.Parse(row.stage_type) == round.StageType);
        // Without an offer this looks for a null item_id, which a row without an item could match,
        // so both are checked below.
        var product = tables.Shop.FirstOrDefault(row => row.item_id == offer?.item_id && row.Goods() != PBSellType.SellCash);
        return product is null || offer is null
            ? throw new Refusal(ErrorCode.NoSuchProduct, $"There is no continue {number} for {round.StageType} {round.StageNo}.")
            : (product, offer.count);
    }

    /// <summary>
    /// A package is split into its rows, each times the count: a row of 3 with a count of 2 gives
    /// 6. An item without such rows is its own unit.
    /// </summary>
    private IEnumerable<PBUserItem> Units(string itemId, int count)
    {
        var content = tables.Packages.Where(row => row.package_Id == itemId).ToList();
        return content.Count == 0
            ? [new PBUserItem { ItemId = itemId, Amount = count }]
            : content.Select(row => new PBUserItem { ItemId = row.item_id, Amount = row.count * count });
    }

    private bool IsUsedInStages(string itemId) =>
        Same(tables.Slots.FirstOrDefault(row => row.item_id == itemId)?.slot_type, "IN");

    private static bool Same(string? one, string? other) => string.Equals(one, other, StringComparison.OrdinalIgnoreCase);
}
