/*
 * Checks how a music box loses its lives and lets notes out, and what becomes of a note once it
 * pops. The box tests open the one at (0, 1) by matches beside it or by a hammer and count the
 * notes on the board. The note tests pop notes directly through Pop and step the clock, because
 * counting, flight and return to the pool happen at different moments.
 */
namespace Zorpa.Tests;

/// <summary>Music boxes, and the notes that come out of them.</summary>
public sealed class MusicTests : GoalTest
{
    private const string Drawing = """
        b   d   c   e
          c   e   f
        M   b   d   b
          d   f   c
        c   e   b   f
        """;

    public MusicTests()
    {
        Signs['M'] = Holding(BubbleType.Music);
        Signs['n'] = Holding(BubbleType.MusicNote);
    }

    [Fact]
    public void The_third_pop_beside_a_box_lets_its_notes_out()
    {
        // Nine is more than the five notes of a box, so the goal stays open throughout.
        Ask(Drawing, ("MusicNote", 9));
        var cell = At(0, 1);
        for (var lives = 3; lives > 0; lives--)
        {
            Assert.Equal((lives, 0), (cell.Bubble!.Life, Notes));
            PopBeside();
        }
        Assert.Equal((false, 5, false), (cell.HasBubble(BubbleType.Music), Notes, Game.Cycle.IsWaiting()));
    }

    [Fact]
    public void The_notes_of_a_box_that_a_hammer_opens_wait_for_the_blow()
    {
        Ask(Drawing, ("MusicNote", 9));
        At(0, 1).Bubble!.Life = 1;
        At(0, 1).UseSkill(SkillUseType.HAMMER, 0.4f);
        Game.Pops.OnPopSkill();
        Assert.Equal((0, true), (Notes, Game.Cycle.IsSkillArrangeWaiting()));
        Host.StepUntil(() => !Game.Cycle.IsSkillArrangeWaiting());
        Assert.Equal(5, Notes);
    }

    /// <summary>The last wanted one is counted before its pop is seen, and flies all the same.</summary>
    [Fact]
    public void Wanted_notes_fly_to_their_goal_and_others_fade()
    {
        Ask("n   n   a", ("MusicNote", 1), ("Wenri", 1));
        // The order matters: the first note popped takes the only place in the goal, which leaves
        // the second unwanted.
        var (wanted, other) = (Pop(At(0, 0)), Pop(At(2, -1)));
        Assert.Equal((1, "1"), (Goals.GetChecker("MusicNote")!.Current, Shown("MusicNote")));
        // The checks fall 19, 59, 83, 95 and 119 steps after the pops. The first is the delay of
        // 0.3 s, or 18 steps, and one more; the next adds 0.66 * 60 = 39.6, rounded to 40.
        Host.Step(SecondsToSteps(0.3f) + 1);
        Assert.Equal((true, true), (wanted.IsCurrentAnimationName("Pop"), other.IsCurrentAnimationName("Pop2")));
        Host.Step(SecondsToSteps(0.66f));
        Assert.True(wanted.IsCurrentAnimationName("Fly"));
        Host.Step(SecondsToSteps(0.4f));
        Assert.Equal("met", Shown("MusicNote"));
        Host.Step(SecondsToSteps(0.2f));
        Assert.Equal((false, true), (wanted.IsCollected, other.IsCollected));
        Host.Step(SecondsToSteps(0.4f));
        Assert.True(wanted.IsCollected);
    }

    [Fact]
    public void A_note_comes_back_from_its_pool_like_a_new_one()
    {
        Ask("n   n   n", ("MusicNote", 9));
        foreach (var cell in Game.Grid.AllCells) Pop(cell);
        // Long enough for the three notes to fly and be collected, which takes at most 119 steps
        // above.
        Host.Step(150);
        for (var i = 0; i < 4; i++)
        {
            At(0, 0).Bubble = Game.BubbleFactory.BuildBubble(BubbleType.MusicNote);
            Pop(At(0, 0));
        }
        // Three notes and then four make 7; a reused note that still took itself for popped would
        // leave the count lower.
        Assert.Equal(7, Goals.GetChecker("MusicNote")!.Current);
    }

    private static int Notes => Game.Grid.GetObjectCount(BubbleType.MusicNote);

    private static int SecondsToSteps(float seconds) => (int)MathF.Round(seconds * 60);

    private static Bubble Pop(Cell cell)
    {
        var note = cell.PickBubble()!;
        note.NormalPop(0.3f);
        return note;
    }

    private void PopBeside()
    {
        // No h is in the drawing, so just these three match. (0, 2) and (1, 1) touch the box, (2,
        // 1) does not.
        foreach (var cell in (Cell[])[At(0, 2), At(1, 1), At(2, 1)]) cell.Bubble = Game.BubbleFactory.BuildBubble(Id('h'), BubbleType.Normal, null);
        Play(Game.Cycle.Do(Game.Cycle.Pop));
    }
}
