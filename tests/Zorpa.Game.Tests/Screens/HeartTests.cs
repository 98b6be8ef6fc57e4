/*
 * Follows hearts from a finished mission into the HomeHeartButton: the flying swarm, the gauge, a
 * present for each level filled, and the callback at the end. Receive starts such a flow at level
 * 3, while the wallet is set beforehand to the state after it. Tests step the clock with Wait and
 * look at the count, the popups and the busy flags on the way, because a flag left standing would
 * keep the town from listening.
 */
using System.Numerics;
using PB.Item;

namespace Zorpa.Tests;

/// <summary>Hearts of the visitors, and what they bring.</summary>
public sealed class HeartTests : TownTest
{
    private readonly HomeHeartButton _button;
    /// <summary>
    /// How often the end callback of OnMissionReward has run; 1 after a finished flow, 0 if it was
    /// cut off.
    /// </summary>
    private int _ends;

    public HeartTests()
    {
        Open();
        AppDirector.Player!.Wallet.SetHeart(14, 3);
        _button = UIManager.ShowUI<HomeHeartButton>()!;
    }

    /// <summary>
    /// The full gauge is 127 wide: 14 of 20 hearts give 0.7 * 127 = 88.9, and 12 of 10 stop at 127
    /// instead of running over.
    /// </summary>
    [Theory]
    [InlineData(0, 1, "0/10", 0)]
    [InlineData(14, 3, "14/20", 88.9f)]
    [InlineData(12, 1, "12/10", 127)]
    public void The_gauge_is_as_full_as_the_level_is_far(int hearts, int level, string count, float width)
    {
        AppDirector.Player!.Wallet.SetHeart(hearts, level);
        _button.Invalidate();
        Assert.Equal(count, Count);
        Assert.Equal(width, _button.Object.FindNamed("Fill")!.Area!.Size.X, 0.01f);
    }

    /// <summary>
    /// The values lie on both sides of each border: up to 10 is small, 11 to 50 medium, from 51
    /// large.
    /// </summary>
    [Theory]
    [InlineData(10, "TrailSmall")]
    [InlineData(11, "TrailMedium")]
    [InlineData(50, "TrailMedium")]
    [InlineData(51, "TrailLarge")]
    public void More_hearts_fly_in_a_larger_swarm(int gain, string trail)
    {
        Receive(0, gain);
        // Looks while the swarm is in the air, when there has to be exactly one trail.
        Wait(1.3f);
        Assert.Equal(trail, Assert.Single(_button.Object.FindAll<BezierRectEffectMover>()).Object.Name);
    }

    /// <summary>The wallet knows the end of it from the beginning.</summary>
    [Fact]
    public void Every_full_heart_is_a_present_that_waits_to_be_taken()
    {
        AppDirector.Player!.Wallet.SetHeart(5, 5);
        Receive(14, 5, "ruby", "coin");
        // Drawing the button again must not jump ahead to the wallet's 5 hearts of level 5. The
        // gauge goes on from 14/20.
        _button.Invalidate();
        Assert.Equal("14/20", Count);

        // Level 3 fills at 20 and brings the rubies, level 4 at 30 and brings the coins. The last
        // 5 hearts then stand at 5/40 in level 5.
        foreach (var (present, full) in new[] { ("Rubies", "20/20"), ("Coins", "30/30") })
        {
            Assert.True(Host.StepUntil(UIManager.IsActivated<HomeHeartReward>));
            Assert.Equal(full, Count);
            var popup = UIManager.GetUI<HomeHeartReward>()!.Object;
            Assert.Contains(present, popup.FindNamed("Description")!.Need<Text>().Value);
            Wait(1);
            // One second after the popup appears a tap on Ok is still ignored; after another
            // second it closes.
            Host.Tap(popup.FindNamed("Ok")!);
            Assert.True(popup.IsActive, "Nobody has seen it yet.");
            Wait(1);
            Assert.Equal((true, false), (UIManager.IsBusy, Home.EnableGlobalAction));
            Host.Tap(popup.FindNamed("Ok")!);
            // Global actions are back as soon as the popup closes, though the mission counts as
            // busy until the gauge has come to rest.
            Assert.Equal((false, true, true), (popup.IsActive, HomeCharacter.IsMissionBusy, Home.EnableGlobalAction));
        }
        Assert.Equal(0, _ends);
        Wait(1.5f);
        Assert.Equal(("5/40", 1, false), (Count, _ends, UIManager.IsActivated<HomeHeartReward>()));
        Assert.False(UIManager.IsBusy || HomeCharacter.IsMissionBusy);
    }

