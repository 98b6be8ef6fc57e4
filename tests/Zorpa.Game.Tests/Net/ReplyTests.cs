/*
 * Plays the backend's part and checks who hears of each answer: the success callback, the failure
 * or refusal callback, or the player through a dialogue. A test sets Backend.Answer, sends
 * requests through Server, steps the host with Wait, and then compares Heard, the dialogue's text
 * and Backend.Calls. Server.Request comes in two forms, and much here is about how they differ:
 * with one type a failure is a number, with two a refusal is a message of its own. The constructor
 * sets a cookie first, since without one a request for home info isn't even sent.
 */
using PB.Common;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>What callers and players hear of an answer.</summary>
public sealed class ReplyTests : ServerTest
{
    /// <summary>
    /// It serves as the cookie and as the token in queries, so one search of the log covers both.
    /// </summary>
    private const string Secret = "hush";

    /// <summary>
    /// In protobuf 0x0A opens a field with a length and 0x7F promises 127 bytes. None follow, so a
    /// parser runs out of input.
    /// </summary>
    private static readonly byte[] Broken = [0x0A, 0x7F];

    /// <summary>
    /// xUnit makes a new instance for each case, so each begins with this cookie. A test about the
    /// time before a login has to clear it.
    /// </summary>
    public ReplyTests() => Server.Cookie = Secret;

    /// <summary>Neither what was asked nor who asked may ever be read in a log.</summary>
    public override void Dispose()
    {
        // This runs after each case, so a test fails here if the word was logged, even when its
        // own assertions hold.
        Assert.DoesNotContain(Logged, text => text.Contains(Secret));
        base.Dispose();
    }

    /// <summary>
    /// The third column is what the callbacks hear, the fourth what the player sees when there are
    /// none. Only a 400 hands its code on: 400 with 1020 gives "fail 1020", but 403 with 1024 gives
    /// "fail 0". In this form 206 is a success.
    /// </summary>
    [Theory]
    [InlineData(200, 0, "ok", null)]
    [InlineData(206, 0, "ok", null)]
    [InlineData(400, 1020, "fail 1020", "#warning_USER_MONEY_MAX")]
    [InlineData(400, 9999, "fail 9999", "#warning_UnknownError")]
    [InlineData(400, 0, "fail 0", "#warning_UnknownError")]
    [InlineData(403, 1024, "fail 0", "#warning_korea_ban")]
    [InlineData(500, 0, "fail 0", "#warning_server_connect_fail")]
    [InlineData(404, 0, "fail 0", "#warning_UnknownError")]
    public void An_error_goes_to_the_caller_or_else_to_the_player(int status, int code, string heard, string? message)
    {
        Backend.Answer = _ => new Answer(status, new PBFailResponse { ErrorCode = code });
        Server.Request<PBIntegerResponse>(ServerAPI.HOME_INFO, _ => Hear("ok"), failure => Hear($"fail {failure}"), $"token={Secret}");
        Wait();
        Assert.Equal([heard], Heard);
        Assert.Null(Read<ImagePopup>());

        // The same question without callbacks. Now nobody but the player can be told, so the
        // message has to be in a popup; for the two successful rows there is none.
        Server.Request<PBIntegerResponse>(ServerAPI.HOME_INFO, null, $"token={Secret}");
        Wait();
        Assert.Equal(message, Read<ImagePopup>());
        // One call for each of the two requests: no status in the table, not even 500, makes the
        // client ask again.
        Assert.Equal(2, Backend.Calls.Count);
    }

    /// <summary>
    /// Here 206 means refused. The body is the same as with 200, but its 7 is read as the refusal's
    /// ErrorCode. A 204 has no body and gives a refusal with 0. With 400 and 500 the player gets a
    /// popup although the refusal callback was called, unlike in the form with one type.
    /// </summary>
    [Theory]
    [InlineData(200, "ok 7", null)]
    [InlineData(206, "refused 7", null)]
    [InlineData(204, "refused 0", null)]
    [InlineData(400, "refused 0", "#warning_UnknownError")]
    [InlineData(500, "refused 0", "#warning_server_connect_fail")]
    public void A_typed_refusal_is_a_message(int status, string heard, string? message)
    {
        Backend.Answer = _ => new Answer(status, status == 204 ? null : new PBIntegerResponse { Val = 7 });
        Server.Request<PBIntegerResponse, PBValidationResponse>(
            ServerAPI.PURCHASE, reply => Hear($"ok {reply.Val}"), refusal => Hear($"refused {refusal.ErrorCode}"), $"token={Secret}");
        Wait();
        Assert.Equal([heard], Heard);
        Assert.Equal(message, Read<ImagePopup>());
    }

