using System.Net;
using Google.Protobuf;
using PB.Common;

namespace Zorpa.Sdk;

/// <summary>
/// The server that knows all accounts, orders, notices and friends: the game's own, because it has to trust the same ones.
/// For calls from any thread.
/// </summary>
internal sealed class PlatformServer
{
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private readonly Host _host = Host.Current;
    private readonly Task<Uri> _address = ServerAPI.API_ROOT;

    /// <summary>Its name alone, for logs: the whole address is a secret of this machine.</summary>
    public string Place => _address.IsCompletedSuccessfully ? _address.GetAwaiter().GetResult().GetLeftPart(UriPartial.Authority) : "";

    /// <summary>What is refused or never arrives is a <see cref="PlatformException"/>.</summary>
    /// <param name="token">Says whose account it is about, where that matters.</param>
    public async Task<T> Ask<T>(string path, Message? body = null, string token = "") where T : Message, new()
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, await Find(path).ConfigureAwait(false));
        request.Content = new ByteArrayContent(body?.ToByteArray() ?? []);
        if (token != "") request.Headers.TryAddWithoutValidation("Cookie", $"{ServerAPI.COOKIE_LOGIN_TOKEN}={token}");
        var reply = await _host.Web.Send(request, Patience).ConfigureAwait(false);
        switch (reply.Status)
        {
            case null:
                throw new PlatformException((int)ApiError.NetworkError, reply.Error);
            case HttpStatusCode.OK:
                return Read<T>(reply.Body);
            case HttpStatusCode.Unauthorized:
                throw new PlatformException((int)ApiError.InvalidAccessTokenError, $"{path} needs somebody who is signed in.");
            case HttpStatusCode.BadRequest:
                var refusal = Read<PBFailResponse>(reply.Body);
                if (PBExtension.IsAboutProgress(refusal.ErrorCode) && await Tell(refusal).ConfigureAwait(false))
                    return await Ask<T>(path, body, token).ConfigureAwait(false);
                throw new PlatformException(refusal.ErrorCode, refusal.ErrorMessage);
            default:
                throw new PlatformException((int)ApiError.ServerInternalError, $"{path}: {reply.Status}");
        }
    }

    /// <summary>What happened to all progress concerns the player, whoever hears of it first. True once it was read.</summary>
    private static Task<bool> Tell(PBFailResponse news) =>
        Turn.Ask<bool>(answer => AppDirector.ShowNews(news.ToErrorMessage(), () => answer(true)));

    private async Task<Uri> Find(string path)
    {
        try
        {
            return new Uri(await _address.WaitAsync(Patience).ConfigureAwait(false), path);
        }
        catch (Exception error)
        {
            throw new PlatformException((int)ApiError.NetworkError, error.Message);
        }
    }

    private static T Read<T>(byte[] body) where T : Message, new()
    {
        try
        {
            return Message.Create<T>(body);
        }
        catch (InvalidProtocolBufferException error)
        {
            throw new PlatformException((int)ApiError.InvalidMessageError, error.Message);
        }
    }
}
