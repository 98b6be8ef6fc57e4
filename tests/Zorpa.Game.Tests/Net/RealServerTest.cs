using PB.Auth;
using Zorpa.Backend;

namespace Zorpa.Tests;

/// <summary>The game with its own server as they ship, over a connection that a test can cut.</summary>
public abstract class RealServerTest : ServerTest, IAsyncDisposable
{
    /// <summary>Where a player begins who is new to the town.</summary>
    protected const int Stage = 3;

    private static readonly HttpClient Web = new(new SocketsHttpHandler { UseCookies = false, UseProxy = false });

    private readonly LocalServer _server;

    /// <param name="beginsInTown">Without it, a new player meets the film first.</param>
    protected RealServerTest(ServerSettings? settings = null, bool beginsInTown = true)
    {
        // As they ship, both have one clock. That of tests doesn't know what day it is outside.
        _server = new LocalServer((settings ?? new ServerSettings()) with { BeginsInTown = beginsInTown, Time = Host.Settings.Time });
        _server.Start();
        Backend.Answer = Forward;
    }

    /// <summary>From the program's start until the player could choose a stage.</summary>
    protected static void SignIn()
    {
        MasterData.Initialize();
        SignInAsGuest();
        var isReady = false;
        Server.Request<PBLoginResponse>(ServerAPI.LOGIN_BY_TOKEN, reply =>
        {
            User.UID = reply.Uid;
            HomeDataInitializer.LoadHomeInfo(() => isReady = true);
        });
        Assert.True(Host.Current.StepUntil(() => isReady));
    }

    /// <summary>From now on the player has friends.</summary>
    protected void SignInWithMessenger()
    {
        var isSignedIn = false;
        OstrelManager.VessaLogin(() => isSignedIn = true, null);
        Assert.True(Host.StepUntil(() => Host.Scenes.FindNamed("choice_person(Clone)").Exists()), "Nobody asks for an account.");
        Host.Tap(Host.Scenes.FindNamed("choice_person(Clone)")!);
        Assert.True(Host.StepUntil(() => isSignedIn), "Nobody signs in.");
        Backend.Forget();
    }

    private protected Answer Forward(Call call)
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, new Uri(_server.Address.GetAwaiter().GetResult(), call.Path[1..]));
        request.Content = new ByteArrayContent(call.Body);
        foreach (var name in new[] { "Cookie", "trid", "Accept-Language" })
            if (call.Headers.TryGetValue(name, out var value)) request.Headers.TryAddWithoutValidation(name, value);
        using var reply = Web.Send(request);
        using var body = new MemoryStream();
        reply.Content.ReadAsStream().CopyTo(body);
        var cookie = reply.Headers.TryGetValues("Set-Cookie", out var cookies) ? cookies.Single() : null;
        return new Answer((int)reply.StatusCode, body.ToArray(), cookie);
    }

    public async ValueTask DisposeAsync()
    {
        Dispose();
        await _server.DisposeAsync();
        GC.SuppressFinalize(this);
    }
}
