/*
 * Plays item uses on small boards and checks which bubbles are struck, what the shooter holds and
 * what stays in the inventory. Begin deals the board, stocks two of each item it names and waits
 * until items are usable; what a test changes about the stage or the chosen start items is set
 * ahead of it. After that a slot is chosen and a target tapped, or a lesson is run directly on the
 * item. Results are read after a wait, because the strike and the colour change play out over many
 * steps.
 */
using System.Numerics;
using PB.Stage;

namespace Zorpa.Tests;

/// <summary>What items do, and what the player has of them afterwards.</summary>
public sealed class ItemUseTests : ItemTest
{
    /// <summary>
    /// The middle place of the drawing is At(2, 0), with c below it and b above it, so a hit there
    /// covers a column with ice in its centre.
    /// </summary>
    private const string Icy = """
        a   b   a
          i   d
        c   i   c
          a   f
        b   c   b
        """;

    /// <summary>
    /// At(0, 0) is d, the lowest of the left column, At(0, 1) is the a above it, and c is At(1, 0)
    /// in the next column.
    /// </summary>
    private const string Plain = """
        a   b
          c
        d   e
        """;

    [Theory]
    [InlineData(ItemIDs.INGAME_HAMMER, "c Ice b")]
    [InlineData(ItemIDs.INGAME_HAMMER_BIG, "c Ice a b")]
    public void A_hammer_strikes_a_column_and_a_big_one_all_that_lies_in_it(string item, string struck)
    {
        Begin(Icy);
        // The names are fixed before the strike, from the lowest cell up. A normal bubble is
        // written as its colour sign, another one as its type, which is how "c Ice b" comes about.
        var column = new[] { At(2, -1), At(2, 0), At(2, 1) }.SelectMany(cell => cell.GetBubbles())
            .Select(bubble => (Bubble: bubble, Name: bubble.BubbleType == BubbleType.Normal ? $"{Sign(bubble.ID)}" : $"{bubble.BubbleType}")).ToList();
        // Kept by reference, so that a hit beside the column shows up later.
        var others = Game.Grid.AllBubbles.Except(column.Select(thing => thing.Bubble)).ToList();
        Choose(item);
        Tap(At(2, 0));
        Wait(5);
        Assert.Equal(struck, string.Join(' ', column.Where(thing => thing.Bubble.IsCollected).Select(thing => thing.Name)));
        Assert.DoesNotContain(others, bubble => bubble.IsCollected);
    }

    [Fact]
    public void A_hammer_gives_back_the_turn_then_the_flow_and_then_the_screens()
    {
        Begin(Icy);
        Choose(ItemIDs.INGAME_HAMMER);
        Tap(At(2, 0));
        var picked = Host.Clock.GameTime;
        // The entries run from first to last and share one clock that starts at the tap. 0.8
        // therefore means 0.2 seconds after the skill cycle was seen at 0.6, not 0.8 after it.
        List<double> times =
        [
            TimeUntil(() => Game.Cycle.IsSkillCycle()),
            TimeUntil(() => !Game.Cycle.IsWaiting()),
            TimeUntil(() => !Game.Cycle.IsSkillArrangeWaiting()),
            TimeUntil(() => UIManager.GetCanvas(Bar)!.Object.FindAbove<Group>()!.IsInteractive),
        ];
        Assert.Equal([0.6, 0.8, 1.3, 1.4], times);

        double TimeUntil(Func<bool> condition)
        {
            Assert.True(Host.StepUntil(condition));
            // Rounding to a tenth keeps the length of a single step out of the comparison.
            return Math.Round(Host.Clock.GameTime - picked, 1);
        }
    }

    [Fact]
    public void A_colour_is_chosen_that_neither_ball_has()
    {
        Map.StageBubbleTypeCount = 5;
        Begin(Icy);
        List<BubbleID?> balls = [Game.Shooter.ShootBubbleId, Game.Shooter.NextBubbleId];
        Choose(ItemIDs.INGAME_CHANGE);
        var offered = UIManager.GetUI<BubbleChangeHolder>()!.Object.FindAll<Bubble>();
        // Of five colours, those of the two balls are left out: three are offered when the balls
        // differ, four when they are alike.
        Assert.Equal(5 - balls.Distinct().Count(), offered.Count);
        Assert.DoesNotContain(offered, bubble => balls.Contains(bubble.ID));
        // The colour is noted before the tap, so the check does not depend on what becomes of the
        // offered bubble.
        var chosen = offered[1].ID;
        Host.Tap(offered[1].Object.FindAbove<Button>()!.Object);
        Wait(1);
        Assert.Equal(chosen, Game.Shooter.ShootBubbleId);
    }