    [Fact]
    public void Another_login_leads_to_the_title_whatever_the_form()
    {
        // This reply brings a cookie of its own, which the client must not take over; the last
        // assertion compares Server.Cookie with the old one.
        Backend.Answer = _ => new Answer(401, [], "another");
        // This coroutine never ends by itself. If it no longer runs afterwards, the 401 has
        // stopped it.
        var loose = Util.Run(Forever());
        Server.Request<PBIntegerResponse>(ServerAPI.HOME_INFO, null, failCallback: code => Hear($"{code}"));
        Wait();
        Assert.Equal((false, "#warning_DuplicateLoginError"), (loose!.IsRunning, Read<ImagePopup>()));
        Server.Request<PBIntegerResponse, PBValidationResponse>(ServerAPI.PURCHASE, null, _ => Hear("never"));
        Server.Request<PBIntegerResponse>(ServerAPI.BAN, null, failCallback: code => Hear($"waiting {code}"));
        Wait();
        // The "401" is from the first round. In the second, the typed purchase meets the 401 and
        // its refusal callback stays silent, while the request that waited behind it hears 0.
        Assert.Equal(["401", "waiting 0"], Heard);
        Assert.Equal((Secret, "#warning_DuplicateLoginError"), (Server.Cookie, Read<ImagePopup>()));

        static System.Collections.IEnumerator Forever()
        {
            while (true) yield return null;
        }
    }

    [Fact]
    public void A_banned_player_hears_only_that()
    {
        // Code 1024 with status 400 is an exception to the tables above: the player sees the ban,
        // and neither the failure callback nor the typed refusal is called.
        Backend.Answer = _ => new Answer(400, new PBFailResponse { ErrorCode = 1024 });
        Server.Request<PBIntegerResponse>(ServerAPI.HOME_INFO, null, failCallback: code => Hear($"{code}"));
        Wait();
        Assert.Equal("#warning_korea_ban", Read<BaseDialogue>());
        Server.Request<PBIntegerResponse, PBValidationResponse>(ServerAPI.PURCHASE, null, _ => Hear("refused"));
        Wait();
        Assert.Equal("#warning_korea_ban", Read<BaseDialogue>());
        Assert.Empty(Heard);
    }

    [Fact]
    public void Who_hears_of_trouble_with_progress_begins_again_with_the_title()
    {
        Backend.Answer = _ => new Answer(400, new PBFailResponse { ErrorCode = 2002 });
        Server.Request<PBIntegerResponse>(ServerAPI.HOME_INFO, null, failCallback: code => Hear($"{code}"));
        Server.Request<PBIntegerResponse>(ServerAPI.BAN, null, failCallback: code => Hear($"waiting {code}"));
        Wait();
        // The request that met code 2002 isn't told; the one waiting behind it hears 0 and is
        // never sent, hence a single call.
        Assert.Equal(("waiting 0", 1), (Assert.Single(Heard), Backend.Calls.Count));
        var dialogue = Host.Scenes.Find<ImagePopup>()!;
        Assert.Equal("#warning_progress_copy", Read<ImagePopup>());
        dialogue.OnClickOk();
        Wait();
        Assert.True(SceneManager.IsOstrelScene);
    }

    /// <summary>
    /// Status 0 stands for a connection that breaks off, and 200 for a reply that can't be read.
    /// The other rows carry an error code in their body.
    /// </summary>
    [Theory]
    [InlineData(0, 0, "#warning_server_connect_fail")]
    [InlineData(401, 0, "#warning_DuplicateLoginError")]
    [InlineData(400, 1020, "#warning_USER_MONEY_MAX")]
    [InlineData(400, 1024, "#warning_korea_ban")]
    [InlineData(200, 0, "REQUEST_FAIL")]
    public void Every_message_can_be_answered_while_a_cover_hides_the_screen(int status, int code, string message)
    {
        new SceneObject("Camera").Add<Camera>();
        UIManager.GenerateManager();
        LoadingManager.Instance.Init(LoadingManager.LoadingFlag.DEFAULT, null);
        LoadingManager.Instance.Cover(LoadingManager.LoadingFlag.DEFAULT);
        Backend.Answer = _ => status switch
        {
            0 => null,
            200 => new Answer(status, Broken),
            _ => new Answer(status, new PBFailResponse { ErrorCode = code }),
        };
        Server.Request<PBIntegerResponse, PBValidationResponse>(ServerAPI.PURCHASE, null, null);
        Wait();
        var dialogue = Host.Scenes.Find<BaseDialogue>()!;
        var ok = dialogue.Object.FindNamed("Ok")!;
        // Host.Tap is compared with the button itself, so the row fails if anything else, such as
        // the cover, takes the tap.
        Assert.Equal((message, ok), (dialogue.Object.FindNamed("Description")!.Need<Text>().Value.Trim(), Host.Tap(ok)));
        Assert.False(dialogue.Object.IsActive);

        // Dialogues shown after the first must hang below the ON_UI canvas too, whichever of the
        // two classes they have.
        BaseDialogue[] next = [Dialogue.Show<BaseDialogue>(null)!, Dialogue.Show<ImagePopup>(null)!];
        Assert.All(next, later => Assert.Equal(UIManager.GetCanvasTransform(UICanvasType.ON_UI), later.Object.Parent));
    }

