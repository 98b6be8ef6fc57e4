/*
 * Checks how pops spread to a neighbour, how hammers set them off and how bubbles melt into a
 * bomb. All tests share one column whose lowest cell is At(0, 0). A pop empties the cell first;
 * the bubble itself is collected only after its show, which is why the tests step on before they
 * look at IsCollected.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class BubblePopTests : BoardTest
{
    public BubblePopTests() => Board("""
        a

        b

        a

        c
        """);

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void A_pop_beside_it_takes_a_life_and_with_the_last_one_it_pops_too(short lives, bool pops)
    {
        var neighbour = At(0, 0).Bubble!;
        neighbour.Material = new BubbleMaterial { AroundPopped = [new() { Component = new DecreaseLifeByAroundPop() }] };
        neighbour.Life = lives;
        // From the bottom the column reads c, a, b, a. Replacing b makes three of a kind in cells
        // 1 to 3, right above the neighbour.
        At(0, 2).Bubble = Game.BubbleFactory.BuildBubble(MapEditor_BubbleColor.BUBBLE_A, []);
        Settle();
        Assert.Equal((0, pops), (Enumerable.Range(1, 3).Count(z => At(0, z).HasBubble()), !At(0, 0).HasBubble()));
        Host.Step(150);
        Assert.Equal(pops, neighbour.IsCollected);
    }

    [Fact]
    public void What_a_hammer_strikes_pops_by_itself()
    {
        var bubble = At(0, 0).Bubble!;
        bubble.Material = new BubbleMaterial
        {
            Pop = [new() { Component = new LifeIncreaser { Life = -1 } }],
            HammerUsed = [new() { Component = new SelfPop() }],
            BigHammerUsed = [new() { Component = new LifeCheckerForSelfPopIgnorePickable() }],
        };
        // The big hammer's component goes by the lives, and nothing has lowered them yet, so the
        // bubble stays. SelfPop needs no such check.
        bubble.UseSkill(SkillUseType.BIG_HAMMER, 0);
        Assert.True(At(0, 0).HasBubble());
        bubble.UseSkill(SkillUseType.HAMMER, 0);
        Assert.False(At(0, 0).HasBubble());
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Host.Step(150);
        Assert.True(bubble.IsCollected);
    }

    [Fact]
    public void The_bubbles_of_a_large_group_melt_together()
    {
        var (bubble, bomb) = (At(0, 0).PickBubble()!, At(0, 3));
        var start = bubble.Transform.Position;
        bubble.NormalPopToMakeSpecialBomb(bomb.Pos3, 0.1f);
        // Twelve steps are 0.2 seconds, so after the delay of 0.1 the bubble is caught on its way,
        // already smaller.
        Host.Step(12);
        Assert.InRange(bubble.Transform.Position.Y, start.Y + 0.1f, bomb.Transform.Position.Y - 0.1f);
        Assert.InRange(bubble.Transform.LocalScale.X, 0.65f, 0.95f);
        Host.Step(10);
        Assert.Equal((false, Vector3.One), (bubble.Object.IsActive, bubble.Transform.LocalScale));
        Assert.Equal(bomb.Transform.Position.Y, bubble.Transform.Position.Y, 0.01f);
        Host.Step(130);
        Assert.True(bubble.IsCollected);
    }
}
