/*
 * Plays against a test server and checks that the popups it announces agree with the events in the
 * same reply. Play brings a new login past stages 3 to 5, after which events show up, and Read
 * fetches the normal popups. One test follows 28 days of events, the other takes an announced
 * present and looks for its letter.
 */
using PB.Auth;
using PB.Common;
using PB.Content;
using PB.Enum;
using PB.Event;
using PB.Letter;
using PB.Stage;

namespace Zorpa.Backend.Tests;

public sealed class AnnouncementTests
{
    private const int MinutesOfDay = 24 * 60;

    private static async Task<TestGame> Play(TestServer server)
    {
        var game = await server.LogIn();
        for (var stage = 3; stage <= 5; stage++)
        {
            await game.Start(stage);
            await game.End(stage, PBGameEndRequest.Won);
        }
        return game;
    }

    private static async Task<List<PBPopupEventMaster>> Read(TestGame game) =>
        [.. (await game.Ask<PBContentResponse>("api/content/check", PBContentRequest.For(null))).PopupEvent.Event.Where(popup => popup.PopupType == PBPopupType.PopupNormal)];

    [Fact]
    public async Task Every_event_that_runs_is_announced_with_a_way_there()
    {
        await using var server = new TestServer();
        // A login that has won no stage yet is told of nothing; the one that Play brings forward
        // is.
        Assert.Empty(await Read(await server.LogIn()));
        var game = await Play(server);
        // The day passes after the body, so the first round looks at the day on which the stages
        // were won.
        for (var day = 0; day < 28; day++, server.Time.PassMinutes(MinutesOfDay))
        {
            await game.SignIn();
            await game.Ask<PBLoginResponse>("api/login");
            var content = await game.Ask<PBContentResponse>("api/content/check", PBContentRequest.For(null));
            IEnumerable<IEventMaster> linked =
            [
                .. content.GostopEvent.Event, .. content.LimitRewardEvent.Event, .. content.StampEvent.Event,
                .. content.AchievementEvent.Event, .. content.JewelBoxEvent.Event,
            ];
            var announced = content.PopupEvent.Event.Where(popup => popup.PopupType == PBPopupType.PopupNormal).ToList();
            // Event numbers are compared as text, because a popup's link is text. Sorting both
            // sides leaves the order of the popups open.
            Assert.Equal(
                linked.Select(running => $"{running.EventMaster?.EventNo}").Order(),
                announced.Where(popup => popup.LinkType == PBPopupLinkType.LinkEventNo).Select(popup => popup.Link("en")).Order());
            // The expected side isn't sorted: it lists LoginEvent before ReadyPopup, which is
            // already the order that sorting gives the links. Another name has to be put in at its
            // sorted place.
            Assert.Equal(
                [.. content.AttendanceEvent.Event.Select(_ => "LoginEvent"), .. content.VictoryEvent.Event.Select(_ => "ReadyPopup")],
                announced.Where(popup => popup.LinkType == PBPopupLinkType.LinkIngame).Select(popup => popup.Link("en")).Order());
        }
    }

    [Fact]
    public async Task A_present_comes_by_letter_once_and_only_while_it_is_announced()
    {
        await using var server = new TestServer();
        var game = await Play(server);
        // Single also demands that exactly one present is announced at this time.
        var present = (await Read(game)).Single(popup => popup.IsReward()).EventMaster.EventNo;
        // Asking again succeeds too, so a repeated request is no error; the single letter below
        // shows that it brings nothing more.
        for (var i = 0; i < 2; i++) Assert.True((await game.Ask<PBSuccessResponse>($"api/event/popup/reward/{present}")).Success);
        var letters = await game.Ask<PBLetterBoxResponse>("api/letterbox/list");
        Assert.Single(letters.UserLetterBoxList, letter => letter.LetterType == PBLetterType.PopupEvent);
        Assert.DoesNotContain(await Read(game), popup => popup.IsReward());
        // The next number belongs to no present that is running, so it is refused as over.
        Assert.Equal(ErrorCode.EventOver, (await game.Try($"api/event/popup/reward/{present + 1}")).Code);
    }
}
