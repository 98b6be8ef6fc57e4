/*
 * Checks what the host keeps on disk and how it talks to the network: preferences, the storage
 * folder, web requests and links. Preferences are tested by opening a second Host with the same
 * settings, which reads what the first one left. Folder tests write through Host.Storage and then
 * look at the files themselves. Network tests play the other side with listeners on the local
 * machine, so they need no outside server.
 */
using System.Collections;
using System.Net;
using System.Net.Sockets;
using System.Text;

namespace Zorpa.Engine.Tests;

public sealed class StorageTests : TestHost
{
    [Fact]
    public void Preferences_outlive_the_program_and_a_broken_file()
    {
        Host.Preferences.Set("name", "Wenri");
        Host.Preferences.Set("stage", 17);
        Host.Preferences.Set("volume", 0.3f);
        // Preferences reach the disk with a step, and without it the next host would find nothing.
        Host.Step();

        using (var next = new Host(Host.Settings))
        {
            Assert.Equal("Wenri", next.Preferences.Text("name"));
            Assert.Equal(17, next.Preferences.Number("stage"));
            Assert.Equal(0.3f, next.Preferences.Decimal("volume"));
            // The stored text "Wenri" is no number, so the given fallback counts.
            Assert.Equal(5, next.Preferences.Number("name", otherwise: 5));
        }

        // The file breaks off within the value, so the name isn't complete and has to be treated
        // as missing.
        Host.Storage.Write("preferences.json", "{\"name\": \"Wen"u8);
        using var last = new Host(Host.Settings);
        Assert.False(last.Preferences.Has("name"));
    }

    /// <summary>People edit the file with whatever they have, and disks damage it.</summary>
    [Theory]
    [InlineData("""{ "name": "Wenri", "stage": 17, "more": { "stage": ["?"] }, "volume": null, "last": "" }""", "utf-8", "Wenri", 17)]
    [InlineData("""{ "name": "Wenri", "stage": "17", "last": "\ud83d" }""", "utf-16", "Wenri", 17)]
    [InlineData("""{ "name": "Wenri", "stage": 99999999999, "la""", "utf-8", "Wenri", 0)]
    [InlineData("""[{ "name": "Wenri" }]""", "utf-8", "", 0)]
    [InlineData("null", "utf-8", "", 0)]
    [InlineData("", "utf-8", "", 0)]
    public void Whatever_can_be_read_of_preferences_counts(string text, string encoding, string name, int stage)
    {
        var letters = Encoding.GetEncoding(encoding);
        // Puts the byte order mark in front, which tells the reader whether the text is UTF-8 or
        // UTF-16.
        Host.Storage.Write("preferences.json", [.. letters.GetPreamble(), .. letters.GetBytes(text)]);
        using var next = new Host(Host.Settings);
        Assert.Equal((name, stage, ""), (next.Preferences.Text("name"), next.Preferences.Number("stage"), next.Preferences.Text("volume")));
    }

    /// <summary>
    /// One name climbs out directly, one starts at the root, and one goes down first and then
    /// climbs two levels.
    /// </summary>
    [Theory]
    [InlineData("../outside")]
    [InlineData("/etc/outside")]
    [InlineData("a/../../outside")]
    public void Names_never_leave_their_folder(string name) =>
        Assert.Throws<UnauthorizedAccessException>(() => Host.Storage.Write(name, "x"u8));

    [Fact]
    public void A_folder_may_be_written_with_a_slash_at_its_end()
    {
        new Folder(Host.Storage.Location + "/").Write("a", "x"u8);
        Assert.True(Host.Storage.Has("a"));
    }

    [Fact]
    public void The_topmost_folder_has_names_too()
    {
        // A root already ends in a separator, unlike other folders. A check that simply added one
        // more would refuse every name in it.
        var top = Path.GetPathRoot(Host.Storage.Location)!;
        Assert.Equal(Path.Combine(top, "a"), new Folder(top).Find("a"));
    }

