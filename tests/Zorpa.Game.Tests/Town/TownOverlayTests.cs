/*
 * Opens the small home screens one by one and reads their named child objects, texts and flags.
 * The constructor enters HomeScene and begins the sample game for each case, since xUnit builds a
 * new instance every time. Screens come from UIManager or, for the notice, from a sample. Time is
 * moved on with Host.Step, so the step counts below are what measures how long a screen stays.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Small screens over the town.</summary>
public sealed class TownOverlayTests : GameTest
{
    public TownOverlayTests()
    {
        Enter("HomeScene");
        SampleGame.Begin();
    }

    [Fact]
    public void The_hand_moves_on_to_the_next_visitor_and_goes_in_its_own_time()
    {
        var hands = UIManager.ShowUI<HomeHands>()!;
        hands.StartMotion(Visitor(1));
        Host.Step(60);
        hands.StartMotion(Visitor(2));
        // No step lies between the second StartMotion and this line, so the hand has to jump to x
        // = 2 at once, in the middle of its first motion.
        Assert.Equal(2, hands.Object.FindNamed("Point")!.Transform.Position.X, 0.001f);
        // After these 100 steps 160 have passed since the first start. That the hand is still
        // active shows that the second start began its time anew; it goes between step 100 and 110
        // of that one.
        Host.Step(100);
        Assert.True(hands.IsActive);
        Host.Step(10);
        Assert.False(hands.IsActive);
    }

    [Theory]
    [InlineData(15, "A Bumpy Landing")]
    [InlineData(30, "Fresh from the Oven")]
    [InlineData(0, "")]
    public void A_zone_that_is_done_has_the_name_of_its_episode(int wonLast, string name)
    {
        var notice = HomeTownNotice.Sample.After(wonLast);
        Assert.Equal(name, notice.Object.FindNamed("Episode")!.Need<Text>().Value);
        Assert.True(notice.GetCurrentAnimationTime() > 3);
    }

    [Theory]
    [InlineData(ItemType.COIN, "Coins")]
    [InlineData(ItemType.RUBY, "Rubies")]
    [InlineData(ItemType.CHURROS, "")]
    public void What_is_missing_is_counted_and_the_popup_tells_where_there_is_more(ItemType type, string description)
    {
        var answers = new List<bool>();
        var popup = UIManager.ShowUI<HomeKeyNotEnoughPopup>()!;
        popup.ShowPopup(HomeKeyNotEnoughPopup.CharacterType.Vinsa, MasterData.ItemTypeToId(type), 123456, answers.Add);
        string[] descriptions = ["Any", "Coins", "Rubies"];
        // Names for which Exists() holds are joined, so a single word also proves that the other
        // two are out. CHURROS has no place of its own and leaves an empty string.
        Assert.Equal(description, string.Join(' ', descriptions.Where(name => popup.Object.FindNamed(name).Exists())));

        var counts = popup.Object.FindNamed("Counts")!;
        var (plate, required) = (counts.FindNamed("Plate")!.Area!, counts.FindNamed("Required")!.Area!);
        Assert.Equal("123456", required.Object.Need<Text>().Value);
        // The plate has to follow the width of the number: position plus full width of the number
        // must meet position plus half the width of the plate.
        Assert.Equal(
            required.Transform.LocalPosition.X + required.Size.X, plate.Transform.LocalPosition.X + plate.Size.X / 2, 0.01f);

        // OK answers true and leaves the popup open; only closing shuts it, and that answers false
        // as well. The list therefore holds both answers, in this order.
        popup.OnClickOk();
        Assert.True(popup.IsActive);
        popup.OnClickClose();
        Assert.Equal((false, "True False"), (popup.IsActive, string.Join(' ', answers)));
    }

    [Fact]
    public void A_touch_anywhere_takes_the_short_way_in_this_town_only()
    {
        UIManager.ShowUI<HomeInteractionGuide>();
        Host.Step();
        Host.Tap(new Vector2(300, 700));
        Assert.True(CharacterInteractionFsmComponent.CharacterInteractionSkip);
        // The flag is static and would outlive the scene, so entering the town again has to set it
        // back.
        Enter("HomeScene");
        Assert.False(CharacterInteractionFsmComponent.CharacterInteractionSkip);
    }

    private static HomeCharacter Visitor(float x)
    {
        var visitor = new SceneObject("Visitor").Add<HomeCharacter>();
        visitor.Transform.Position = new Vector3(x, 0, 3);
        return visitor;
    }
}
