using Zorpa;

namespace PB.Item;

public sealed partial class PBOutgameProductResponse : Message
{
    /// <summary>The offers for the item slots, in slot order, without those that the player could do nothing with.</summary>
    public List<PBOutgameProductInfo> Slots(Func<string, long> owned, Func<string, bool> timeItemRuns) =>
    [
        .. OutgameProductInfo
            .Where(offer => offer.Access(owned(offer.ItemId), timeItemRuns(offer.TimeItemId())) != ItemAccess.Locked)
            .OrderBy(offer => offer.Order),
    ];
}
