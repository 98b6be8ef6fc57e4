/*
 * Checks a single cell: the stack of bubbles in it, the things laid over it, and its colour. The
 * constructor lays a friend b at (0, 0), on which nearly every test works, and a friend a above it
 * at (0, 1). The top of the stack decides what is hit first, while BubbleID holds the colour the
 * cell stands for, and the two do not always change together. Make builds friends of a wanted
 * colour, and Lay puts a leaf over the cell.
 */
namespace Zorpa.Tests;

public sealed class CellTests : BoardTest
{
    private readonly Cell _cell;
    private readonly Bubble _first;

    public CellTests()
    {
        Board("""
            a

            b
            """);
        _cell = At(0, 0);
        _first = _cell.Bubble!;
        // Laying the board changes cells as well; cleared, the list shows only what a test does.
        Game.Grid.ChangedCellList.Clear();
    }

    [Fact]
    public void A_plain_bubble_takes_the_place_of_another_and_lies_on_top_of_a_special_one()
    {
        var second = Make(MapEditor_BubbleColor.BUBBLE_C);
        _cell.Bubble = second;
        Assert.Equal([second], _cell.GetBubbles());
        Assert.Equal(second.ID, _cell.BubbleID);
        Assert.False(_first.Object.IsActive);
        // Setting the same bubble again must neither hide it nor enter the cell a second time.
        _cell.Bubble = second;
        Assert.Equal([_cell], Game.Grid.ChangedCellList);

        var ice = Game.BubbleFactory.BuildBubble(BubbleType.Ice, null);
        var third = Make(MapEditor_BubbleColor.BUBBLE_D);
        _cell.PushBubble(ice);
        // Ice has no colour to give, so the cell keeps that of the friend below.
        Assert.Equal(second.ID, _cell.BubbleID);
        // The top is now ice and not a plain bubble, so the newcomer is added instead of taking
        // its place.
        _cell.PushBubble(third);
        Assert.Equal([third, ice, second], _cell.GetBubbles());
        Assert.Equal(third.ID, _cell.BubbleID);
        // Handed out from the bottom up, the reverse of GetBubbles. Unlike the last PickBubble,
        // this leaves BubbleID as it was.
        Assert.Equal([second, ice, third], _cell.PickAllBubbles());
        Assert.Equal(third.ID, _cell.BubbleID);
        Assert.Equal((BubbleType.Normal, 1, false), (_cell.BubbleType, _cell.NeighborRadius, _cell.IsShootable()));
    }

    [Fact]
    public void A_bubble_that_was_replaced_by_a_shot_can_lie_elsewhere_at_once()
    {
        _first.RemoveSelfWithoutMissionUpdate(0);
        var elsewhere = At(0, 1);
        // Builds until the pool hands out the very bubble that was removed, with 20 tries at most;
        // the next line fails if it never came.
        for (var i = 0; i < 20 && elsewhere.Bubble != _first; i++) elsewhere.Bubble = Make(MapEditor_BubbleColor.BUBBLE_B);
        Assert.Equal(_first, elsewhere.Bubble);

        _cell.Bubble = Make(MapEditor_BubbleColor.BUBBLE_C);
        // The old cell may not hide or claim the bubble it once held, since that now belongs to
        // another cell.
        Assert.True(_first.Object.IsActive);
        Assert.Equal(elsewhere, _first.ParentCell);
    }

    [Fact]
    public void Each_hit_costs_a_life_and_the_last_one_bares_the_colour_below()
    {
        var ice = Game.BubbleFactory.BuildBubble(BubbleType.Ice, null);
        ice.Life = 2;
        _cell.PushBubble(ice);
        Assert.Equal(ice, _cell.PickBubble());
        // With two lives the first hit returns the ice but leaves it in place, and only PickCount
        // goes up.
        Assert.Equal((ice, 1), (_cell.Bubble, ice.PickCount));
        Assert.Equal(ice, _cell.PickBubble());
        Assert.Equal((_first, _first.ID), (_cell.Bubble, _cell.BubbleID));
        Assert.Equal(_first, _cell.PickBubble());
        // Once the last friend is picked the colour goes too, and a further pick yields null.
        Assert.Null(_cell.BubbleID);
        Assert.Null(_cell.PickBubble());
    }

    [Fact]
    public void Some_bubbles_feel_no_hit()
    {
        // An unpickable bubble is still returned, so that it can react, but it stays and no hit is
        // counted. An unaffectable one is not even returned.
        _first.Material = new BubbleMaterial { IsUnPickable = true };
        Assert.Equal(_first, _cell.PickBubble());
        _first.Material = new BubbleMaterial { IsUnAffectable = true };
        Assert.Null(_cell.PickBubble());
        Assert.Equal((_first, 0), (_cell.Bubble, _first.PickCount));
        Assert.False(_cell.IsPickable());
    }

