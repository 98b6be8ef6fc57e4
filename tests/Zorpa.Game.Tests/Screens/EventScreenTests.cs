/*
 * Runs the event popups against a real server: the attendance board, feats, the stamp card and
 * jewel boxes. Win reports stages without playing them, Icon finds the side button of an event,
 * and Press clicks it and waits for the outcome. To check failures, Fail makes the backend refuse
 * calls until a test sets Backend.Answer back to Forward, and Close confirms the one message that
 * follows. Present reads what was received and closes its popup, so each present is read once.
 */
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>Presents for coming back, for stamps, for feats and out of jewel boxes, from the server as it ships.</summary>
public sealed class EventScreenTests : RealServerTest
{
    /// <summary>It is a Tuesday on which all of them run, and the player has just won the stage with which they begin.</summary>
    public EventScreenTests()
    {
        Localizator.PreInit();
        SampleTown.Open(Host);
        SignIn();
        for (var stage = Stage; stage <= 5; stage++) Win(stage);
        UIManager.OnLoadHome();
        // Waits until the events are loaded, since the tests begin with their icons and popups.
        Ask(EventManager.Check);
    }

    private static Wallet Wallet => AppDirector.Player!.Wallet;

    [Fact]
    public void The_garden_opens_by_itself_once_for_each_new_day_and_lets_the_next_popup_follow()
    {
        var seen = new List<string>();
        // Hours between visits, adding up to 0, 1, 25 and 49. The second visit falls on the same
        // day and must bring no board, which gives the empty entry.
        foreach (var hours in (int[])[0, 1, 24, 24])
        {
            Pass(TimeSpan.FromHours(hours));
            EventManager.UpdateUserContents();
            Wait(1);
            EventManager.UpdateAttendEventPopup();
            // The town may ask twice while something else is open.
            EventManager.UpdateAttendEventPopup();
            UIManager.ShowEventPopup();
            if (UIManager.GetUI<AttendEvent>() is not { IsActive: true } board)
            {
                seen.Add("");
                continue;
            }
            Assert.False(UIManager.IsActivated<HomeTopBar>());
            // After 0.9 seconds the board still shows the old marks, and 0.3 later the new one has
            // been added. Both counts are noted: "1-2" is a second day being stamped.
            Wait(0.9f);
            var marks = Marks(board);
            Wait(0.3f);
            seen.Add($"{marks}-{Marks(board)}");
            Host.Tap(board.Object.FindNamed("Ok")!);
            Assert.Contains("letter box", Host.Scenes.Find<BaseDialogue>()!.Object.FindNamed("Description")!.Need<Text>().Value);
            Host.Scenes.Find<BaseDialogue>()!.OnClickOk();
            // Closing must also clear the flag of the running event popup, or the next one
            // couldn't follow, and bring back the top bar that the board had hidden.
            Assert.Equal((false, false, true), (board.IsActive, UIManager.IsShowEventPopup, UIManager.IsActivated<HomeTopBar>()));
        }
        Assert.Equal(["0-1", "", "1-2", "2-3"], seen);

        static int Marks(AttendEvent board) => board.Object.FindAll<AttendRewardItem>().Count(day => day.Object.FindNamed("Clear").Exists());
    }

    [Fact]
    public void A_feat_is_paid_once_and_a_failure_gives_its_row_back()
    {
        // Twenty wins fulfil the feat "Clear 20 stages", so the icon announces one present.
        for (var times = 0; times < 20; times++) Win(5);
        var icon = Icon<AchievementEventButton>();
        var rubies = Wallet.Rubies;
        Assert.Equal("1", Waiting(icon));
        Press(icon);
        var row = UIManager.GetUI<AchievementListPopup>()!.Object.FindAll<AchievementListItem>()[0].Object;
        Assert.Equal("Clear 20 stages", row.FindNamed("Name")!.Need<Text>().Value);
        Fail();
        Press(row);
        Close();
        // The failed claim pays nothing, and the button to take it is back on the row.
        Assert.Equal((rubies, true), (Wallet.Rubies, row.FindNamed("Take").Exists()));

        Backend.Answer = Forward;
        Press(row);
        // Present closes the popup it reads, and the icon has nothing waiting any more.
        Assert.Equal((rubies + 5, "X5", null), (Wallet.Rubies, Present(), Waiting(icon)));
        // The record is emptied so that a count of 0 proves that the row, once paid, sends no
        // further request.
        Backend.Forget();
        Press(row);
        Assert.Equal((0, false, true), (Backend.Calls.Count, row.FindNamed("Take").Exists(), row.FindNamed("Taken").Exists()));
    }

