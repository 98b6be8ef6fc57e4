using Google.Protobuf.Reflection;
using PB.Enum;
using PB.Event;
using Zorpa;

namespace PB.Content;

public sealed partial class PBContentResponse : Message
{
    public IContentSection? Section(PBContentType type) => (IContentSection?)Accessor(type).GetValue(this);

    /// <summary>
    /// Takes over what a reply brings, each section whole, and tells which ones. A section with the held one's hash is left
    /// out: the held one may have lost offers that the player has bought.
    /// </summary>
    public IReadOnlyList<PBContentType> Take(PBContentResponse reply)
    {
        if (reply.TotalHash == TotalHash) return [];

        var taken = new List<PBContentType>();
        foreach (var type in System.Enum.GetValues<PBContentType>())
        {
            if (reply.Section(type) is not { } section || section.Hash == Section(type)?.Hash) continue;
            Accessor(type).SetValue(this, section);
            taken.Add(type);
        }
        // Last, so that what was interrupted is asked for again.
        TotalHash = reply.TotalHash;
        return taken;
    }

    /// <summary>What this content has to tell somebody who holds other content: the sections that differ, each whole.</summary>
    public PBContentResponse NewsFor(PBContentRequest request)
    {
        var news = new PBContentResponse { TotalHash = TotalHash };
        if (request.TotalHash == TotalHash) return news;

        foreach (var type in System.Enum.GetValues<PBContentType>())
        {
            var held = request.ClientContent.FirstOrDefault(entry => entry.Type == type);
            if (Section(type) is { } section && section.Hash != held?.Hash) Accessor(type).SetValue(news, section);
        }
        return news;
    }

    /// <summary>A value of the server's configuration; empty while there is none.</summary>
    public string Config(string key) => GameConfig?.Value(key) ?? "";

    /// <summary>The kind of the event in which the player collects steps under a number, if there is one.</summary>
    public PBContentType? KindOf(int eventNo) =>
        AchievementEvent?.Event.Master(eventNo) is not null ? PBContentType.AchievementEventContent
        : StampEvent?.Event.Master(eventNo) is not null ? PBContentType.StampEventContent
        : GostopEvent?.Event.Master(eventNo) is not null ? PBContentType.GostopEventContent
        : JewelBoxEvent?.Event.Master(eventNo) is not null ? PBContentType.JewelBoxEventContent
        : null;

    private static IFieldAccessor Accessor(PBContentType type) => Descriptor.FindFieldByNumber(type switch
    {
        PBContentType.GameConfigContent => GameConfigFieldNumber,
        PBContentType.AttendanceEventContent => AttendanceEventFieldNumber,
        PBContentType.InviteEventContent => InviteEventFieldNumber,
        PBContentType.AchievementEventContent => AchievementEventFieldNumber,
        PBContentType.PopupEventContent => PopupEventFieldNumber,
        PBContentType.JewelBoxEventContent => JewelBoxEventFieldNumber,
        PBContentType.LimitRewardEventContent => LimitRewardEventFieldNumber,
        PBContentType.GostopEventContent => GostopEventFieldNumber,
        PBContentType.StageMasterContent => StageContentFieldNumber,
        PBContentType.GachaEventContent => GachaEventFieldNumber,
        PBContentType.ItemSaleEventContent => ItemSaleEventFieldNumber,
        PBContentType.StampEventContent => StampEventFieldNumber,
        PBContentType.ShopEventContent => ShopEventFieldNumber,
        PBContentType.VictoryEventContent => VictoryEventFieldNumber,
        PBContentType.GachaMasterContent => GachaContentFieldNumber,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "The catalog has no section for this type of content."),
    }).Accessor;
}