    [Fact]
    public void A_file_that_cannot_be_written_keeps_its_old_content()
    {
        Host.Storage.Write("save/game", "old"u8);
        Host.Storage.Write("save/game", "new"u8);
        // A folder of that name stands in the way, so the write has to fail. Both IOException and
        // UnauthorizedAccessException are SystemExceptions, and either will do.
        Directory.CreateDirectory(Host.Storage.Find("taken"));
        Assert.ThrowsAny<SystemException>(() => Host.Storage.Write("taken", "x"u8));
        Assert.Equal("new", Encoding.UTF8.GetString(Host.Storage.Read("save/game")!));
        // Just save/game is left, so neither the replaced content nor the failed write leaves a
        // file behind.
        Assert.Single(Directory.GetFiles(Host.Storage.Location, "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void What_a_killed_write_left_goes_with_a_later_one()
    {
        Host.Storage.Write("save.killed.new", "ha"u8);
        // Age decides: the old leftover is removed when save is written, the fresh one stays, as
        // its write could still be going on. The date is set last because writing renews it.
        File.SetLastWriteTimeUtc(Host.Storage.Find("save.killed.new"), DateTime.UnixEpoch);
        Host.Storage.Write("save.busy.new", "ha"u8);
        Host.Storage.Write("save", "whole"u8);
        Assert.Equal((false, true), (Host.Storage.Has("save.killed.new"), Host.Storage.Has("save.busy.new")));
    }

    [Fact]
    public void The_systems_proxy_hears_of_other_machines_alone()
    {
        using var listener = new TcpListener(IPAddress.Loopback, 0);
        listener.Start();
        var usual = HttpClient.DefaultProxy;
        // This setting holds for the whole process, so the finally block has to put the old one
        // back.
        HttpClient.DefaultProxy = new WebProxy($"http://{listener.LocalEndpoint}/");
        try
        {
            var elsewhere = Ask("http://elsewhere.example/");
            // The listener plays the proxy. The made-up host is never looked up, because the
            // request goes here and gets its 204.
            using (var proxy = listener.AcceptTcpClient()) proxy.GetStream().Write("HTTP/1.1 204 So\r\n\r\n"u8);
            Assert.Equal(HttpStatusCode.NoContent, elsewhere.GetAwaiter().GetResult().Status);

            // Nobody listens at that port, so the status is null. Waiting for the reply first
            // makes sure that a detour through the proxy would already show in Pending.
            Assert.Null(Ask($"http://127.0.0.1:{FreePort()}/").GetAwaiter().GetResult().Status);
            Assert.False(listener.Pending());
        }
        finally
        {
            HttpClient.DefaultProxy = usual;
        }

        Task<WebReply> Ask(string address) => Host.Web.Send(new HttpRequestMessage(HttpMethod.Get, address), TimeSpan.FromSeconds(5));
    }

    [Fact]
    public void A_reply_reaches_the_routine_that_waits_for_it()
    {
        using var server = new HttpListener();
        var address = $"http://127.0.0.1:{FreePort()}/";
        server.Prefixes.Add(address);
        server.Start();
        // Begins to wait for a request before the routine sends one. It answers a single request.
        _ = Answer(server);
        var got = "";

        Host.Run(Ask());
        Host.Step(2);
        Assert.Equal("hello", got);

        server.Stop();
        var reply = Host.Web.Send(new HttpRequestMessage(HttpMethod.Get, address), TimeSpan.FromSeconds(5));
        Host.Step();
        // A server that can't be reached gives a reply without a status, not an exception.
        Assert.Null(reply.GetAwaiter().GetResult().Status);

        IEnumerator Ask()
        {
            var asked = Host.Web.Send(new HttpRequestMessage(HttpMethod.Post, address), TimeSpan.FromSeconds(5));
            yield return Wait.For(asked);
            got = Encoding.UTF8.GetString(asked.GetAwaiter().GetResult().Body);
        }
    }

    [Theory]
    [InlineData("https://zorpa.example/a?b=c d", true)]
    [InlineData("market://details?id=zorpa", true)]
    [InlineData("file:///etc/passwd", false)]
    [InlineData("/etc/passwd", false)]
    [InlineData("other:thing", false)]
    [InlineData("", false)]
    public void Only_links_of_allowed_kinds_leave_the_game(string link, bool isAllowed)
    {
        // Web links are allowed without being listed, market because it is named here.
        using var host = new Host(Host.Settings with { LinkSchemes = ["market"] });
        var (opened, refused) = (0, 0);
        host.Web.Shown += _ => opened++;
        host.Log.Written += (_, _) => refused++;
        host.Web.Show(link);
        // Each link leads to exactly one of the two: it is shown, or it is refused with one log
        // entry.
        Assert.Equal(isAllowed ? (1, 0) : (0, 1), (opened, refused));
    }

    private static async Task Answer(HttpListener server)
    {
        var context = await server.GetContextAsync();
        context.Response.Close("hello"u8.ToArray(), willBlock: true);
    }

    private static int FreePort()
    {
        using var probe = new TcpListener(IPAddress.Loopback, 0);
        probe.Start();
        // Port 0 lets the system choose. The number is read before the probe is disposed on
        // return, which frees the port for a caller that listens there or wants nobody to answer.
        return ((IPEndPoint)probe.LocalEndpoint).Port;
    }
}
