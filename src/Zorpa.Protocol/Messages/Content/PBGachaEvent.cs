/*
 * Looks up and orders the section's gachas, scanning the list afresh on each call.
 */
using PB.Event;
using Zorpa;

namespace PB.Content;

public sealed partial class PBGachaEvent : Message, IContentSection
{
    public IEnumerable<PBGachaEventMaster> InOrder() => Event.OrderBy(gacha => gacha.DisplayOrder);

    /// <summary>
    /// The first match in list order; null when no gacha has the number.
    /// </summary>
    public PBGachaEventMaster? Gacha(int gachaNo) => Event.FirstOrDefault(gacha => gacha.GachaNo == gachaNo);

    public bool ShowsBadge() => Event.Any(gacha => gacha.EventBadge);
}
