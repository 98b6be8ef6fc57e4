using System.Text.Json;
using System.Text.Json.Nodes;
using Google.Protobuf;
using PB.Platform;

namespace Zorpa.Backend;

/// <summary>What the server's people have to say to all players: what stands in their file at this moment.</summary>
internal sealed class Notices(ServerSettings settings)
{
    private static readonly JsonDocumentOptions WithComments = new()
    {
        CommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    /// <summary>What the game's channels open where the file doesn't place anything else.</summary>
    private static readonly PBPromotion[] OwnPages =
    [
        new() { Channel = "GameGuide", Page = "GameGuide", Title = "#ui_option_btn_rules" },
        new() { Channel = "Terms", Page = "Terms", Title = "#ui_option_btn_terms" },
    ];

    public PBPromotionsResponse Promote(Player player, Ask ask) => new() { Promotions = { Read().Promotions, OwnPages } };

    public PBNoticeBoard Tell(Player player, Ask ask)
    {
        var board = Read();
        var asker = ask.Read<PBNoticeRequest>().UserKey;
        var isWhiteListed = board.WhiteList.Contains(asker);
        board.WhiteList.Clear();
        if (isWhiteListed) board.WhiteList.Add(asker);
        return board;
    }

    /// <summary>A mistake must not keep everybody from playing, so it counts as no notices.</summary>
    private PBNoticeBoard Read()
    {
        if (!File.Exists(settings.Notices)) return new PBNoticeBoard();
        try
        {
            var text = JsonNode.Parse(File.ReadAllText(settings.Notices), documentOptions: WithComments);
            return JsonParser.Default.Parse<PBNoticeBoard>(text?.ToJsonString() ?? "{}");
        }
        catch (Exception error) when (error is JsonException or InvalidProtocolBufferException or InvalidOperationException
            or FormatException or IOException or UnauthorizedAccessException)
        {
            settings.Log($"Error: Server, {settings.Notices} can't be read and counts as empty: {error.Message}");
            return new PBNoticeBoard();
        }
    }
}
