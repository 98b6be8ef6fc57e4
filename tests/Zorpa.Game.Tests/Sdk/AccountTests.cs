/*
 * Puts AuthManager through sign-in, refresh, sign-out and the move from guest to account, with the
 * real server behind Backend.Answer. The guest lives in the stored file "platform/guest", which
 * tests damage, lock or replace to see whether the same user key comes back. Most tests start the
 * platform with Begin or a sign-in helper and pass Note as the callback. They then wait until
 * Heard has grown and compare the codes in it, where 0 means no error.
 */
using PB.Common;
using PB.Home;
using PB.Platform;
using PB.Stage;
using Zorpa.Sdk;

namespace Zorpa.Tests;

/// <summary>Signing in with the platform, against the real server.</summary>
public sealed class AccountTests : RealServerTest
{
    private static AuthManager Auth => AuthManager.getInstance();

    [Fact]
    public void A_guest_stays_the_same_after_a_restart_and_whatever_the_network_does()
    {
        SignInAsGuest();
        var (key, token) = (Auth.getUserKey(), Auth.getAccessToken());

        // A second host on the same settings plays the restarted game: it finds the storage the
        // first one left.
        using var later = new Host(Host.Settings);
        // Read before Begin has run, so key, token and provider have to be there without any new
        // sign-in.
        Assert.Equal((key, token, AuthProvider.AuthProviderGuest), (Auth.getUserKey(), Auth.getAccessToken(), Auth.getProviderId()));
        Begin();
        // Only notes the question and gives no answer. A "reset" in Heard would break the
        // comparison below, so nobody may offer to replace this guest.
        Auth.setAuthResetGuestUserHandler(_ => Hear("reset"));
        Backend.Answer = _ => null;
        Auth.refresh(Note, true);
        Wait(later, () => Heard.Count > 0);
        Backend.Answer = Forward;
        later.Storage.Write("platform/guest", "damaged"u8);
        Auth.refresh(Note, true);
        Wait(later, () => Heard.Count > 1);
        Auth.signOut();
        Auth.signIn(AuthProvider.AuthProviderGuest, Note, true);
        Wait(later, () => Heard.Count > 2);
        // The refresh without an answer gives -3842, the one with the damaged file 0, and signing
        // out and in again 0.
        Assert.Equal(["-3842", "0", "0"], Heard);
        Assert.Equal(key, Auth.getUserKey());
    }

    [Fact]
    public void Whichever_letter_of_the_file_is_wrong_the_guest_stays_the_same()
    {
        SignInAsGuest();
        // Says yes to every reset, so damage mistaken for a lost guest would show up as a
        // different key at the end.
        Auth.setAuthResetGuestUserHandler(reset => reset(true));
        var (key, file) = (Auth.getUserKey(), Host.Storage.Read("platform/guest")!);
        for (var letter = 0; letter < file.Length; letter++)
        {
            // Each round starts from a fresh copy of the good file, so just one byte is wrong at a
            // time.
            byte[] damaged = [.. file];
            // Flips the lowest bit, which turns "0" into "1" or "b" into "c". The file can stay
            // readable and yet say something else, which is harder to notice than a broken one.
            damaged[letter] ^= 1;
            Host.Storage.Write("platform/guest", damaged);
            Auth.refresh(Note, true);
            // Round 0 waits for the first answer, round 1 for the second, and so on, so that no
            // refresh starts while another is open.
            Wait(Host, () => Heard.Count > letter);
        }
        Assert.All(Heard, code => Assert.Equal("0", code));
        Assert.Equal(key, Auth.getUserKey());
    }

