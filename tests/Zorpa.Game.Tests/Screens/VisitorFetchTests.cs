/*
 * Follows a drawn visitor through its screens: HomeGachaAction shows the saucer that the player
 * pulls, HomeGachaGet introduces the visitor, and HomeGachaAppear shows the result with its
 * buttons. Draw adds the visitor and opens the result; a test then either starts the flight with
 * OnDragEnd or jumps over it with Flight.Skip. Home.EnableGlobalAction is shared by these screens
 * and must be true again at the end, or the player stays locked.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>From the reply of a draw to the next one.</summary>
public sealed class VisitorFetchTests : ScreenTest
{
    private const string Product = "gacha_ruby";

    public VisitorFetchTests()
    {
        SampleGame.Begin();
        UIManager.OnLoadIntro();
    }

    private static HomeGachaAction Flight => UIManager.GetUI<HomeGachaAction>()!;

    /// <summary>
    /// The visitor is added before the result gets its data, so the screen finds the new amount.
    /// Input at home is locked here, which lets the tests see whether the screens unlock it again.
    /// </summary>
    private static HomeGachaAppear Draw(string id, int amount, int nextGrade = 0, bool isMaxLevel = false)
    {
        CharacterManager.AddCharacter(id, amount);
        // As whoever asks for the price leaves it.
        Home.EnableGlobalAction = false;
        var result = UIManager.ShowUI<HomeGachaAppear>()!;
        result.SetData(1, Product, id, nextGrade, isMaxLevel);
        return result;
    }

    /// <summary>
    /// FindNamed may give null, which counts as not seen.
    /// </summary>
    private static bool IsSeen(Component screen, string name) => screen.Object.FindNamed(name).Exists();

    private void Wait(float seconds) => Host.Step((int)(seconds * Clock.StepsPerSecond));

    [Theory]
    [InlineData(-200, false)]
    [InlineData(150, false)]
    [InlineData(-320, true)]
    public void Only_who_pulls_far_enough_lets_the_saucer_go(int distance, bool isOff)
    {
        Draw("fenlo_basic", amount: 1);
        var middle = Host.Display.Size / 2;
        // Distances are given for a screen 1136 units high and scaled to the real display. At
        // twice that height, -320 becomes -640 pixels.
        var pixels = Host.Display.Size.Y / 1136;
        // A pull of -200 is too short and 150 goes the wrong way, so the arrow stays. Only -320
        // starts the flight, after which it can be skipped.
        Host.Drag(middle, middle + new Vector2(0, distance * pixels), 0.2f);
        Assert.Equal((isOff, !isOff), (IsSeen(Flight, "Skip"), IsSeen(Flight, "NormalArrow")));
    }

    [Fact]
    public void It_flies_hatches_and_introduces_itself_and_then_the_buttons_answer()
    {
        var result = Draw("fenlo_basic", amount: 1);
        Flight.OnDragEnd(isStart: true);
        Assert.True(Host.StepUntil(() => UIManager.IsActivated<HomeGachaGet>(), limit: 12 * Clock.StepsPerSecond));
        Assert.False(Flight.IsActive);
        // The introduction closes by itself within this time, without a tap.
        Wait(3.6f);
        Assert.False(UIManager.IsActivated<HomeGachaGet>());
        Assert.Equal((true, "Fenlo"), (IsSeen(result, "New"), result.Object.FindNamed("Name")!.Find<Text>()!.Value));

        // This first click comes too early and must be ignored. Only after another 2.7 seconds do
        // the buttons answer and is the lock gone.
        result.OnClickClose();
        Assert.True(result.IsActive);
        Wait(2.7f);
        Assert.True(Home.EnableGlobalAction);
        result.OnClickClose();
        Assert.False(result.IsActive);
        Assert.Empty(Logged);
    }

    /// <summary>What was still to come of a flight that the player didn't want to see never reaches the next one.</summary>
    [Fact]
    public void A_skipped_flight_is_over()
    {
        var result = Draw("fenlo_basic", amount: 1);
        Flight.OnDragEnd(isStart: true);
        Wait(0.5f);
        Flight.Skip();
        Assert.Equal((false, false, true), (Flight.IsActive, UIManager.IsActivated<HomeGachaGet>(), IsSeen(result, "New")));
        // The same screen gets a second draw while steps of the skipped flight might still be
        // pending.
        result.SetData(1, Product, "gavri_basic", 0, isMaxLevel: false);
        // As long as a whole flight may take in the test above, so a leftover step would have
        // shown itself by now. The saucer must still wait to be pulled.
        Wait(12);
        Assert.True(IsSeen(Flight, "NormalArrow"));
        Assert.False(UIManager.IsActivated<HomeGachaGet>());
    }

    [Theory]
    [InlineData(1, false, false, false)]
    [InlineData(2, false, false, false)]
    [InlineData(3, false, true, false)]
    [InlineData(25, true, false, true)]
    public void Who_comes_again_grows_or_brings_a_present(int amount, bool isMaxLevel, bool hasGrown, bool hasPresent)
    {
        // In these cases the third copy makes the visitor grow, the second doesn't, and one at the
        // highest level brings a present instead.
        var result = Draw("gavri_basic", amount, isMaxLevel: isMaxLevel);
        Flight.Skip();
        Wait(2);
        Assert.Equal((hasGrown, hasPresent), (UIManager.IsActivated<HomeGachaLevelUp>(), UIManager.IsActivated<StageClearRewardPopup>()));
        Assert.Equal(CharacterManager.GetCharacter("gavri_basic")!.ExpRatio, result.Object.FindNamed("Gauge")!.Need<Slider>().Value);
    }

    [Theory]
    [InlineData(0, Product, true, false)]
    [InlineData(2, Product, true, true)]
    [InlineData(2, "sold_out", false, false)]
    public void One_more_is_offered_where_it_can_be_bought(int nextGrade, string product, bool isOffered, bool isRare)
    {
        var result = Draw("gavri_basic", amount: 2);
        // Replaces the data that Draw has set, so that product and grade come from the case. A
        // product that can't be bought shows "Ok" in place of "More", and then even grade 2 gives
        // no hint.
        result.SetData(1, product, "gavri_basic", nextGrade, isMaxLevel: false);
        Flight.Skip();
        Assert.Equal((isOffered, !isOffered, isRare), (IsSeen(result, "More"), IsSeen(result, "Ok"), IsSeen(result, "Hint")));
        Assert.Equal(isRare, HomeGachaAppear.RareOneMore);
    }

    /// <summary>The saucer's screen would be empty when there is nobody to be called.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_visitor_from_a_letter_leads_to_the_saucer_while_one_flies(bool isFlying)
    {
        HomeGacha.Sample.Alone();
        // Without event content nobody can be called, so the button only closes the result.
        // Otherwise it leads on to HomeGacha.
        if (!isFlying) EventManager.EventInfo = null;
        UIManager.CloseAll();
        EventManager.OnGachaFromMessageBox("fenlo_basic");
        Flight.Skip();
        Wait(3);
        UIManager.GetUI<HomeGachaAppear>()!.OnClickOk();
        Assert.Equal((false, isFlying), (UIManager.IsActivated<HomeGachaAppear>(), UIManager.IsActivated<HomeGacha>()));
    }

    /// <summary>However it ends: closed in the middle, or with an error.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Nothing_stays_locked(bool isClosed)
    {
        var visitor = CharacterManager.InstantiateCharacter("fenlo_basic")!;
        // The error case hands back a visitor that has lost its InGameCharacter, so that the draw
        // which follows runs into trouble.
        if (!isClosed) visitor.Object.Need<InGameCharacter>().Destroy();
        CharacterManager.CollectCharacter(visitor);
        Host.Step();
        var result = Draw("fenlo_basic", amount: 1);
        if (isClosed) UIManager.CloseAll();
        else Flight.Skip();
        // An error must have been logged in the second case and none in the first, which proves
        // that both ways out were really taken.
        Assert.Equal(isClosed, Logged.Count == 0);
        Wait(3);
        Assert.True(Home.EnableGlobalAction);
        result.OnClickOk();
        Assert.False(result.IsActive);
    }
}
