using PB.Enum;
using Zorpa;

namespace PB.Content;

public sealed partial class PBContentRequest : Message
{
    /// <summary>Tells the server which content is held, so that it sends the rest.</summary>
    public static PBContentRequest For(PBContentResponse? held)
    {
        // Unlike the empty text a blank is sent, which tells that there is nothing yet.
        if (held is null) return new PBContentRequest { TotalHash = " " };

        var request = new PBContentRequest { TotalHash = held.TotalHash };
        foreach (var type in System.Enum.GetValues<PBContentType>())
            request.ClientContent.Add(new PBContentRequestEntry { Type = type, Hash = held.Section(type)?.Hash ?? "" });
        return request;
    }
}