    [Fact]
    public void An_unreadable_reply_is_asked_for_again_unless_refusals_are_typed()
    {
        // A call is noted before it is answered, so the count includes the current one: calls 1
        // and 2 get broken bytes, call 3 an empty body, which protobuf reads as a message with
        // default values.
        Backend.Answer = _ => new Answer(200, Backend.Calls.Count < 3 ? Broken : []);
        Server.Request<PBFailResponse>(ServerAPI.HOME_INFO, _ => Hear("read"));
        Wait();
        Assert.Equal(["read"], Heard);
        // All three attempts carry one trid, so they are one request to the server.
        Assert.Single(Backend.Calls.Select(call => call.Headers["trid"]).Distinct());

        Backend.Answer = _ => new Answer(200, Broken);
        Server.Request<PBFailResponse, PBValidationResponse>(ServerAPI.PURCHASE, null, refusal => Hear($"refused {refusal.ErrorCode}"));
        Wait();
        Assert.Equal("refused 0", Heard[^1]);
        // Three calls from the first half and one from this: the typed form gives up at once,
        // refuses with 0 and tells the player.
        Assert.Equal((4, "REQUEST_FAIL"), (Backend.Calls.Count, Read<BaseDialogue>()));
    }

    /// <summary>A purchase that is sent twice is paid twice.</summary>
    [Theory]
    [InlineData(200)]
    [InlineData(206)]
    [InlineData(500)]
    public void A_broken_callback_sends_nothing_again_and_holds_nobody_up(int status)
    {
        // Only home info is sure of a 200. The two requests before it get the status of the row,
        // so that either of their callbacks can be the one that throws.
        Backend.Answer = call => new Answer(call.Path.Contains("home") ? 200 : status);
        Server.Request<PBIntegerResponse>(ServerAPI.BAN, _ => throw new InvalidOperationException("one"), _ => throw new InvalidOperationException("one"));
        Server.Request<PBIntegerResponse, PBValidationResponse>(ServerAPI.PURCHASE, _ => throw new InvalidOperationException("two"), _ => throw new InvalidOperationException("two"));
        Server.Request<PBIntegerResponse>(ServerAPI.HOME_INFO, _ => Hear("next"));
        Wait();
        Assert.Equal(["next"], Heard);
        // Each path appears once and in order: an exception in a callback neither repeats its
        // request nor blocks the queue.
        Assert.Equal(["/api/ban", "/api/shop/purchase", "/api/home/info"], Backend.Paths);
        // The text has a line break before "one", the exception's message. The form with one type
        // logs this, the typed one CALLBACK_FAIL.
        Assert.Contains(Logged, text => text.Contains("callback Fail \none"));
        Assert.Contains(Logged, text => text.Contains("CALLBACK_FAIL"));
    }

    [Fact]
    public void Before_a_login_the_device_answers_from_what_it_kept()
    {
        var path = ServerAPI.STAGE_RAWDATA;
        // The last argument decides what is kept. "a map" passes; the empty one is still heard by
        // the caller but must not replace what was kept.
        foreach (var map in new[] { "a map", "" })
        {
            Backend.Answer = _ => new Answer(200, new PBGetStageResponse { MapRawData = map });
            Server.RequestWithSaveCondition<PBGetStageResponse>(path, null, reply => Hear(reply.MapRawData), reply => reply.MapRawData != "");
            Wait();
        }
        Assert.Equal(["a map", ""], Heard);

        Server.Cookie = "";
        Backend.Forget();
        Server.Request<PBGetStageResponse>(path, reply => Hear($"kept {reply.MapRawData}"));
        // There is no Wait before this: without a cookie the kept reply is handed over within the
        // call itself.
        Assert.Equal("kept a map", Heard[^1]);
        Assert.Null(Server.GetLocalRequest<PBSuccessResponse>(ServerAPI.HOME_INFO));

        // Without a cookie and with nothing kept, these three are dropped in silence: nothing is
        // sent and no callback runs, not even the one for failure.
        Server.Request<PBSuccessResponse>(ServerAPI.HOME_INFO, _ => Hear("never"), _ => Hear("never"));
        Server.Request<PBSuccessResponse>(new CipherString("api/login"), _ => Hear("never"));
        Server.RequestWithSaveCondition<PBSuccessResponse>(ServerAPI.FACEBOOK_ON, null, _ => Hear("never"), null);
        Wait();
        Assert.Empty(Backend.Calls);
        // These do go out without a cookie. It depends on the form as well as the path:
        // FACEBOOK_ON is sent by Request but was dropped by RequestWithSaveCondition above.
        Server.Request<PBSuccessResponse>(ServerAPI.FACEBOOK_ON, _ => Hear("facebook"));
        Server.RequestWithSaveCondition<PBSuccessResponse>(ServerAPI.MIGRATE, null, _ => Hear("migrated"), null);
        Server.Request<PBSuccessResponse, PBValidationResponse>(ServerAPI.PURCHASE, _ => Hear("bought"), null);
        Wait();
        // The first three entries are "a map", the empty map and "kept a map".
        Assert.Equal(["facebook", "migrated", "bought"], Heard[3..]);
        Assert.DoesNotContain(Logged, text => text.Contains("Error"));
    }
}
