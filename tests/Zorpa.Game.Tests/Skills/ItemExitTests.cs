/*
 * Takes an item in hand, ends its use in one of many ways, and checks that the board can be
 * touched again, that the count is right and that the log is empty. Choose and AssertHeld make
 * sure that there is something to let go; AssertNothingHeld looks at the result once the
 * animations have had their time. Leaving the stage is checked by AssertStageCanBeLeft instead, as
 * no board remains to be played.
 */
namespace Zorpa.Tests;

/// <summary>Whatever ends the use of an item, the stage can be played and touched afterwards.</summary>
public sealed class ItemExitTests : ItemTest
{
    /// <summary>
    /// Three items by eight ways make 24 cases, and a new way needs a branch in the switch below,
    /// or the item stays in hand.
    /// </summary>
    public static TheoryData<string, string> Ways => new(
        from item in new[] { ItemIDs.INGAME_HAMMER, ItemIDs.INGAME_HAMMER_BIG, ItemIDs.INGAME_CHANGE }
        from way in new[] { "used", "put back", "paused by its button", "paused by the back key", "won", "lost", "continue offered", "stage left" }
        select (item, way));

    public ItemExitTests() => Begin("""
        a   b
          c
        d   e
        """);

    [Theory]
    [MemberData(nameof(Ways))]
    public void Nothing_stays_locked(string item, string way)
    {
        Choose(item);
        AssertHeld();
        switch (way)
        {
            // The change is completed by choosing a bubble at the shooter, while the hammers need
            // a cell of the board.
            case "used" when item == ItemIDs.INGAME_CHANGE: Click<BubbleChangeHolder>("Slot1"); break;
            case "used": Tap(At(1, 0)); break;
            case "put back": TapBeside(); break;
            case "paused by its button": UIManager.GetUI<InGameTopBg>()!.OnClickPause(); break;
            case "paused by the back key": UIManager.GetUI<InGameTopBg>()!.CheckShowPause(); break;
            case "won": Game.IngameItem.OnGameWin(); break;
            case "lost": Game.IngameItem.OnGameForceLoseImmediately(); break;
            case "continue offered": Bar.OnGameContinueOpen(); break;
            case "stage left":
                AssertStageCanBeLeft();
                return;
        }
        // A pause stops the clock at 0, so the stage must be continued before the wait below can
        // bring anything to its end.
        if (way.StartsWith("paused", StringComparison.Ordinal))
        {
            Wait(0.5f);
            Assert.Equal(0, Host.Clock.Scale);
            Click<InGamePause>("Continue");
        }
        Wait(3);
        AssertNothingHeld();
        // Only a completed use costs one of the two; all other ways give the item back.
        Assert.Equal(way == "used" ? 1 : 2, Player.Inventory.GetItem(item));
        Assert.Empty(Logged);
    }

    /// <summary>Such as the second tap of somebody who bought it in a hurry.</summary>
    [Fact]
    public void A_finger_that_lay_there_before_puts_nothing_back()
    {
        // The finger goes down before the item is chosen and up afterwards. Its release must not
        // pass for a tap beside the board, which would put the hammer back.
        Host.Touches.Press(1, new(5, 5));
        Choose(ItemIDs.INGAME_HAMMER);
        Host.Touches.Release(1);
        Wait(0.5f);
        AssertHeld();
    }

    [Theory]
    [InlineData(0.3f)]
    [InlineData(0.9f)]
    public void A_hammer_in_the_air_is_not_interrupted_but_the_stage_can_be_left(float seconds)
    {
        Choose(ItemIDs.INGAME_HAMMER);
        Tap(At(1, 0));
        Wait(seconds);
        // While the hammer flies, the back key opens no pause, but changing the scene must still
        // work and free the touches.
        UIManager.GetUI<InGameTopBg>()!.CheckShowPause();
        Assert.False(UIManager.IsActivated<InGamePause>());
        AssertStageCanBeLeft();
    }

    /// <summary>A boss waits for no hammer, and the player may go on after it.</summary>
    [Fact]
    public void The_last_hammer_is_gone_although_a_continue_is_offered_during_its_stroke()
    {
        // With a single hammer, the slot tells whether it was spent: it must be Empty even though
        // the continue opens 0.3 seconds into the stroke.
        Player.Inventory.SetItem(ItemIDs.INGAME_HAMMER, 1);
        Choose(ItemIDs.INGAME_HAMMER);
        Tap(At(1, 0));
        Wait(0.3f);
        Bar.OnGameContinueOpen();
        Wait(3);
        Assert.Equal("Empty", Slot(ItemIDs.INGAME_HAMMER).Object.Need<Animator>().State);
    }

    private void AssertStageCanBeLeft()
    {
        Host.Scenes.Enter("Elsewhere", []);
        Wait(0.1f);
        // The group above the canvas decides whether the whole interface takes touches; left
        // locked, it would block the next scene as well.
        Assert.True(UIManager.GetCanvasTransform(UICanvasType.UI)!.FindAbove<Group>()!.IsInteractive);
        Assert.Empty(Logged);
    }
}