    [Fact]
    public void A_guest_whose_file_cannot_be_opened_just_now_is_not_replaced()
    {
        SignInAsGuest();
        var key = Auth.getUserKey();
        Auth.signOut();
        // As long as this stream is open nobody else can open the file. The guest is there but
        // can't be read, so the sign-in has to fail with -4080 instead of making a new guest. Once
        // the stream is closed, the same call finds the old key.
        using (new FileStream(Host.Storage.Find("platform/guest"), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Auth.signIn(AuthProvider.AuthProviderGuest, Note, true);
            Wait(Host, () => Heard.Count > 0);
        }
        Auth.signIn(AuthProvider.AuthProviderGuest, Note, true);
        Wait(Host, () => Heard.Count > 1);
        Assert.Equal(["-4080", "0"], Heard);
        Assert.Equal(key, Auth.getUserKey());
    }

    [Fact]
    public void Who_was_a_guest_elsewhere_finds_the_old_town_again()
    {
        SignInAsGuest();
        var key = Auth.getUserKey();
        // Only the sign-in is replaced. A request with a known guest is refused with -61956, and
        // one for a new guest gets the key "elsewhere".
        Backend.Answer = call => call.Path != "/platform/signin" ? Forward(call)
            : Message.Create<PBSignInRequest>(call.Body).IsNewGuest ? new Answer(200, new PBSignInResponse { UserKey = "elsewhere", AccessToken = "token" })
            : new Answer(400, new PBFailResponse { ErrorCode = -61956 });
        Auth.refresh(Note, true);
        Wait(Host, () => Heard.Count > 0);
        Assert.Equal("elsewhere", Auth.getUserKey());

        // The real server still knows the first key, so the next refresh has to go back to it,
        // though another guest was in use in between.
        Backend.Answer = Forward;
        Auth.refresh(Note, true);
        Wait(Host, () => Heard.Count > 1);
        Assert.Equal(key, Auth.getUserKey());
    }

    [Fact]
    public void Who_signs_out_stays_out_whatever_answer_still_comes()
    {
        SignInAsGuest();
        // No step lies between refresh and signOut, so the answer can arrive after the player has
        // left. Whichever code is heard, nobody may be signed in afterwards.
        Auth.refresh(Note, true);
        Auth.signOut();
        Wait(Host, () => Heard.Count > 0);
        // A very quick server has answered before.
        Assert.Contains(Heard.Single(), new[] { "-61958", "0" });
        Assert.False(Auth.isAuthorized());
    }

    /// <summary>
    /// The first value is what the reset handler replies, and null means that no handler is set.
    /// Only a yes brings a new guest and code 0. A no and a missing handler both leave -61956 and
    /// nobody signed in.
    /// </summary>
    [Theory]
    [InlineData(true, "0")]
    [InlineData(false, "-61956")]
    [InlineData(null, "-61956")]
    public void Only_a_guest_whom_the_server_has_forgotten_can_be_replaced(bool? answer, string code)
    {
        Begin();
        // A readable file with a key this server hasn't given out, so that the refusal comes from
        // the server and not from reading the file.
        Host.Storage.Write("platform/guest", """{ "Key": "forgotten", "IsKnown": true }"""u8);
        Auth.setAuthResetGuestUserHandler(answer is { } shouldReset ? reset => reset(shouldReset) : null);
        Auth.signIn(AuthProvider.AuthProviderGuest, Note, true);
        Wait(Host, () => Heard.Count > 0);
        Assert.Equal((code, answer == true), (Heard.Single(), Auth.isAuthorized()));
    }

    [Fact]
    public void One_signs_in_at_a_time_and_after_the_start()
    {
        Auth.signIn(AuthProvider.AuthProviderGuest, Note, true);
        Begin();
        Auth.signIn(AuthProvider.AuthProviderGoogle, Note, true);
        Host.Step(5);
        Auth.signIn(AuthProvider.AuthProviderVESSA, Note, true);
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<Sheet>().Exists()));
        Auth.signIn(AuthProvider.AuthProviderGuest, Note, true);
        Host.Step(5);
        // In order: the guest asked for before Begin, then Google, then the guest asked for while
        // the sheet of VESSA was still open. That first VESSA sign-in has no answer yet.
        Assert.Equal(["-61957", "-514", "-61953"], Heard);

