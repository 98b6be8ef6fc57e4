/*
 * Plays the town's letter box through its buttons: receiving one letter or all, failing and trying
 * again, a reply that comes late, and letters that run out. The constructor opens the town and
 * signs in, so a test without letters of its own gets the one the server gives a new player. Open
 * swaps the server's answer for a list of letters and shows the box; Press and Agree then tap a
 * row's button and the Ok of the dialogue in front.
 */
using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Home;
using PB.Letter;

namespace Zorpa.Tests;

/// <summary>The letter box in the town, with the server as it ships until a test has letters of its own.</summary>
public sealed class LetterBoxTests : RealServerTest
{
    public LetterBoxTests()
    {
        Localizator.PreInit();
        SampleTown.Open(Host);
        SignIn();
        UIManager.OnLoadHome();
        Host.Step();
    }

    private static HomeMessageBox Box => UIManager.GetUI<HomeMessageBox>()!;
    private static ScrollListLayoutGroup List => Box.Object.FindNamed("ScrollList")!.Need<ScrollListLayoutGroup>();
    private static Wallet Wallet => AppDirector.Player!.Wallet;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_is_new_finds_a_present(bool takesAll)
    {
        // The mark is lit until the box has been opened, not until the letter has been received.
        Assert.True(LetterMark.IsLit);
        var before = Wallet.Coins;
        Assert.Equal("Letter", Host.Tap(UIManager.GetUI<HomeBtnMenu>()!.Object.FindNamed("Letter")!)?.Name);
        Wait(1);
        Assert.False(LetterMark.IsLit);
        if (takesAll)
        {
            Host.Tap(Box.Object.FindNamed("AcceptAll")!);
            Agree();
            Assert.True(Box.Object.FindNamed("NoLetter")!.IsActive);
        }
        else
        {
            Press(0, "Receive");
            Assert.True(IsDone(0));
        }
        Assert.False(Box.Object.FindNamed("AcceptAll").Exists());
        Wait(3);
        Assert.Equal(before + 300, Wallet.Coins);
        Assert.Equal($"{Wallet.Coins:#,##0}", UIManager.GetUI<HomeTopBar>()!.Object.FindNamed("Coin")!.FindNamed("Inside")!.FindNamed("Text")!.Need<Text>().Value);

        PBHomeResponse? home = null;
        // Asks the server itself, so the 300 coins are checked where they are kept and not only in
        // the wallet on the screen. Free and paid coins are summed because the wallet counts both.
        Server.Request<PBHomeResponse>(ServerAPI.HOME_INFO, reply => home = reply);
        Wait(1);
        Assert.Equal((Wallet.Coins, 0), (home!.FreeCoin + home.PaidCoin, home.UserLetterBoxCount));
        Host.Tap(Box.Object.FindNamed("Close")!);
        Wait(1);
        Assert.True(!Box.IsActive && UIManager.IsActivated<HomeBtnMenu>());
    }

    /// <summary>Nothing is said or marked before the server has agreed.</summary>
    [Theory]
    [InlineData(PBLetterType.MissionReward, "gacha_ticket")]
    [InlineData(PBLetterType.Request, "churros")]
    public void After_a_failure_a_letter_can_be_received_again(PBLetterType type, string item)
    {
        Open(Letter(1, type, item));
        // The first pass is refused with 400, the second one succeeds with the same letter and
        // button. Only the sent churros bring a HomeUIMessage, and only in the second pass.
        foreach (var works in new[] { false, true })
        {
            Backend.Answer = call => works ? new Answer(200, new PBLetterReceiveResponse { LetterNo = 1, Churros = 5 }) : new Answer(400);
            Press(0, type == PBLetterType.Request ? "Send" : "Receive");
            // The ticket brings a dialogue to agree to in both passes; the churros letter doesn't.
            if (type != PBLetterType.Request) Agree();
            Assert.Equal((works, works && type == PBLetterType.Request), (IsDone(0), UIManager.IsActivated<HomeUIMessage>()));
            // The failure leaves a dialogue of its own, which is closed before the next pass.
            if (!works) Agree();
        }
    }

    [Fact]
    public void A_late_reply_marks_its_own_letter_wherever_the_list_is_by_then()
    {
        Open([.. Enumerable.Range(1, 40).Select(number => Letter(number, PBLetterType.MissionReward, "item_in_hammer"))]);
        var attempts = 0;
        // The first attempt gets no answer and the second one succeeds, so the reply arrives after
        // the list has moved on to row 30.
        Backend.Answer = _ => attempts++ == 0 ? null : new Answer(200, new PBLetterReceiveResponse { LetterNo = 1, Churros = 5 });
        Host.Tap(Row(0).FindNamed("Receive")!);
        List.ScrollToRow(30);
        Wait(2);
        Assert.Equal(2, attempts);
        // The mark must follow the letter and not the place on the screen: row 30 stays without
        // it, and row 0 has it once it is scrolled back.
        Assert.False(IsDone(30));
        List.ScrollToRow(0);
        Assert.True(IsDone(0));
        Assert.Equal(1, AppDirector.Player!.Inventory.GetItem("item_in_hammer"));
    }

    [Fact]
    public void A_letter_runs_out_by_the_time_of_its_list()
    {
        // Letter 40 has 62 seconds. The second that Open waits leaves 61, shown as 00:01 in hours
        // and minutes. The others have 90,000 seconds, or 25 hours, and show one day.
        Open([.. Enumerable.Range(1, 40).Select(number => Letter(number, PBLetterType.MissionReward, "coin", seconds: number == 40 ? 62 : 90_000))]);
        List.ScrollToRow(39);
        Assert.Equal("00:01", Time(39));
        List.ScrollToRow(0);
        Assert.Equal(Localizator.ToLocalString("#ui_letterbox_time_info", "1"), Time(0));
        Wait(63);
        List.ScrollToRow(39);
        Assert.Equal("00:00", Time(39));
        // Forgets the calls so far, so that the single path below comes from this press: a letter
        // that has run out asks for the list again instead of being received.
        Backend.Forget();
        Press(39, "Receive");
        Assert.Equal("/api/letterbox/list", Assert.Single(Backend.Paths));

        static string Time(int row) => Row(row).FindNamed("RemainDay")!.FindNamed("Text")!.Need<Text>().Value;
    }

    private void Open(params PBUserLetterBox[] letters)
    {
        // Answers every request with this list until the test sets another answer, so a test that
        // receives letters has to replace it after Open.
        Backend.Answer = _ => new Answer(200, new PBLetterBoxResponse { UserLetterBoxList = { letters } });
        UIManager.ShowUI<HomeMessageBox>();
        Wait(1);
    }

    private void Press(int row, string button)
    {
        Host.Tap(Row(row).FindNamed(button)!);
        Wait(1);
    }

    private void Agree()
    {
        // Picks the dialogue that is active in the tree, as the search can also find one that
        // isn't.
        Host.Tap(Host.Scenes.FindAll<BaseDialogue>().Find(dialogue => dialogue.Object.IsActiveInTree)!.Object.FindNamed("Ok")!);
        Wait(1);
    }

    private static SceneObject Row(int row) => List.GetElement(row)!.Object;

    private static bool IsDone(int row) => Row(row).FindNamed("Done").Exists();

    private static PBUserLetterBox Letter(long number, PBLetterType type, string item, long seconds = 90_000) => new()
    {
        LetterNo = number,
        LetterType = type,
        ItemId = item,
        ItemCount = 1,
        SenderName = "Juno",
        RemainTime = new Timestamp { Seconds = seconds },
    };
}
