using System.Net;
using Google.Protobuf;
using PB.Enum;
using PB.Platform;
using PB.Stage;

namespace Zorpa.Backend.Tests;

/// <summary>Asks like the game: it sends whatever cookie it got last, and a number of its own with each request.</summary>
internal sealed class TestGame(Uri server)
{
    private static readonly HttpClient Http = new(new SocketsHttpHandler { UseCookies = false, UseProxy = false });

    private int _trid;

    public static PBSignInRequest Guest => new() { Provider = PBProvider.ProviderGuest, ProviderKey = "secret", IsNewGuest = true };

    public string Cookie { get; set; } = "cc=token";

    /// <summary>What the platform gave at the latest sign-in.</summary>
    public string Token { get; private set; } = "";

    public async Task<T> Ask<T>(string path, Message? body = null, string? trid = null) where T : Message, new()
    {
        var (status, bytes) = await Send(path, body?.ToByteArray() ?? [], trid);
        Assert.Equal(HttpStatusCode.OK, status);
        return Message.Create<T>(bytes);
    }

    /// <summary>Expects to be refused, and tells how.</summary>
    public async Task<(HttpStatusCode Status, ErrorCode Code)> Try(string path, Message? body = null)
    {
        var (status, bytes) = await Send(path, body?.ToByteArray() ?? []);
        // Both forms of a refusal begin with the same code.
        return (status, (ErrorCode)Message.Create<PB.Common.PBFailResponse>(bytes).ErrorCode);
    }

    public async Task<(HttpStatusCode Status, byte[] Body)> Send(string path, byte[] body, string? trid = null)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, new Uri(server, path));
        request.Content = new ByteArrayContent(body);
        request.Headers.Add("Cookie", Cookie);
        request.Headers.Add("trid", trid ?? $"{++_trid}");
        using var reply = await Http.SendAsync(request);
        if (reply.Headers.TryGetValues("Set-Cookie", out var cookies)) Cookie = cookies.Single();
        return (reply.StatusCode, await reply.Content.ReadAsByteArrayAsync());
    }

    /// <summary>As the device's guest, unless a test tells.</summary>
    public async Task<PBSignInResponse> SignIn(PBSignInRequest? request = null)
    {
        var reply = await Ask<PBSignInResponse>("platform/signin", request ?? Guest);
        if (reply.AccessToken != "") Cookie = $"cc={Token = reply.AccessToken}";
        return reply;
    }

    public Task<PBGameStartResponse> Start(int stage, params string[] items) =>
        Ask<PBGameStartResponse>("api/game/gamestart/", new PBGameStartRequest { StageNo = stage, OutGameItem = { items } });

    /// <param name="left">Four balls unless a test tells.</param>
    public Task<PBGameEndResponse> End(int stage, int status, string? trid = null, params PBBubbleBonus[] left) =>
        Ask<PBGameEndResponse>("api/game/gameend/", new PBGameEndRequest
        {
            StageNo = stage,
            StageType = PBStageType.Main,
            Status = status,
            BubbleBonusList = { left is [] ? [new PBBubbleBonus { BubbleType = "shooting_bubble", Count = 4 }] : left },
            UsedItems = { new PBUsedItem { ItemId = "hammer", Amount = 1 } },
        }, trid);
}