        // Whoever asked is gone with the scene, or before it.
        Enter("Elsewhere");
        Host.Step(5);
        Assert.Equal(("-62081", false), (Heard.Last(), Auth.isAuthorizing()));
        Auth.signIn(AuthProvider.AuthProviderVESSA, Note, true);
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<Sheet>().Exists()));
        // Here the scene stays and only the sheet goes. That has to end the sign-in as well, which
        // makes five answers: three from above, one for the change of scene and this one.
        Host.Scenes.Find<Sheet>()!.Object.Destroy();
        Host.Step(5);
        Assert.Equal((5, false), (Heard.Count, Auth.isAuthorizing()));
    }

    [Fact]
    public void The_back_key_answers_the_question_and_not_what_lies_below()
    {
        Begin();
        Dialogue.Show<BaseDialogue>(Dialogue.Message("below"));
        Auth.signIn(AuthProvider.AuthProviderVESSA, Note, true);
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<Sheet>().Exists()));
        // The key is held for three steps and still has to count once: it closes the sheet with
        // -62081, and the dialogue below stays open.
        Host.Touches.HoldBack(true);
        Host.Step(3);
        Assert.Equal(["-62081"], Heard);
        Assert.Equal("below", Read<BaseDialogue>());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_an_answer_or_with_two_no_town_is_lost(bool isAsked)
    {
        // Accounts bring a town of their own with this setting, so signing in to one runs into the
        // guest's town.
        Host.Storage.Write("platform.json", """{ "accountsHaveTowns": true }"""u8);
        Localizator.PreInit();
        SignIn();
        // The first of two answers has to count. If the second did, the account's town would be
        // loaded over the guest's. With no handler at all the result is the same: -62019, and the
        // guest stays.
        Auth.setAuthUserDataMigrationOptionHandler(!isAsked ? null : (_, answer) =>
        {
            answer(AuthUserDataMigrationOption.AuthMigrationUserCancel);
            answer(AuthUserDataMigrationOption.AuthLoadExistingUserData);
        });
        Auth.signIn(AuthProvider.AuthProviderFACEBOOK, Note, true);
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<Sheet>().Exists()));
        Host.Scenes.Find<Sheet>()!.Object.FindAll<Button>()[0].Click();
        Wait(Host, () => Heard.Count > 0);
        Assert.Equal(("-62019", AuthProvider.AuthProviderGuest), (Heard.Single(), Auth.getProviderId()));
    }

    /// <summary>
    /// Stage 4 is where the guest's town stands after Win, and 3 is where the account's town
    /// stands. "Device" carries the guest's progress into the account, "Account" gives it up, and
    /// "Close" leaves the guest as it was.
    /// </summary>
    [Theory]
    [InlineData("Device", 4)]
    [InlineData("Account", 3)]
    [InlineData("Close", 4)]
    public void The_player_sees_both_towns_and_keeps_the_chosen_one(string choice, int nextStage)
    {
        Host.Storage.Write("platform.json", """{ "accountsHaveTowns": true }"""u8);
        Localizator.PreInit();
        Enter("Town");
        SignIn();
        Win();
        var guest = Auth.getUserKey();

        OstrelManager.MigrateToVESSA();
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<Sheet>().Exists()));
        Wait(1);
        Host.Tap(Host.Scenes.Find<Sheet>()!.Object.FindAll<Button>()[0].Object);
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<DataMigrationDialogue>().Exists()), "Nobody asks which town stays.");
        Wait(1);
        Host.Tap(Host.Scenes.Find<DataMigrationDialogue>()!.Object.FindNamed(choice)!);
        if (choice == "Close")
        {
            Assert.True(Host.StepUntil(() => Host.Scenes.Find<BaseDialogue>().Exists()));
            Assert.Equal(guest, Auth.getUserKey());
        }
        else
        {
            Wait(1);
            // The choice has to be confirmed in a second dialogue. A DataMigrationDialogue is
            // found as a BaseDialogue too, so it is left out of the search.
            Host.Tap(Host.Scenes.FindAll<BaseDialogue>().Find(dialogue => dialogue is not DataMigrationDialogue)!.Object.FindNamed("Ok")!);
            ComeIn(until: () => IsAtHome);
            Assert.Equal(AuthProvider.AuthProviderVESSA, Auth.getProviderId());
        }
        // Asks the server itself, so that the check rests on the town it keeps and not on what the
        // game has in memory.
        PBHomeResponse? home = null;
        Server.Request<PBHomeResponse>(ServerAPI.HOME_INFO, reply => home = reply);
        Wait(Host, () => home is not null);
        Assert.Equal(nextStage, home!.NextStageNo);
        // Besides the welcome there are thanks for the account, and two of its friends have written.
        Assert.Equal(choice == "Close" ? 1 : 4, home.UserLetterBoxCount);
    }

    [Fact]
    public void News_about_all_progress_is_told_and_then_the_player_gets_in()
    {
        Begin();
        Backend.Answer = _ => new Answer(400, new PBFailResponse { ErrorCode = 2002 });
        Auth.signIn(AuthProvider.AuthProviderGuest, Note, true);
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<ImagePopup>().Exists()));
        // The server has to work again before Ok is pressed, since Ok makes the sign-in go on. The
        // caller hears a single "0" and nothing of the refusal in between.
        Backend.Answer = Forward;
        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        Wait(Host, () => Heard.Count > 0);
        Assert.Equal(["0"], Heard);
    }

    [Fact]
    public void Where_the_guest_can_not_be_kept_the_player_is_told_and_gets_in_once_there_is_room()
    {
        Begin();
        // A plain file now has the name of the folder, so "platform/guest" can't be written, much
        // as on a full device.
        Directory.Delete(Host.Storage.Find("platform"), recursive: true);
        Host.Storage.Write("platform", "Something else is here."u8);
        Auth.signIn(AuthProvider.AuthProviderGuest, Note, true);
        for (var attempt = 0; attempt < 2; attempt++)
        {
            Assert.True(Host.StepUntil(() => Host.Scenes.Find<ImagePopup>().Exists()), "Nobody says anything.");
            Assert.Contains("Is this device full?", Host.Scenes.Find<ImagePopup>()!.Object.FindNamed("Description")!.Need<Text>().Value);
            // The first Ok is pressed with the obstacle still there, so the message has to come a
            // second time. Before the second Ok it is removed, and the sign-in gets through.
            if (attempt > 0) Host.Storage.Delete("platform");
            Host.Scenes.Find<ImagePopup>()!.OnClickOk();
            Host.Step();
        }
        Wait(Host, () => Heard.Count > 0);
        Assert.Equal(["0"], Heard);
    }

    [Theory]
    [InlineData("choice(Clone)", "0")]
    [InlineData("Close", "-61954")]
    public void Where_terms_are_asked_for_nobody_gets_in_without_them(string answer, string code)
    {
        Enter("Title");
        Begin(new OstrelConfiguration("ZORPA").setAuthTermOption(AuthTermOption.UseEuropeanAuthTerm));
        Auth.signIn(AuthProvider.AuthProviderGuest, Note, true);
        Assert.True(Host.StepUntil(() => Host.Scenes.Find<Sheet>().Exists()));
        Wait(1);
        Host.Tap(Host.Scenes.Find<Sheet>()!.Object.FindNamed(answer)!);
        Wait(Host, () => Heard.Count > 0);
        // The terms count as applied just when the sign-in went through: "0" goes with true,
        // "-61954" with false.
        Assert.Equal((code, code == "0"), (Heard.Single(), Auth.didApplyPrivacyPolicyTerms()));
    }

    /// <summary>
    /// Starts the platform without signing anybody in and returns once its callback has come,
    /// whatever that reports. It steps Host.Current, so after a restart it works on the later host.
    /// </summary>
    private static void Begin(OstrelConfiguration? configuration = null)
    {
        Localizator.PreInit();
        UIManager.GenerateManager();
        var isReady = false;
        OstrelSDK.getInstance().initialize(configuration ?? new OstrelConfiguration("ZORPA"), (_, _, _) => isReady = true, true);
        Wait(Host.Current, () => isReady);
    }

    private static void Wait(Host host, Func<bool> condition) => Assert.True(host.StepUntil(condition), "Nothing comes.");

    private static void Win()
    {
        var isWon = false;
        // The end is sent from within the answer to the start, so the server has the stage as
        // started before it hears that it is won.
        Server.Request<PBGameStartResponse>(ServerAPI.GAME_START, new PBGameStartRequest { StageNo = Stage }, _ =>
            Server.Request<PBGameEndResponse>(
                ServerAPI.GAME_END, new PBGameEndRequest { StageNo = Stage, Status = PBGameEndRequest.Won }, _ => isWon = true));
        Wait(Host.Current, () => isWon);
    }

    /// <summary>
    /// Keeps only the code. A missing error becomes 0, and isSuccess itself isn't recorded.
    /// </summary>
    private void Note(bool isSuccess, Error? error) => Hear($"{error?.getCode() ?? 0}");
}