    /// <summary>A stage that ends here, for whatever reason, is reported with what was used in it.</summary>
    [Theory]
    [InlineData(ItemIDs.INGAME_HAMMER)]
    [InlineData(ItemIDs.INGAME_CHANGE)]
    public void What_was_used_stands_in_the_report_that_the_device_keeps(string item)
    {
        Begin(Icy);
        Choose(item);
        // Paint needs a colour from its holder, the hammer a cell on the board; both have to be
        // confirmed before a use counts.
        if (item == ItemIDs.INGAME_CHANGE) Click<BubbleChangeHolder>("Slot1");
        else Tap(At(2, 0));
        Wait(1);
        Assert.Equal([new PBUsedItem { ItemId = item, Amount = 1 }], StageManager.LoadRequest()!.UsedItems);
    }

    [Fact]
    public void A_lesson_about_the_hammer_waits_for_its_own_cell_and_costs_nothing()
    {
        Begin(Plain);
        var hammer = (ItemWithSelection)Game.IngameItem.GetItem(ItemIDs.INGAME_HAMMER)!;
        // Taken from the cell above the one that is tapped, so it proves that the whole column is
        // hit and not just the cell.
        var struck = At(0, 1).Bubble!;
        var lesson = Util.Run(hammer.UseItemWithTutorial([At(0, 0).Pos3], At(0, 0).Pos3, MakeView()))!;
        Tap(At(1, 0));
        Wait(2);
        // A tap on the wrong cell leaves the lesson running and strikes nothing.
        Assert.Equal((true, false), (lesson.IsRunning, struck.IsCollected));
        Tap(At(0, 0));
        Wait(5);
        // The count is still the two that Begin gave.
        Assert.Equal((false, true, 2), (lesson.IsRunning, struck.IsCollected, Player.Inventory.GetItem(ItemIDs.INGAME_HAMMER)));
        AssertNothingHeld();
    }

    [Fact]
    public void A_lesson_about_paint_waits_for_its_own_colour_and_costs_nothing()
    {
        Begin(Plain);
        var paint = (BubbleChangeItem)Game.IngameItem.GetItem(ItemIDs.INGAME_CHANGE)!;
        // A colour of neither ball is needed, as only such colours are offered and the change
        // could not be seen otherwise.
        var taught = Game.BubbleFactory.GetAllBubbleHashs().FindLast(id => id != Game.Shooter.ShootBubbleId && id != Game.Shooter.NextBubbleId)!;
        Util.Run(paint.UseItemWithTutorial(MakeView(), taught));
        Wait(0.5f);
        // Another slot, the dimmed ground and the cancel call are tried in turn; the holder has to
        // outlast all three.
        Click<BubbleChangeHolder>("Slot1");
        Click<BubbleChangeHolder>("Dimmed");
        paint.OnClickCancel();
        Assert.True(UIManager.IsActivated<BubbleChangeHolder>());
        // The holder's place is a point in the world, so the tap is set 0.35 units below it there
        // and turned into screen coordinates last.
        Host.Tap(Camera.Main!.WorldToScreen(paint.GetBubbleHolderFromId(taught) - new Vector3(0, 0.35f, 0)));
        Wait(1);
        Assert.Equal((taught, 2), (Game.Shooter.ShootBubbleId, Player.Inventory.GetItem(ItemIDs.INGAME_CHANGE)));
        AssertNothingHeld();
    }

    [Fact]
    public void The_most_valuable_start_item_comes_first_and_what_has_no_room_comes_when_there_is_some()
    {
        // Set before Begin, since the start items are already on the board when it returns.
        StageManager.SelectedOutGameItems.AddRange(["item_out_5bomb", "item_out_rainbow"]);
        Begin("""
            i   i
              i
            i   a
            """);
        // The single a is the only room among the ice. The rainbow takes it although it is listed
        // second, and the line bomb is left over.
        Assert.Equal((BubbleType.RainbowBomb, 0), (At(2, -1).BubbleType, Count(BubbleType.LineBomb)));
        Choose(ItemIDs.INGAME_HAMMER);
        Tap(At(0, 0));
        Wait(5);
        // The hit on the left column has made room, and the waiting line bomb has come onto the
        // board.
        Assert.Equal(1, Count(BubbleType.LineBomb));
    }

    private static TutorialView MakeView() => QuentaResources.TutorialView()!;

    private static int Count(BubbleType type) => Game.Grid.AllBubbles.Count(bubble => bubble.BubbleType == type);
}
