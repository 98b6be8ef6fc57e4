/*
 * Checks what the client sends, in which order and how often: headers and body, the queue,
 * attempts after a lost connection, stopping, and the building of addresses. Requests go in
 * through Server.Request, host steps carry them out, and the scripted server notes each as a Call.
 * Comparing Heard with Backend.Paths tells a request that was never sent from one whose callback
 * was dropped. Tests of requests that need a login set Server.Cookie first; the others use login
 * paths.
 */
using PB.Common;

namespace Zorpa.Tests;

/// <summary>What goes over the wire, and when.</summary>
public sealed class RequestTests : ServerTest
{
    [Fact]
    public void A_request_tells_who_asks()
    {
        // The line break would end this header and begin another. It must be gone when sent, so
        // that the rest stays part of the value.
        Setting.ServerCountryCode = "한국\r\nCookie: stolen";
        Server.Request<PBSuccessResponse>(ServerAPI.LOGIN_BY_TOKEN, null);
        Backend.Answer = _ => new Answer(200, [], "session=a secret; Path=/");
        Wait();
        Backend.Answer = _ => new Answer(200, [], "");
        Server.Request<PBSuccessResponse>(ServerAPI.GAME_ITEM_USE, new PBFailResponse { ErrorCode = 1020 }, null);
        Wait();

        var (login, use) = (Backend.Calls[0], Backend.Calls[1]);
        // Except keeps the order of the keys, so this checks the order of the headers as well as
        // their names.
        Assert.Equal(
            ["Nation-Code", "App-Version", "User-Agent", "Accept-Language", "trid", "Cookie", "Accept", "X-Real-Ip", "Content-Type"],
            login.Headers.Keys.Except(["Host", "Content-Length"]));
        Assert.Equal("한국Cookie: stolen", login.Headers["Nation-Code"]);
        Assert.Equal("en", login.Headers["Accept-Language"]);
        Assert.Matches(@"^ZORPA/\d+\.\d+\.\d+ \(Android; [^()]+; [^()]*; en; en_US; US; [\d.]*; _(WIFI|3G)\)$", login.Headers["User-Agent"]);
        Assert.Equal("cc=", login.Headers["Cookie"]);
        Assert.Equal("application/x-protobuf; charset=utf-8", login.Headers["Content-Type"]);
        Assert.Empty(login.Body);

        Assert.Equal("session=a secret; Path=/", use.Headers["Cookie"]);
        Assert.Equal("application/x-protobuf", use.Headers["Content-Type"]);
        // 0x08 says field 1, a varint. 1020 is 7 * 128 + 124, sent with the low seven bits first:
        // 124 with the continuation bit is 0xFC, then 0x07.
        Assert.Equal([0x08, 0xFC, 0x07], use.Body);
        // Still true although the second reply came with an empty cookie.
        Assert.True(Server.IsLoginSuccess);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Requests_go_one_by_one_and_a_pending_one_only_once()
    {
        Server.Cookie = "known";
        var stillOut = 0;
        // The number tells in which order the server answered, whatever the order of the
        // callbacks.
        Backend.Answer = _ => new Answer(200, new PBIntegerResponse { Val = Interlocked.Increment(ref stillOut) });
        Ask("a");
        Ask("b");
        Ask("a");
        // The first one is over now, the second not.
        Assert.True(Host.StepUntil(() => Heard.Count == 1));
        // "b" is still pending, so this is dropped; "a" has been answered, so the next line queues
        // it anew. What counts is the path with its query, as the API is the same for both.
        Ask("b");
        Ask("a");
        Wait();
        Assert.Equal(["a 1", "b 2", "a 3"], Heard);
        Assert.Equal(["/api/home/info?of=a", "/api/home/info?of=b", "/api/home/info?of=a"], Backend.Paths);

        void Ask(string of) => Server.Request<PBIntegerResponse>(ServerAPI.HOME_INFO, reply => Hear($"{of} {reply.Val}"), $"of={of}");
    }

    [Fact]
    public void A_lost_connection_is_tried_again_even_while_the_game_stands_still()
    {
        Host.Clock.Scale = 0;
        // The count includes the current call, so attempts 1 to 4 break off and the fifth is
        // answered.
        Backend.Answer = _ => Backend.Calls.Count < 5 ? null : new Answer(200);
        Server.Request<PBSuccessResponse>(ServerAPI.LOGIN, _ => Hear("in"));
        Assert.True(Host.StepUntil(() => Heard.Count > 0));
        // 0.2, 0.4, 0.6 and 0.8 seconds between them, and a moment for each attempt.
        Assert.InRange(Host.Clock.RealTime, 2, 2.2);
        Assert.Single(Backend.Calls.Select(call => call.Headers["trid"]).Distinct());
        // Steps on after the success, to show that no sixth attempt follows.
        Wait();
        Assert.Equal(5, Backend.Calls.Count);
        Assert.Equal(["in"], Heard);
        Assert.Empty(Logged);
    }

    [Fact]
    public void Without_a_connection_everybody_who_waits_hears_of_it()
    {
        Server.Cookie = "known";
        Backend.Answer = _ => null;
        Server.Request<PBSuccessResponse>(ServerAPI.HOME_INFO, null, failCallback: code => Hear($"first {code}"));
        Server.Request<PBSuccessResponse>(ServerAPI.BAN, null, failCallback: code => Hear($"second {code}"));
        Server.Request<PBSuccessResponse, PBValidationResponse>(ServerAPI.PURCHASE, null, refusal => Hear($"third {refusal.ErrorCode}"));
        Wait();
        Assert.Equal(["first 0", "second 0", "third 0"], Heard);
        // Only the first request is tried, five times. The two behind it fail along with it and
        // are never sent.
        Assert.Equal(Enumerable.Repeat("/api/home/info", 5), Backend.Paths);
        Assert.StartsWith("api/home/info got no answer: ", Assert.Single(Logged));
        Assert.Equal("#warning_server_connect_fail", Read<ImagePopup>());

        // The failure must leave the queue usable: a new request goes out as usual.
        Backend.Answer = _ => new Answer(200);
        Server.Request<PBSuccessResponse>(ServerAPI.HOME_INFO, _ => Hear("again"));
        Wait();
        Assert.Equal("again", Heard[^1]);
    }

    [Fact]
    public void Stopping_is_silent_and_leaves_room_for_new_requests()
    {
        Server.Cookie = "known";
        Host.Track(WebRequestHelper.Ready);
        Host.Step();
        Server.Request<PBSuccessResponse>(ServerAPI.GET_RANK, _ => Hear("under way"), _ => Hear("under way"));
        // The server did get this request, as the paths at the end show, but after the stop
        // neither of its callbacks may run.
        Server.StopServerConnection();
        Wait();
        Assert.Empty(Heard);

        Server.Request<PBSuccessResponse>(ServerAPI.HOME_INFO, _ =>
        {
            Hear("first");
            // Stopping from within a callback drops "second" without a word, not even to its
            // failure callback. What is requested after the stop belongs to a new queue and is
            // sent.
            Server.StopServerConnection();
            Server.Request<PBSuccessResponse>(ServerAPI.LOGIN, _ => Hear("new"));
        });
        Server.Request<PBSuccessResponse>(ServerAPI.BAN, _ => Hear("second"), _ => Hear("second fails"));
        Wait();
        Assert.Equal(["first", "new"], Heard);
        Assert.Equal(["/api/friend/get_my_rank", "/api/home/info", "/test/login"], Backend.Paths);
    }

    [Fact]
    public void Inserted_values_stay_values()
    {
        Assert.Equal("api/churros/send", Server.BuildAPI(ServerAPI.SEND_CHURROS));
        // Only inserted values are escaped: the & and = inside {"a&b=c #1"} become %26 and %3D,
        // while those in the literal text go on separating parameters. Further arguments are
        // joined with &.
        Assert.Equal(
            "api/churros/send?uid=a%26b%3Dc%20%231&offset=3&enable=True",
            Server.BuildAPI(ServerAPI.SEND_CHURROS, $"uid={"a&b=c #1"}&offset={3}", $"enable={true}"));
    }
}