    [Fact]
    public void A_present_that_something_else_closes_holds_nobody_up()
    {
        AppDirector.Player!.Wallet.SetHeart(0, 4);
        Receive(14, 0, "ruby");
        Assert.True(Host.StepUntil(UIManager.IsActivated<HomeHeartReward>));
        // The popup goes without its Ok, and the flow still has to reach its callback and release
        // the flags.
        UIManager.CloseAll();
        Wait(2);
        UIManager.ShowUI<HomeHeartButton>();
        Assert.Equal(("0/30", 1, false, true), (Count, _ends, UIManager.IsBusy, Home.EnableGlobalAction));
    }

    /// <summary>
    /// The three times cut the flow off at different stages of its course.
    /// </summary>
    [Theory]
    [InlineData(0.5f)]
    [InlineData(2.5f)]
    [InlineData(6)]
    public void Who_leaves_the_town_meanwhile_comes_back_to_one_that_listens(float seconds)
    {
        AppDirector.Player!.Wallet.SetHeart(2, 4);
        Receive(14, 2, "ruby");
        Wait(seconds);
        UIManager.ResetUiInstance();
        ComeHome(SampleTown.UsualStages, justWon: 0);
        UIManager.ShowUI<HomeHeartButton>();
        Wait(3);
        Assert.Equal((false, false, true), (UIManager.IsBusy, HomeCharacter.IsMissionBusy, Home.EnableGlobalAction));
        // The wallet's own state is shown, 2 hearts of level 4, and the callback of the abandoned
        // flow doesn't run.
        Assert.Equal(("2/30", 0), (Count, _ends));
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_tap_tells_what_hearts_are_good_for()
    {
        Host.Tap(_button.Object.FindNamed("Button")!);
        Host.Step(2);
        Assert.True(IsTold());
        Wait(5);
        Assert.False(IsTold());
        Host.Tap(_button.Object.FindNamed("Button")!);
        Host.Step(30);
        // The second time the words are tapped away, well before the time after which they vanish
        // by themselves.
        Host.Tap(_button.Object.FindNamed("Info")!);
        Assert.False(IsTold());

        bool IsTold() => _button.Object.FindNamed("Info").Exists();
    }

    /// <summary>Until new photos bring new wishes.</summary>
    [Theory]
    [InlineData(true, "#ui_home_heart_full")]
    [InlineData(false, "#ui_home_heart_info")]
    public void The_last_heart_is_full_while_nobody_has_a_wish(bool isOver, string words)
    {
        // Level 5 holds 40 hearts, so this is a full gauge. Which words appear then depends on
        // UserMissionCleared.
        AppDirector.Player!.Wallet.SetHeart(40, 5);
        EventManager.UserEventInfo = new PB.UserContent.PBUserContentResponse { UserMissionCleared = isOver };
        Host.Tap(_button.Object.FindNamed("Button")!);
        Host.Step(2);
        Assert.Equal(Localizator.ToLocalString(words), Told);
    }

    [Fact]
    public void The_last_heart_tells_when_it_fills()
    {
        AppDirector.Player!.Wallet.SetHeart(40, 5);
        _button.OnMissionReward(new Vector3(1, 1, 0), 36, 40, 5, null, () => _ends++);
        // The four hearts from 36 to 40 are still under way here, so nothing may be told yet.
        Wait(2.5f);
        Assert.Null(Told);
        Wait(1);
        Assert.Equal((1, Localizator.ToLocalString("#ui_home_heart_full")), (_ends, Told));
    }

    private string? Told => _button.Object.FindNamed("Info")?.Find<Text>()?.Value;

    private string Count => _button.Object.FindNamed("Count")!.Need<Text>().Value;

    /// <summary>
    /// A fraction of a step is cut off.
    /// </summary>
    private void Wait(float seconds) => Host.Step((int)(seconds * Clock.StepsPerSecond));

    /// <summary>
    /// The flow starts at level 3 whatever the wallet says. One present is needed for each level
    /// filled on the way, in that order.
    /// </summary>
    private void Receive(int before, int after, params string[] presents) => _button.OnMissionReward(
        new Vector3(1, 1, 0), before, after, 3, [.. presents.Select(id => new PBItemReward { ItemId = id, Count = 3 })], () => _ends++);
}