    [Fact]
    public void What_is_taken_after_the_end_of_its_event_comes_by_letter()
    {
        for (var times = 0; times < 20; times++) Win(5);
        Press(Icon<AchievementEventButton>());
        var feats = UIManager.GetUI<AchievementListPopup>()!;
        // The popup was opened while the event ran; two weeks later it has ended, but the row can
        // still be pressed.
        Pass(TimeSpan.FromDays(14));
        // Put out first, so that a lit mark afterwards can only come from the letter with the
        // present.
        HomeMessageBox.OffNewLetter();
        Press(feats.Object.FindAll<AchievementListItem>()[0].Object);
        Host.Scenes.Find<MessageDialogue>()!.OnClickOk();
        Wait(0.5f);
        Assert.Equal((false, true), (feats.IsActive, LetterMark.IsLit));
    }

    [Fact]
    public void Stamps_bring_letters_and_the_full_card_is_handed_in_once()
    {
        // Only the side effect matters here: the side buttons are shown and their events updated.
        Icon<StampEventButton>();
        UIManager.ShowUI<HomeStampEvent>();
        Wait(1);
        Assert.Equal("NotYet", Face());
        UIManager.CloseUI<HomeStampEvent>();
        // One win with many popped bubbles and eleven more wins fill the card.
        Win(5, ("Wenri", 900), ("MiniBomb", 50), ("Leaf", 40));
        for (var times = 0; times < 11; times++) Win(5);
        HomeMessageBox.OffNewLetter();
        // Opened again, as the card was closed before the wins and should show the new state.
        var card = UIManager.ShowUI<HomeStampEvent>()!;
        Wait(1);
        Assert.Equal("Accept", Face());

        var stamps = card.Object.FindAll<HomeStampEventAchievementReward>();
        // The first claim is refused on purpose; the same stamp must still be there to be taken in
        // the loop below.
        Fail();
        Press(stamps[0].Object);
        Close();
        Backend.Answer = Forward;
        Backend.Forget();
        // Only one at a time, and each once.
        foreach (var stamp in stamps)
        {
            Host.Tap(stamp.Object);
            // Ten steps aren't enough for a claim to finish, so taps on the other stamps fall into
            // the first one's and are ignored.
            Host.Step(10);
        }
        Wait(2);
        Assert.Equal(("X3", true), (Present(), LetterMark.IsLit));
        // A stamp already taken sends nothing, so there is still one request. The second stamp,
        // whose tap was ignored, can now be taken.
        Press(stamps[0].Object);
        Assert.Single(Backend.Paths, path => path.Contains("stamp/reward"));
        Press(stamps[1].Object);
        Wait(1);
        Assert.Equal("X600", Present());

        Fail();
        Press(card.Object.FindNamed("Accept")!);
        Close();
        // After the refusal the card can still be handed in. Once it is accepted and the card
        // reopened, neither button is left.
        Assert.Equal("Accept", Face());
        Backend.Answer = Forward;
        Press(card.Object.FindNamed("Accept")!);
        Assert.NotNull(Present());
        UIManager.Close(card);
        UIManager.ShowUI<HomeStampEvent>();
        Assert.Equal("", Face());

        // Names the button that the card shows now; empty when it shows neither.
        static string Face() => string.Join(' ', new[] { "Accept", "NotYet" }.Where(name => UIManager.GetUI<HomeStampEvent>()!.Object.FindNamed(name).Exists()));
    }

