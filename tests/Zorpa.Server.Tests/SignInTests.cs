/*
 * Signs guests and accounts in and follows which town each token opens. A sign-in at the platform
 * gives a user key and an access token, TestGame puts the token into its cookie, and api/login
 * opens the town with it. The next stage tells towns apart: a new one stands at 3, and each Win
 * here moves it on by one. Tests that return to an earlier login save its cookie first, because a
 * sign-in that yields a token overwrites it.
 */
using System.Net;
using PB.Auth;
using PB.Common;
using PB.Enum;
using PB.Home;
using PB.Letter;
using PB.Platform;
using PB.Stage;

namespace Zorpa.Backend.Tests;

/// <summary>Who may play which town.</summary>
public sealed class SignInTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("zorpa-server").FullName;

    private string File => Path.Combine(_folder, "progress.db");

    /// <summary>
    /// Both properties build a new message at each use, so a test may change what it gets without
    /// touching the next sign-in.
    /// </summary>
    private static PBSignInRequest Messenger => new() { Provider = PBProvider.ProviderVessa, ProviderKey = "mina" };
    private static PBSignInRequest FromGuest => new(Messenger) { GuestKey = TestGame.Guest.ProviderKey };

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Fact]
    public async Task The_first_to_sign_in_finds_what_was_played_before_and_others_begin_anew()
    {
        // The block ends before the next server signs in, because two servers cannot play on one
        // file at a time.
        await using (var old = new TestServer(File, isForDevelopers: true))
        {
            var player = await old.Connect();
            await player.Ask<PBLoginResponse>("test/login?uid=1");
            await Win(player);
        }
        await using var server = new TestServer(File);
        Assert.Equal(4, await NextStage(await server.LogIn()));

        var other = await server.Connect();
        // The copy keeps IsNewGuest true, so a key that nobody has used yet may begin a town.
        await other.SignIn(new PBSignInRequest(TestGame.Guest) { ProviderKey = "another device" });
        Assert.NotEqual("1", (await other.Ask<PBLoginResponse>("api/login")).Uid);
        Assert.Equal(3, await NextStage(other));
    }

    [Fact]
    public async Task Only_the_newest_token_opens_a_town_and_not_for_ever()
    {
        await using var server = new TestServer();
        var (game, later) = (await server.Connect(), await server.Connect());
        var key = (await game.SignIn()).UserKey;
        Assert.Equal(HttpStatusCode.OK, (await game.Send("platform/refresh", [])).Status);

        // This is the same guest on a second client, which makes the first client's token the
        // older one.
        await later.SignIn();
        Assert.Equal((HttpStatusCode.BadRequest, ErrorCode.TokenPurged), await game.Try("platform/refresh"));
        // The array is built before the loop, so its first entry stays the purged cookie although
        // game.Cookie changes inside. The others hold the user key alone, the key with nothing
        // after the dot, or no key at all.
        foreach (var wrong in new[] { game.Cookie, $"cc={key}", $"cc={key}.", "cc=", "cc=." })
        {
            game.Cookie = wrong;
            Assert.Equal(HttpStatusCode.Unauthorized, (await game.Send("api/login", [])).Status);
        }

        // These 44640 minutes are 31 days, longer than a token lasts. The refresh names the reason
        // in its error code, while api/login answers 401.
        server.Time.PassMinutes(31 * 24 * 60);
        Assert.Equal((HttpStatusCode.BadRequest, ErrorCode.TokenExpired), await later.Try("platform/refresh"));
        Assert.Equal(HttpStatusCode.Unauthorized, (await later.Send("api/login", [])).Status);
    }

    [Fact]
    public async Task A_guest_who_is_gone_is_no_new_one_by_accident()
    {
        await using var server = new TestServer();
        var known = new PBSignInRequest(TestGame.Guest) { IsNewGuest = false };
        var game = await server.Connect();
        // Nobody has signed in yet, so with IsNewGuest false the key must not begin a town. After
        // a real first sign-in the same request finds the same user key.
        Assert.Equal((HttpStatusCode.BadRequest, ErrorCode.GuestGone), await game.Try("platform/signin", known));
        var key = (await game.SignIn()).UserKey;
        Assert.Equal(key, (await game.SignIn(known)).UserKey);
    }

    [Theory]
    [InlineData(PBTownChoice.TownOfGuest, 5)]
    [InlineData(PBTownChoice.TownOfAccount, 4)]
    public async Task When_both_have_a_town_the_chosen_one_stays_even_if_the_device_never_hears_of_it(PBTownChoice choice, int nextStage)
    {
        await using var server = new TestServer();
        var account = await server.Connect();
        var accountKey = (await account.SignIn(Messenger)).UserKey;
        await account.Ask<PBLoginResponse>("api/login");
        await Win(account);

        var guest = await server.LogIn();
        await Win(guest);
        // Two wins bring the guest to 5 and one brings the account to 4, so the next stage shows
        // whose town has stayed.
        await Win(guest, 4);
        var session = guest.Cookie;
        await guest.SignIn();
        var undecided = await guest.SignIn(FromGuest);
        // An empty access token means that the choice is still open. TestGame then keeps the
        // cookie it had.
        Assert.Equal((accountKey, ""), (undecided.UserKey, undecided.AccessToken));

        // The old login still asks what the account would bring.
        guest.Cookie = session;
        var info = await guest.Ask<PBUserInfoResponse>($"api/userinfo/?uid={accountKey}");
        // Stage is the last one won, where NextStageNo would be 4.
        Assert.Equal(3, info.Stage);

        await guest.SignIn(new PBSignInRequest(FromGuest) { Choice = choice });
        // Who still plays the other town doesn't begin a new one there.
        var loser = await server.Connect();
        // If the guest's town stays, the account's cookie is the losing one; otherwise it is that
        // of the guest's first login.
        loser.Cookie = choice == PBTownChoice.TownOfGuest ? account.Cookie : session;
        Assert.Equal(HttpStatusCode.Unauthorized, (await loser.Send("api/home/info", [])).Status);
        // Neither request carries a choice, yet both must lead to the chosen town, one through the
        // account and one through the guest's key.
        foreach (var again in new[] { FromGuest, new PBSignInRequest(TestGame.Guest) { IsNewGuest = false } })
        {
            await guest.SignIn(again);
            await guest.Ask<PBLoginResponse>("api/login");
            Assert.Equal(nextStage, await NextStage(guest));
        }
    }

    [Fact]
    public async Task A_new_account_takes_the_town_along_and_is_thanked_once()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        await Win(game);
        var session = game.Cookie;
        var token = (await game.SignIn(FromGuest)).AccessToken;

        // The sign-in has swapped the cookie for the account's token, but the guest's own login
        // has to ask for the link, so it is put back.
        game.Cookie = session;
        var link = new PBMigrateRequest { ToToken = token, From = "GUEST", To = "VESSA" };
        Assert.Equal(HttpStatusCode.Unauthorized, (await game.Send("api/migrate/", new PBMigrateRequest { ToToken = "made.up" }.ToByte())).Status);
        Assert.Equal(("ruby", 20), (await game.Ask<PBMigrateResponse>("api/migrate/", link)).RewardList.Select(reward => (reward.ItemId, reward.Count)).Single());
        // Repeating the link succeeds with an empty list, so a retry does no harm and pays
        // nothing.
        Assert.Empty((await game.Ask<PBMigrateResponse>("api/migrate/", link)).RewardList);
        Assert.Equal(2, (await game.Ask<PBHomeResponse>("api/home/info")).UserLetterBoxCount);

        game.Cookie = $"cc={token}";
        await game.Ask<PBLoginResponse>("api/login");
        Assert.Equal(4, await NextStage(game));

        // A second account, which is no guest's, opens the same town.
        var other = await server.Connect();
        link.ToToken = (await other.SignIn(new PBSignInRequest(Messenger) { Provider = PBProvider.ProviderFacebook })).AccessToken;
        // Another account linked to the same town earns its own reward; the thanks for the first
        // do not stand in its way.
        Assert.Single((await game.Ask<PBMigrateResponse>("api/migrate/", link)).RewardList);
        await other.Ask<PBLoginResponse>("api/login");
        Assert.Equal(4, await NextStage(other));
    }

    [Fact]
    public async Task Who_closes_the_game_right_after_linking_it_is_thanked_at_the_next_start_once()
    {
        await using var server = new TestServer();
        var game = await server.LogIn();
        // Signing in with the guest key already ties the account to the town. The call to
        // api/migrate/ is left out, which is all the server notices of a game closed too early.
        await game.SignIn(FromGuest);
        for (var start = 0; start < 2; start++)
        {
            await game.SignIn(Messenger);
            await game.Ask<PBLoginResponse>("api/login");
            // The second round must find the same single letter and not a second one.
            Assert.Equal([("ruby", 20)], await Thanks(game));
        }
        // The letter was the thanks, so a link request that comes late brings no reward.
        Assert.Empty((await game.Ask<PBMigrateResponse>("api/migrate/", new PBMigrateRequest { ToToken = game.Token })).RewardList);

        // Who never was a guest has linked nothing.
        var other = await server.Connect();
        await other.SignIn(new PBSignInRequest(Messenger) { ProviderKey = "juno" });
        await other.Ask<PBLoginResponse>("api/login");
        Assert.Empty(await Thanks(other));

        static async Task<IEnumerable<(string, int)>> Thanks(TestGame game) =>
            (await game.Ask<PBLetterBoxResponse>("api/letterbox/list")).UserLetterBoxList
                .Where(letter => letter.LetterType == PBLetterType.MigrateReward).Select(letter => (letter.ItemId, letter.ItemCount));
    }

    [Fact]
    public async Task A_purchase_needs_the_players_own_token()
    {
        await using var server = new TestServer();
        var (game, other) = (await server.Connect(), await server.Connect());
        var own = (await game.SignIn()).AccessToken;
        await game.Ask<PBLoginResponse>("api/login");
        var foreign = (await other.SignIn(Messenger)).AccessToken;

        Assert.True((await game.Ask<PBSuccessResponse>("api/authorize", new PBAuthRequest { OstrelToken = own })).Success);
        // The foreign token comes from the same server and is fresh; it is refused because it
        // belongs to another player.
        Assert.Equal(HttpStatusCode.Unauthorized, (await game.Send("api/authorize", new PBAuthRequest { OstrelToken = foreign }.ToByte())).Status);
    }

    /// <summary>
    /// A new town begins at stage 3, hence the default; a second win has to name its stage, as
    /// Win(guest, 4) does. A refusal of either request fails the test inside TestGame.
    /// </summary>
    private static async Task Win(TestGame game, int stage = 3)
    {
        await game.Start(stage);
        await game.End(stage, PBGameEndRequest.Won);
    }

    private static async Task<int> NextStage(TestGame game) => (await game.Ask<PBHomeResponse>("api/home/info")).NextStageNo;
}
