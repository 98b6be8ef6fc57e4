/*
 * Checks screens that put a photo, a visitor or a reward in the foreground, all within an opened
 * town. The tests step the clock to moments just before and after a change, so their waits are
 * tied to the length of the animations. Several also look at what lies behind the screen: the mark
 * on the album button, the visitor in the town, or Home.EnableGlobalAction, which must be given
 * back on closing.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Screens that show a photo or a visitor at its best.</summary>
public sealed class VisitorScreenTests : TownTest
{
    public VisitorScreenTests() => Open();

    [Theory]
    [InlineData("photo_first_bread", 3.8f)]
    [InlineData("photo_snowman", 4.7f)]
    [InlineData("photo_last_star", 4.7f)]
    public void A_new_photo_tells_its_story_and_goes_into_the_album_once(string id, float seconds)
    {
        var menu = UIManager.ShowUI<HomeBtnMenu>()!;
        // Clears the mark first, so that finding it at the end proves that this photo has set it.
        menu.HideAlbumNewMark();
        var closed = 0;
        var screen = UIManager.ShowUI<SNSLoading>()!;
        screen.OnCloseUICallback = () => closed++;
        screen.SetPhotoId(id);
        // The story ends at the given second. The hint to tap must be missing 0.1 seconds before
        // that and present 0.1 seconds after it.
        Wait(seconds - 0.1f);
        Assert.Null(screen.Object.FindNamed("TapToContinue"));
        // The back key comes while the story is still being told and must not close the screen.
        screen.OnBackKey();
        Wait(0.2f);
        Assert.NotNull(screen.Object.FindNamed("TapToContinue"));
        Wait(0.2f);
        Assert.Equal(Localizator.ToLocalString($"#{id}_desc"), screen.Object.FindNamed("Desc")!.Need<Text>().Value);

        // Two taps in a row must close the screen and call the callback only once.
        Host.Tap(screen.Object.FindNamed("TouchArea")!);
        Host.Tap(screen.Object.FindNamed("TouchArea")!);
        Wait(2);
        Assert.Equal((false, 1), (screen.IsActive, closed));
        Assert.True(menu.Object.FindNamed("Album", withInactive: true)!.FindNamed("New", withInactive: true)!.IsActive);
    }

    [Fact]
    public void A_new_photo_flies_to_the_album_wherever_its_button_stands()
    {
        var menu = UIManager.ShowUI<HomeBtnMenu>()!;
        // Hiding two of the buttons may move the others, so the flight has to aim at where the
        // album button stands now.
        foreach (var button in new[] { "Letter", "Friends", "Gacha" })
            menu.Object.FindNamed(button, withInactive: true)!.IsActive = button == "Gacha";
        var screen = UIManager.ShowUI<SNSLoading>()!;
        screen.SetPhotoId("photo_first_bread");
        Wait(5);
        Host.Tap(screen.Object.FindNamed("TouchArea")!);
        // Late enough for the photo to have reached the button, but before the screen is gone.
        Wait(0.67f);
        Assert.InRange(Vector3.Distance(menu.AlbumButton, screen.Object.FindNamed("Photo")!.Transform.Position), 0, 0.1f);
        Wait(1);

        UIManager.ShowUI<SNSLoading>()!.SetPhotoId("photo_landing");
        Wait(5);
        // The screen is used again, so the photo must be back in the middle and not where its last
        // flight ended.
        Assert.Equal(0, screen.Object.FindNamed("Photo")!.Transform.Position.X, 0.01f);
    }

    [Fact]
    public void A_visitor_who_appears_greets_the_player_in_the_town()
    {
        var visitor = SampleVisitor.Place("durva_basic");
        var popup = UIManager.ShowUI<HomeCharacterAppear>()!;
        popup.Appear("durva_basic");
        Wait(1);
        Host.Tap(popup.Object.FindNamed("Background")!);
        Wait(1);
        Assert.Equal((false, true), (popup.IsActive, visitor.IsCurrentAnimationName("Good")));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_town_waits_while_somebody_is_looked_at(bool isClosedByPlayer)
    {
        CharacterManager.AddCharacter("pesko_basic", 1);
        CharacterManager.AddCharacter("pesko_captain", 1);
        // Two visitors stand in the town: one is looked at, the other shows whether the town
        // waits.
        var (other, visitor) = (SampleVisitor.Place("pesko_basic"), SampleVisitor.Place("pesko_captain"));
        var screen = UIManager.ShowUI<HomeCostumeEditList>()!;
        screen.InitList(visitor, isLongTab: true);
        Wait(1);
        Assert.Equal(("Captain Pesko", false), (Title(), Home.EnableGlobalAction));
        Host.Tap(screen.Object.FindAll<HomeCostumeSlot>()[0].Object);
        Assert.Equal(Localizator.ToLocalString("#pesko_basic_name"), Title());
        // Long enough that the other visitor would have set off if the town weren't waiting.
        Wait(5);
        Assert.False(other.IsMoving);

        if (isClosedByPlayer)
        {
            Host.Tap(screen.Object.FindNamed("Close")!);
            Wait(0.3f);
            // Closing by hand plays an animation, and the lock holds until it ends, between 0.3
            // and 0.6 seconds. CloseAll must release it at once.
            Assert.False(Home.EnableGlobalAction);
            Wait(0.3f);
        }
        else UIManager.CloseAll();
        Assert.Equal((false, true), (screen.IsActive, Home.EnableGlobalAction));
        Assert.True(Host.StepUntil(() => other.IsMoving), "It stands there for ever.");

        string Title() => screen.Object.FindNamed("Title")!.Need<Text>().Value;
    }

    [Fact]
    public void The_way_to_the_next_friend_is_told_in_steps()
    {
        var thing = Showcase.Open(Host, "home_rewardgraph").Thing!;
        var graph = thing.Need<HomeRewardGraph>();
        graph.InitGauge(5);
        // Five steps of 84 make a bar 420 wide, from -210 to 210. The marks stand at its four
        // inner borders, the first at -210 + 84 = -126.
        Assert.Equal([-126, -42, 42, 126], Marks("BaseSteps"));
        graph.ApplyGaugeImmediatly(0);
        Assert.Equal([-210], Marks("GaugeSteps"));
        // Goes from step 3 to 4 after a delay of 0.5 seconds and takes 1 second, so after 1 second
        // it is halfway, at 3.5 * 84 = 294.
        graph.ApplyGauge(3, 4, 0.5f, 1);
        Wait(1);
        Assert.Equal(3.5f * 84, thing.FindNamed("Gauge")!.Area!.Size.X, 5f);
        Wait(1);
        // The rider stands at the end of the gauge: -210 + 4 * 84 = 126. The reward stirs only at
        // the fifth and last step.
        Assert.Equal((4 * 84, 126, "Default"), Reached());
        graph.ApplyGauge(4, 5, 0, 1);
        Wait(1.2f);
        Assert.Equal((5 * 84, 210, "Reward"), Reached());
        graph.ResetGauge();
        Assert.Equal((0, "Default"), (thing.FindNamed("Gauge")!.Area!.Size.X, thing.FindNamed("Reward")!.Need<Animator>().State));

        IEnumerable<float> Marks(string row) =>
            thing.FindNamed(row)!.Children.Where(mark => mark.IsActive).Select(mark => mark.Area!.AnchoredPosition.X);

        (float, float, string?) Reached() => (thing.FindNamed("Gauge")!.Area!.Size.X, thing.FindNamed("RiderOn")!.Area!.AnchoredPosition.X,
            thing.FindNamed("Reward")!.Need<Animator>().State);
    }

    /// <summary>
    /// Rounds, because a product of floats can end up just below a whole number, and a plain cast
    /// would then lose a step.
    /// </summary>
    private void Wait(float seconds) => Host.Step((int)MathF.Round(seconds * Clock.StepsPerSecond));
}