    [Fact]
    public void The_icon_of_the_boxes_opens_the_one_that_is_ready_and_tells_what_the_next_one_wants()
    {
        var icon = Icon<JewelBoxEventButton>();
        Press(icon);
        Assert.Equal("Pop 150 bubbles 0 / 150", Wanted());
        // 160 popped bubbles are more than the 150 that the first box wants, so the icon now opens
        // the box instead of showing the list.
        Win(5, ("Wenri", 160));
        Fail();
        Press(icon);
        Close();
        Backend.Answer = Forward;
        var coins = Wallet.Coins;
        Press(icon);
        Assert.Equal((coins + 200, "X200"), (Wallet.Coins, Present()));
        Press(icon);
        // The next box starts at 0 / 3 although stages were won before: only what happens after
        // the last box counts.
        Assert.Equal("Clear 3 stages 0 / 3", Wanted());

        // Requires that the icon opened the list, reads the words of its first box and closes it
        // again for the next press.
        static string Wanted()
        {
            var popup = UIManager.GetUI<JewelBoxListPopup>()!;
            Assert.True(popup.IsActive);
            var words = string.Join(' ', popup.Object.Find<JewelBoxListItem>()!.Object.FindAll<Text>().Select(text => text.Value));
            popup.OnClickOk();
            return words;
        }
    }

    /// <summary>
    /// Turns a call with callbacks into one that waits: it steps the game until the first callback
    /// comes. The second callback, or no answer in time, fails the test.
    /// </summary>
    private static void Ask(Action<Action, Action> question)
    {
        var isAnswered = false;
        question(() => isAnswered = true, () => Assert.Fail("There is no answer."));
        Assert.True(Host.Current.StepUntil(() => isAnswered));
    }

    /// <summary>Without the stage itself.</summary>
    private static void Win(int stage, params (string Name, int Count)[] popped)
    {
        // The start must be answered before the end is sent, and Ask holds the order. A refusal
        // has no handler here and so ends as a missing answer.
        Ask((done, _) => Server.Request<PBGameStartResponse>(ServerAPI.GAME_START, new PBGameStartRequest { StageNo = stage }, _ => done()));
        Ask((done, _) => Server.Request<PBGameEndResponse>(ServerAPI.GAME_END, new PBGameEndRequest
        {
            StageNo = stage,
            Status = PBGameEndRequest.Won,
            ClearBonus = { popped.Select(kind => new PBBubbleBonus { BubbleType = kind.Name, Count = kind.Count }) },
        }, reply =>
        {
            // Progress is taken from the reply before the wait ends, so the caller finds feats and
            // stamps up to date.
            UserAchievement.UpdateUserAchievement(reply);
            done();
        }));
    }

    /// <summary>
    /// The buttons have to be shown and updated before the search, since the icon depends on the
    /// state of its event.
    /// </summary>
    private static SceneObject Icon<T>() where T : BaseSideButton
    {
        UIManager.ShowUI<HomeSideButtons>();
        EventManager.UpdateEventIcons();
        return UIManager.GetSideButton(typeof(T))!.Object;
    }

    /// <summary>
    /// Clicks the button component directly. The second before lets animations end, and the one
    /// after leaves time for the answer.
    /// </summary>
    private void Press(SceneObject thing)
    {
        Wait(1);
        thing.Need<Button>().Click();
        Wait(1);
    }

    private void Fail() => Backend.Answer = _ => new Answer(400, new PB.Common.PBFailResponse { ErrorCode = 1 });

    /// <summary>What the server couldn't do is told once.</summary>
    private void Close()
    {
        // Exactly one message may be visible; a failure told twice fails here, and after
        // confirming it none may be left.
        var message = Assert.Single(Host.Scenes.FindAll<BaseDialogue>(), dialogue => dialogue.Object.IsActiveInTree);
        message.OnClickOk();
        Wait(0.5f);
        Assert.DoesNotContain(Host.Scenes.FindAll<BaseDialogue>(), dialogue => dialogue.Object.IsActiveInTree);
    }

    /// <summary>How many presents an icon says that there are to be taken; null for none.</summary>
    private static string? Waiting(SceneObject icon) => icon.FindNamed("Waiting")?.Find<Text>()?.Value;

    /// <summary>How much of what the player sees that they got; null for nothing.</summary>
    private static string? Present()
    {
        // Reading closes the popup, so a second call gives null until something new is received.
        if (UIManager.GetUI<HomeNewItemPopup>() is not { IsActive: true } popup) return null;
        var count = popup.Object.FindNamed("Count")!.Need<Text>().Value;
        popup.OnClickClose();
        return count;
    }
}
