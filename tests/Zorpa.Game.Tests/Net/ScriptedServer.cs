/*
 * Speaks just enough HTTP for one request per connection. The constructor starts a loop that runs
 * beside the test: it accepts a client, reads its request into a Call, adds that to Calls and lets
 * Answer decide on the reply. Calls is replaced as a whole and never changed in place, so a test
 * can go through it while more comes in. Dispose closes the listener, which ends the loop.
 */
using System.Collections.Immutable;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Zorpa.Tests;

/// <summary>A server that notes every word it gets, and answers as a test tells it to.</summary>
internal sealed class ScriptedServer : IDisposable
{
    /// <summary>
    /// The empty line that separates headers from body.
    /// </summary>
    private static readonly byte[] HeadEnd = "\r\n\r\n"u8.ToArray();

    /// <summary>
    /// With port 0 the system picks a free one, so several servers can run at once.
    /// </summary>
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);

    public ScriptedServer()
    {
        _listener.Start();
        _ = Serve();
    }

    /// <summary>
    /// The port is known only once the listener has started, which the constructor sees to.
    /// </summary>
    public Uri Address => new($"http://{_listener.LocalEndpoint}/");

    /// <summary>What came in, in this order. More can come while somebody reads it.</summary>
    public ImmutableList<Call> Calls { get; private set; } = [];

    public IEnumerable<string> Paths => Calls.Select(call => call.Path);

    /// <summary>Null breaks the connection off.</summary>
    public Func<Call, Answer?> Answer { get; set; } = _ => new Answer(200);

    /// <summary>Notes only what comes from here on.</summary>
    public void Forget() => Calls = [];

    public void Dispose() => _listener.Dispose();

    private async Task Serve()
    {
        try
        {
            while (true)
            {
                // The next client is accepted only when this one is done, so Answer never runs for
                // two calls at a time.
                using var client = await _listener.AcceptTcpClientAsync();
                await Serve(client);
            }
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // The test is over.
        }
    }

    private async Task Serve(TcpClient client)
    {
        try
        {
            await using var stream = client.GetStream();
            var call = await Read(stream);
            // Noted before it is answered, so an Answer that looks at Calls.Count finds the
            // current call included, 1 for the first.
            Calls = Calls.Add(call);
            // Leaving here closes the connection without a single byte of reply.
            if (Answer(call) is not { } answer) return;
            var cookie = answer.Cookie is { } text ? $"Set-Cookie: {text}\r\n" : "";
            await stream.WriteAsync(Encoding.UTF8.GetBytes(
                $"HTTP/1.1 {answer.Status} So\r\nContent-Length: {answer.Body.Length}\r\nConnection: close\r\n{cookie}\r\n"));
            await stream.WriteAsync(answer.Body);
        }
        catch (IOException)
        {
            // Nobody waits for the answer any more.
        }
    }

    private static async Task<Call> Read(Stream stream)
    {
        var head = new List<byte>();
        var next = new byte[1];
        // Reads byte by byte, since a larger read could swallow the beginning of the body.
        while (!head.TakeLast(HeadEnd.Length).SequenceEqual(HeadEnd))
        {
            await stream.ReadExactlyAsync(next);
            head.Add(next[0]);
        }
        var lines = Encoding.UTF8.GetString([.. head]).Split("\r\n", StringSplitOptions.RemoveEmptyEntries);
        // Splits at the first colon only, so a value that contains ": " stays whole. Names must be
        // looked up in the spelling in which they were sent.
        var headers = lines[1..].Select(line => line.Split(": ", 2)).ToDictionary(pair => pair[0], pair => pair[1]);
        var body = new byte[int.Parse(headers.GetValueOrDefault("Content-Length", "0"))];
        await stream.ReadExactlyAsync(body);
        // The second word of a line such as "POST /api/ban HTTP/1.1", with the query if there is
        // one.
        return new Call(lines[0].Split(' ')[1], headers, body);
    }
}

/// <summary>Headers keep their order.</summary>
internal sealed record Call(string Path, Dictionary<string, string> Headers, byte[] Body);

/// <summary>
/// A null cookie leaves the header out; an empty one sends it without a value.
/// </summary>
internal sealed record Answer(int Status, byte[] Body, string? Cookie = null)
{
    public Answer(int status, Message? message = null) : this(status, message?.ToByte() ?? []) { }
}