    [Fact]
    public void Another_colour_takes_the_place_of_the_plain_bubble_within_the_stack()
    {
        _cell.PushBubble(Game.BubbleFactory.BuildBubble(BubbleType.Ice, null));
        var colour = MapEditor_BubbleColor.BUBBLE_H.ToBubbleHash()!;
        _cell.SwitchColor(colour);
        Assert.Equal([BubbleType.Ice, BubbleType.Normal], _cell.GetBubbles().Select(bubble => bubble.BubbleType));
        // The new friend is already in the stack, but the cell's colour waits for
        // UpdateBubbleColor.
        Assert.Equal(_first.ID, _cell.BubbleID);
        _cell.UpdateBubbleColor();
        Assert.Equal(colour, _cell.BubbleID);
        Assert.All(_cell.GetBubbles(), bubble => Assert.Equal(_cell.Transform.Position, bubble.Transform.Position));
    }

    [Fact]
    public void What_lies_over_a_cell_is_sorted_as_it_is_drawn()
    {
        // Laid out of order on purpose. The layer counts before the order within it, so Effect
        // with 0 lies above Bubble with 5.
        var (top, low, middle) = (Lay("Effect", 0), Lay("Bubble", 2), Lay("Bubble", 5));
        Assert.Equal(top, _cell.TopObject);
        _cell.PopCellObject(top);
        Assert.Equal(middle, _cell.TopObject);
        // All three are leaves, and the search by kind gives the lowest one.
        Assert.Equal(low, _cell.GetOnCellObject(OnCellObjectType.Leaf));
        Assert.Equal([middle, low], Game.Grid.AllOnCellObjects.AsEnumerable().Reverse());
    }

    [Fact]
    public void What_the_stage_asks_for_is_found_below_others_and_over_the_bubbles()
    {
        var goals = new SceneObject("Goals").Add<Goals>();
        Game.StageClear = goals;
        _cell.PushBubble(Game.BubbleFactory.BuildBubble(BubbleType.Ice, null));
        Lay("Bubble", 0);
        Assert.False(_cell.HasMission());
        // The wanted friend lies under the ice, so the whole stack must be searched and not just
        // its top.
        goals.Name = _first.ID!.BubbleIdStr;
        Assert.Equal((true, false), (_cell.HasMissionBubble(), _cell.HasMissionOnCellObject()));
        goals.Name = "Leaf";
        Assert.Equal((false, true), (_cell.HasMissionBubble(), _cell.HasMissionOnCellObject()));
        // The other cell holds friend a and has no leaf, so a goal met at (0, 0) says nothing
        // about it.
        Assert.False(At(0, 1).HasMission());
    }

    [Fact]
    public void A_cell_returns_to_its_own_colour()
    {
        var picture = _cell.Object.Get<Image>()!;
        var (blue, grey) = (new Colour(0, 0, 1), new Colour(0.5f, 0.5f, 0.5f));
        // The default is only what RestoreColor goes back to; SetCellColor must leave it alone.
        _cell.SetDefaultColor(blue);
        _cell.SetCellColor(grey);
        Assert.Equal(grey, picture.Tint);
        _cell.RestoreColor();
        Assert.Equal(blue, picture.Tint);
    }

    [Fact]
    public void A_map_names_the_colours_of_its_stage()
    {
        Assert.Equal(_first.ID, MapEditor_BubbleColor.BUBBLE_B.ToBubbleHash());
        Assert.True(_first.ID!.IsNormalBubble);
        Assert.Equal(1, Game.Grid.GetObjectCount(_first.ID));
        // Neither of these names one certain colour, so there is no hash to give and callers must
        // expect null.
        Assert.Null(MapEditor_BubbleColor.NONE.ToBubbleHash());
        Assert.Null(MapEditor_BubbleColor.RANDOM_BUBBLE.ToBubbleHash());
    }

    private static Bubble Make(MapEditor_BubbleColor color) => Game.BubbleFactory.BuildBubble(color, []);

    private BaseOnCellObject Lay(string layer, int order)
    {
        var thing = QuentaResources.OnCellObject(OnCellObjectType.Leaf, "Leaf")!.Get<BaseOnCellObject>()!;
        // Layer and order are set before the push, so they already hold when the cell takes the
        // thing in.
        thing.SetSort(layer);
        thing.SetOrder(order);
        _cell.PushCellObject(thing);
        return thing;
    }

    /// <summary>
    /// Stands in for the goals of a stage with a single name, which a test can change while the
    /// cell is already in play.
    /// </summary>
    private sealed class Goals : StageClearManager
    {
        public string Name { get; set; } = "";

        public override List<string> GetMissions() => [Name];
    }
}
