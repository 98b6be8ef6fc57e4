/*
 * Checks how the factory stocks its pools, chooses colours, builds bubbles and lines up those for
 * the shooter. Each test starts with a new factory opened for five colours, and the bag test opens
 * another for four. The tests of the shooter's queue reserve colours first and then draw through
 * Next, which builds a bubble and keeps only its ID.
 */
namespace Zorpa.Tests;

public sealed class BubbleFactoryTests : BubblesTest
{
    [Fact]
    public void Colours_in_play_have_full_pools_and_alone_come_by_chance()
    {
        // Five colours in play have 16 bubbles each and three others 5 each; the remaining terms
        // add 22, which makes 117.
        Assert.Equal(5 * 16 + 3 * 5 + 8 + 5 + 3 + 3 + 3, Factory.GetBubbleCountInPool());
        var others = Enumerable.Range(5, 3).Select(index => Factory.IndexToBubbleHash(index)!).ToList();
        Assert.DoesNotContain(Enumerable.Range(0, 300).Select(_ => Factory.GetRandBubbleID()), others.Contains);
        Assert.Null(Factory.IndexToBubbleHash(8));
    }

    [Fact]
    public void A_random_colour_keeps_away_from_those_around_it_as_long_as_another_is_left()
    {
        var all = Factory.GetAllBubbleHashs();
        for (var i = 0; i < 50; i++)
        {
            // With the first four excluded only the fifth is left, so even a random choice has one
            // possible result. Excluding all five must still give a colour.
            Assert.Same(all[4], Factory.GetBubbleHashExcept(all[..4]));
            Assert.Contains(Factory.GetBubbleHashExcept(all), all);
        }
        Assert.Same(all[2], Factory.BuildBubble(MapEditor_BubbleColor.RANDOM_BUBBLE, [all[0], all[1], all[3], all[4]]).ID);
        // A named colour is built even when it is among those around it; only RANDOM_BUBBLE looks
        // at the list.
        Assert.Same(all[1], Factory.BuildBubble(MapEditor_BubbleColor.BUBBLE_B, all).ID);
    }

    [Fact]
    public void A_new_bubble_is_awake_and_an_empty_pool_grows()
    {
        var color = Factory.IndexToBubbleHash(6);
        var bubbles = Enumerable.Range(0, 6).Select(_ => Factory.BuildBubble(color, BubbleType.Normal, null)).ToHashSet();
        // This colour is out of play, so its pool starts with 5. The sixth build finds it empty
        // and adds 5 more: 10 - 6 = 4.
        Assert.Equal((6, 4), (bubbles.Count, Factory.GetNormalBubblePool(color)!.RemainCount()));
        Assert.All(bubbles, bubble => Assert.Equal(
            (true, color, 0, 0, 1, 1, -5),
            (bubble.Object.IsActiveInTree, bubble.ID, bubble.Turn, bubble.PickCount, bubble.Life, bubble.Value, bubble.SortOrder)));

        var strong = Factory.BuildBubble(BubbleType.CrossBomb, new BubbleModelData(Turn: 2, PickCount: 1, Life: 3, Value: 7));
        Assert.Equal((2, 1, 3, 7, "CrossBomb"), (strong.Turn, strong.PickCount, strong.Life, strong.Value, strong.ID!.BubbleIdStr));
    }

    [Fact]
    public void Bubbles_come_and_go_without_garbage()
    {
        var color = Factory.GetRandBubbleID();
        // Now and then the runtime itself needs some memory, so the best of many counts.
        Assert.Equal(0, Enumerable.Range(0, 50).Min(_ =>
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            // Each bubble goes back in the same round, so the pool never runs dry and has no
            // reason to grow.
            Factory.CollectBubble(Factory.BuildBubble(color, BubbleType.Normal, null));
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }));
    }

    [Fact]
    public void A_bubble_without_a_pool_is_told_by_name() =>
        Assert.Contains("\"Nobody\"", Assert.Throws<ArgumentException>(
            () => Factory.BuildBubble(BubbleFactory.GetBubbleId("Nobody"), BubbleType.Normal, null)).Message);

    [Fact]
    public void The_shooters_bag_holds_equally_many_of_all_colours()
    {
        Open(colours: 4);
        Factory.BuildReservedQueue();
        var last = new Queue<BubbleID>();
        var shot = new List<BubbleID>();
        for (var i = 0; i < 200; i++)
        {
            shot.Add(Next());
            last.Enqueue(shot[^1]);
            if (last.Count > 4) last.Dequeue();
            // The queue holds the last four shots, which must never be all alike.
            Assert.False(last.Count == 4 && last.Distinct().Count() == 1);
        }
        // Chance steps in after three of a kind, so at most nine times before the bag is empty.
        Assert.All(Factory.GetAllBubbleHashs(), color => Assert.True(shot.Take(40).Count(color.Equals) >= 7));
    }

    [Fact]
    public void The_stages_own_choice_comes_first_however_often_it_repeats_a_colour()
    {
        Factory.BuildReservedQueue();
        // Forced colours come out in reverse, the latest first, and four alike in a row are
        // allowed here.
        foreach (var index in new[] { 1, 0, 0, 0, 0 }) Factory.ForceReserveShootBubbleType(index);
        Factory.ReserveShootBubbleBy(Factory.IndexToBubbleHash(3)!);
        var (first, second) = (Factory.IndexToBubbleHash(0)!, Factory.IndexToBubbleHash(1)!);
        Assert.Equal([first, first, first, first, second], Enumerable.Range(0, 5).Select(_ => Next()));
        Assert.False(Factory.HasReservedShootBubble());
    }

    [Fact]
    public void A_fourth_bubble_of_one_colour_waits_for_a_later_turn()
    {
        var color = Factory.IndexToBubbleHash(0)!;
        for (var i = 0; i < 4; i++) Factory.ReserveShootBubbleBy(color);
        Assert.Equal([color, color, color], Enumerable.Range(0, 3).Select(_ => Next()));
        // The limit of three puts another colour in between, and the held one follows directly
        // after it.
        Assert.NotSame(color, Next());
        Assert.Same(color, Next());
    }

    private static BubbleID Next() => Factory.BuildReservedBubble().ID!;
}
