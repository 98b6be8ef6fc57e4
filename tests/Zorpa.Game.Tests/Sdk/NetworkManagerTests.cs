/*
 * Checks how requests end, how far the cache replaces the network and where a streamed body goes.
 * The constructor initializes the SDK, which brings the shared manager into being, and gives it an
 * observer. Requests then go through Send, whose callback puts success, status and body into
 * Heard, while the observer records what the manager tells it directly. Backend.Answer plays the
 * server, and null means that no reply comes.
 */
using System.Text;
using Zorpa.Sdk;

namespace Zorpa.Tests;

public sealed class NetworkManagerTests : ServerTest
{
    private readonly Observer _observer = new();

    public NetworkManagerTests()
    {
        // The manager is null until the SDK is initialized and the host has stepped, so the
        // delegate can't be set sooner.
        Assert.Null(NetworkManager.getSharedNetworkManager());
        OstrelSDK.getInstance().initialize(new OstrelConfiguration("ZORPA"), null, true);
        Host.Step(2);
        NetworkManager.getSharedNetworkManager()!.setDataDelegate(_observer);
    }

    [Theory]
    [InlineData("a", 200, "True 200 hello")]
    [InlineData("a", 404, "False 404 hello")]
    [InlineData("a", 0, "False 0 ")]
    [InlineData("ftp://a.invalid/", 200, "False 0 ")]
    [InlineData("file:///etc/passwd", 200, "False 0 ")]
    public void Every_request_has_its_one_end(string url, int status, string expected)
    {
        Backend.Answer = _ => status == 0 ? null : new Answer(status, "hello"u8.ToArray());
        // An absolute URL replaces the base address, so the ftp and file cases keep their own
        // scheme and end with status 0 although the backend would answer 200.
        var request = new NetworkRequest($"{new Uri(Backend.Address, url)}").setMethod(NetworkRequest.Method.PUT).setBody([1, 2]).appendHeader("Language", "en");
        Send(request.appendHeader("language", "ja"));
        // Emptying the body after sending must not touch the request under way: the backend still
        // gets 2 bytes. It also gets "ja", because header names ignore case and the later value
        // replaces "en".
        request.setBody([]);
        Host.Step(2);
        Assert.Equal([expected], Heard);
        // An expected text that ends in a space has no body: no response came, so there is none to
        // check.
        if (expected.EndsWith(' ')) return;
        var call = Backend.Calls[^1];
        Assert.Equal(("ja", 2), (call.Headers["Language"], call.Body.Length));
        Assert.Equal(["response"], _observer.Seen);
        // The observer hears of the response on another thread than the test's, so a delegate
        // can't count on the caller's thread.
        Assert.NotEqual(Environment.CurrentManagedThreadId, _observer.Thread);
    }

    /// <summary>Each asks three times: once to fill the cache, once for news, once without a server.</summary>
    [Theory]
    [InlineData(CacheLoadControl.AlwaysNetwork, "1", "2", "")]
    [InlineData(CacheLoadControl.PreferNetwork, "1", "2", "2")]
    [InlineData(CacheLoadControl.PreferCache, "1", "1", "1")]
    [InlineData(CacheLoadControl.AlwaysCache, "", "", "")]
    public void The_cache_stands_in_as_far_as_the_caller_wants(CacheLoadControl control, params string[] expected)
    {
        var count = 0;
        Backend.Answer = _ => ++count > 2 ? null : new Answer(200, Encoding.UTF8.GetBytes($"{count}"));
        for (var i = 0; i < 3; i++)
        {
            // PreferCache has used up one answer by now and the network controls two. With count
            // at 2 the next call makes it 3, so the server is silent in whichever case asks it.
            if (i == 2) count = 2;
            Send(new NetworkRequest($"{Backend.Address}").setCacheLoadControl(control));
            Host.Step(2);
        }
        // A failure reads "False 0 ", which splits into "False", "0" and "", so a missing body
        // shows as empty text.
        Assert.Equal(expected, Heard.Select(text => text.Split(' ')[2]));
    }

    [Fact]
    public void A_streamed_body_reaches_the_observer_alone()
    {
        Backend.Answer = _ => new Answer(200, new byte[100_000]);
        Send(new NetworkRequest($"{Backend.Address}").setStreamResponse(true));
        Host.Step(2);
        // The callback gets no body, since the pieces went to onStream, where their lengths add up
        // to 100,000.
        Assert.Equal(["True 200 "], Heard);
        Assert.Equal((100_000, "response"), (_observer.Streamed, _observer.Seen[^1]));
    }

    private void Send(NetworkRequest request) => NetworkManager.getSharedNetworkManager()!.send(request, response =>
        Hear($"{response.isSucceed()} {response.getStatus()} {Encoding.UTF8.GetString(response.getBody() ?? [])}"), true);

    private sealed class Observer : NetworkManagerDataDelegate
    {
        public List<string> Seen { get; } = [];
        public int Streamed { get; private set; }
        public int Thread { get; private set; }

        public override void onResponse(int request_id, NetworkResponse response)
        {
            Thread = Environment.CurrentManagedThreadId;
            Seen.Add("response");
        }

        public override void onStream(int request_id, byte[]? data) => Streamed += data!.Length;
    }
}
