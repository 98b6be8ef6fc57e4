using PB.Character;
using PB.Event;
using Zorpa;

namespace PB.Content;

public sealed partial class PBGachaContent : Message, IContentSection
{
    /// <summary>The characters of a gacha on offer, in the order in which their odds are listed.</summary>
    public IEnumerable<PBGachaMaster> RowsOf(PBGachaEventMaster gacha) =>
        GachaMaster.Where(row => row.GachaNo == gacha.GachaNo).OrderBy(row => row.Order);
}
