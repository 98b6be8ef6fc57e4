/*
 * Checks the life of a single bubble: its hits and clips, its removal and its return to the pool.
 * Removal can be planned with a delay, and a pooled bubble is used again, so nothing planned,
 * reported or changed in one use may reach the next. The tests therefore build, collect and build
 * again until the same object comes back.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class BubbleTests : BubblesTest
{
    [Theory]
    [InlineData(3, 2, 1, 0)]
    [InlineData(1, 1, 3, 1)]
    [InlineData(3, 0, 1, 0)]
    [InlineData(4, 1, 1, 0)]
    public void A_lost_life_takes_its_hit_along(short life, short picks, short newLife, short newPicks)
    {
        var bubble = new SceneObject("Bubble").Add<Bubble>();
        (bubble.Life, bubble.PickCount) = (life, picks);
        // Where Life falls, PickCount ends at 0 and never below it: going from 4 to 1 loses three
        // lives with only one hit to take. A gain of lives leaves the hits as they are.
        bubble.Life = newLife;
        Assert.Equal((newLife, newPicks), (bubble.Life, bubble.PickCount));
    }

    [Fact]
    public void Clips_are_named_after_the_lives_that_are_left()
    {
        // Select has its plain name at the last life, Pop at none, because a pop is named after
        // what remains once the life is lost.
        Assert.Equal(("Select", "Select_Life2"), (Bubble.BubbleAnimation.Select(1), Bubble.BubbleAnimation.Select(2)));
        Assert.Equal(("Pop", "Pop_Life1"), (Bubble.BubbleAnimation.Pop(0), Bubble.BubbleAnimation.Pop(1)));
    }

    [Fact]
    public void A_popped_bubble_counts_at_once_and_stays_until_its_pop_was_seen()
    {
        var bubble = Factory.BuildBubble();
        bubble.NormalPop(0.3f);
        // This later request must neither report the bubble again nor put off its removal. The
        // pop's own plan stands: 0.3 seconds and two more are 138 steps, between the 137 and 139
        // looked at below.
        bubble.RemoveSelf(5);
        var (name, delay) = Assert.Single(Goals.Reports);
        Assert.Equal((bubble.Name, 0.4f), (name, delay), (a, b) => a.Item1 == b.Item1 && Math.Abs(a.Item2 - b.Item2) < 0.001f);
        Host.Step(137);
        Assert.False(bubble.IsCollected);
        Host.Step(2);
        Assert.True(bubble.IsCollected);
    }

    [Fact]
    public void What_was_planned_for_a_bubble_never_reaches_its_next_use()
    {
        var color = Factory.IndexToBubbleHash(7);
        var bubble = Factory.BuildBubble(color, BubbleType.Normal, null);
        bubble.NormalPop(0.5f);
        bubble.RemoveSelfWithoutMissionUpdate(1);
        // No delay returns it at once, while the pop and the removal planned before are still to
        // come.
        bubble.RemoveSelfWithoutMissionUpdate(0);
        // Somebody still holds it and doesn't know that it has gone.
        bubble.NormalPop(0.5f);
        bubble.RemoveSelfWithoutMissionUpdate(1);
        // The colour is out of play and has a pool of five. The four that waited longer come out
        // first, then the returned one, which shows that the later calls did not put it back a
        // second time.
        var others = Enumerable.Range(0, 4).Select(_ => Factory.BuildBubble(color, BubbleType.Normal, null)).ToList();
        Assert.DoesNotContain(bubble, others);
        Assert.Same(bubble, Factory.BuildBubble(color, BubbleType.Normal, null));
        // Far from everything else, an effect of an old plan would give itself away by its
        // position. Four seconds outlast all the delays above.
        bubble.Transform.Position = new Vector3(90, 0, 0);
        Host.Step(240);
        Assert.True(bubble.Object.IsActive && !bubble.IsCollected);
        Assert.DoesNotContain(EffectFactory.Instance.Object.Children, effect => effect.Transform.Position.X > 80);
    }

    [Fact]
    public void A_bubble_that_is_returned_twice_is_handed_out_once()
    {
        var bubble = Factory.BuildBubble(BubbleType.MegaBomb);
        Factory.CollectBubble(bubble);
        // The second return must leave the pool as it is, and removing a bubble that is already
        // back reports nothing to the goals.
        Factory.CollectBubble(bubble);
        bubble.RemoveSelf(0);
        Assert.Empty(Goals.Reports);
        Assert.Equal(3, Enumerable.Range(0, 3).Select(_ => Factory.BuildBubble(BubbleType.MegaBomb)).Distinct().Count());
    }

    [Fact]
    public void A_bubble_comes_back_as_good_as_new()
    {
        var bubble = Factory.BuildBubble(BubbleType.SuperBomb);
        var picture = bubble.Object.Find<Image>()!;
        var look = (picture.Tint, picture.Light, picture.IsGrey, picture.DrawingLayer, picture.Order);
        bubble.ParentCell = new SceneObject("Cell").Add<Cell>();
        bubble.PullUpToHigherLayer();
        bubble.SetSort(SortingLayer.ONINGAMEUI);
        bubble.SetOrder(40);
        (picture.Tint, picture.Light, picture.IsGrey) = (Colour.Parse("#102030"), 0.5f, true);
        (bubble.Transform.LocalScale, bubble.Transform.LocalAngle, bubble.HammerOn) = (new Vector3(3), 40, true);
        Factory.CollectBubble(bubble);
        // Draws the others until the same bubble comes round again.
        while (Factory.BuildBubble(BubbleType.SuperBomb) != bubble) { }
        Assert.Equal(look, (picture.Tint, picture.Light, picture.IsGrey, picture.DrawingLayer, picture.Order));
        Assert.Equal((Vector3.One, 0, false), (bubble.Transform.WorldScale, bubble.Transform.LocalAngle, bubble.HammerOn));
        Assert.Null(bubble.ParentCell);
        // The layer to go back to must be the usual one, not one left from the use before.
        bubble.ResetSort();
        Assert.Equal(SortingLayer.BUBBLE, bubble.SortLayerName);
    }

    [Fact]
    public void Its_pictures_change_layers_together()
    {
        var bubble = Factory.BuildBubble();
        var hat = new SceneObject("Hat", bubble.Object).Add<Image>();
        hat.DrawingLayer = SortingLayer.ON_BUBBLE;
        bubble.SetSort(SortingLayer.SHOOTER);
        // Each picture moves to the counterpart of its own layer, so the hat stays in front of the
        // bubble.
        Assert.Equal((SortingLayer.SHOOTER, SortingLayer.RESERVER), (bubble.SortLayerName, hat.DrawingLayer));
        bubble.PullUpToHigherLayer();
        Assert.Equal(("TutorialShooter", "TutorialReserver"), (bubble.SortLayerName, hat.DrawingLayer));
        bubble.RestoreHigherOrder();
        bubble.ResetSort();
        Assert.Equal((SortingLayer.BUBBLE, SortingLayer.ON_BUBBLE), (bubble.SortLayerName, hat.DrawingLayer));
        bubble.SetSort(SortingLayer.TUTORIAL_COVER);
        Assert.Equal((SortingLayer.TUTORIAL_COVER, SortingLayer.ON_BUBBLE), (bubble.SortLayerName, hat.DrawingLayer));
    }
}
