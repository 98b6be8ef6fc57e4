/*
 * Drives the pop phase of a board game step by step and checks who pops, what counts as a combo
 * and what the combo text shows. A test draws a board, queues pop infos on Game.Pops with Push,
 * runs phases of Game.Cycle to their end with Play, and then reads Game.Pops or Words. Combo count
 * and popped types outlast the pop phase until a new turn or a skill phase clears them, so the
 * order of the phases is part of what is tested.
 */
namespace Zorpa.Tests;

public sealed class PopManagerTests : BoardTest
{
    /// <summary>
    /// Rows of five and four take turns, 6 x 5 + 5 x 4 = 50 cells, so one popped bubble is two per
    /// cent of the board.
    /// </summary>
    private const string Fifty = """
        ?   ?   ?   ?   ?
          ?   ?   ?   ?
        ?   ?   ?   ?   ?
          ?   ?   ?   ?
        ?   ?   ?   ?   ?
          ?   ?   ?   ?
        ?   ?   ?   ?   ?
          ?   ?   ?   ?
        ?   ?   ?   ?   ?
          ?   ?   ?   ?
        ?   ?   ?   ?   ?
        """;

    public PopManagerTests()
    {
        // The combo text hangs below the object that carries BoardGame, because Words searches
        // downwards from the object of the game.
        var root = new SceneObject("Game");
        Host.Assets.Load<ObjectTemplate>("ingame/ComboText").Instantiate(root);
        root.Add<BoardGame>();
    }

    [Fact]
    public void A_chain_reaction_runs_in_one_phase_that_waits_for_its_last_bubble()
    {
        Signs['m'] = Holding(BubbleType.MiniBomb);
        Board("""
            a   m   a
              m   b
            b   a   b
            """);
        // The board is looked through once more after its start.
        Host.Step(60);
        // With nothing queued the phase is over after one step, so the longer wait below comes
        // from the pops alone.
        Assert.Equal(1, StepsOf(PopNow()));

        // The second bomb goes 0.166 s after the first, and its ring another 0.166 s later.
        Push(PopType.InfluenceAroundPop, At(1, 0));
        // Two delays of 0.166 s are about 20 steps at 60 steps a second. The last bubble takes 6
        // to 8 more, as a single pop does in the skill test, which makes 26 to 28.
        Assert.InRange(StepsOf(PopNow()), 26, 28);
        // The ring around At(1, 0) reaches the bomb at At(2, 0), whose own ring reaches At(3, -1).
        // The two cells left over are two steps away from the second bomb.
        Assert.Equal([At(4, -1).Pos3, At(4, -2).Pos3], Game.Grid.AllBubbles.Select(bubble => bubble.Pos3));
        Assert.Equal(2, Game.Pops.GetAccumulatedSpecialCount());
        Assert.True(Game.Pops.IsPoppedOnThisCycle(BubbleType.MiniBomb));
        Assert.Equal(3, Game.Pops.ComboCount);
    }

    /// <summary>
    /// NoAroundPop with a normal bubble counts for nothing; with MiniBomb as the affected type it
    /// becomes a combo, though the neighbours still don't feel it.
    /// </summary>
    [Theory]
    [InlineData(PopType.Matching3, BubbleType.Normal, true, true)]
    [InlineData(PopType.Rainbow, BubbleType.Normal, true, true)]
    [InlineData(PopType.RainbowCenter, BubbleType.Normal, true, false)]
    [InlineData(PopType.NoAroundPop, BubbleType.Normal, false, false)]
    [InlineData(PopType.NoAroundPop, BubbleType.MiniBomb, false, true)]
    [InlineData(PopType.Shoot, BubbleType.Normal, false, false)]
    public void The_reason_of_a_pop_decides_who_feels_it_and_whether_it_counts(
        PopType reason, BubbleType bomb, bool isFeltAround, bool isCombo)
    {
        Board("""
            a   b
              a   b
            """);
        // At(1, -1) touches the popped cell, while At(3, -2) is three steps away and must not be
        // reached for any reason.
        var (neighbour, far) = (At(1, -1).Bubble!, At(3, -2).Bubble!);
        Push(reason, At(0, 0), bomb);
        Play(PopNow());
        Assert.Equal(isFeltAround, Game.Pops.IsCheckedNeighborBubble(neighbour));
        Assert.False(Game.Pops.IsCheckedNeighborBubble(far));
        Assert.Equal(isCombo ? 1 : 0, Game.Pops.ComboCount);
        Assert.Equal(isCombo, Game.Pops.IsUnderPop);
        // A combo leaves IsUnderPop set when the pop phase ends; it must be down again once the
        // bubbles have been arranged.
        Play(Game.Cycle.Do(Game.Cycle.ArrangeBubble));
        Assert.False(Game.Pops.IsUnderPop);
    }

    [Fact]
    public void Each_turn_counts_its_own_combos()
    {
        Board("""
            a   b   a   b
              b   a   b
            """);
        // Pushes At(0, 0), At(2, -1) and At(4, -2) of the upper row as three separate infos, which
        // is why they make three combos.
        for (var x = 0; x < 6; x += 2) Push(PopType.Matching3, At(x, -x / 2));
        Play(PopNow());
        Assert.Equal(3, Game.Pops.ComboCount);
        Assert.Equal("3", Words.ComboCount);
        NextTurn();
        Assert.Equal(0, Game.Pops.ComboCount);
        Assert.False(Game.Pops.IsPoppedOnThisCycle(BubbleType.Normal));
    }

    [Fact]
    public void A_skill_counts_its_own_combos_and_waits_for_its_pops()
    {
        Board("""
            a   b   a
              b   a
            """);
        Push(PopType.Matching3, At(0, 0));
        Play(PopNow());
        Game.Cycle.ChangeCycleType(CYCLE_TYPE.SKILL);
        Play(Game.Cycle.DoSkill(() => Tell(Game.Pops.OnReadyForSkill)));
        // The combo of the pop before the skill is gone, because OnReadyForSkill begins a new
        // count.
        Assert.Equal(0, Game.Pops.ComboCount);

        Push(PopType.Matching3, At(2, -1));
        // Tell yields just once, so 6 to 8 steps show that DoSkill itself holds on until the pop
        // is through.
        Assert.InRange(StepsOf(Game.Cycle.DoSkill(() => Tell(Game.Pops.OnPopSkill))), 6, 8);
        Assert.Equal(1, Game.Pops.ComboCount);

        Play(Game.Cycle.DoSkill(() => Tell(Game.Pops.OnEndSkill)));
        Assert.False(Game.Pops.IsPoppedOnThisCycle(BubbleType.Normal));

        static System.Collections.IEnumerator Tell(Action phase)
        {
            phase();
            yield return null;
        }
    }

    /// <summary>
    /// Of 50 cells, 15 are 30 per cent and 20 are 40 per cent. The step to "Wow" lies between 22
    /// (44 per cent) and 23 (46 per cent).
    /// </summary>
    [Theory]
    [InlineData(14, null)]
    [InlineData(15, "Good")]
    [InlineData(19, "Good")]
    [InlineData(20, "Great")]
    [InlineData(22, "Great")]
    [InlineData(23, "Wow")]
    public void Who_pops_much_of_the_board_is_praised(int popped, string? praise)
    {
        Board(Fifty);
        Assert.Equal(50, Game.Grid.GetCellCount());
        // A bubble without a colour doesn't keep the others from being counted.
        var cells = Game.Grid.GetCellList()[..(popped + 1)];
        // One cell more than popped was taken, so exactly popped bubbles with a colour remain to
        // be counted.
        cells[0].Bubble!.ID = null;
        Push(PopType.Matching3, [.. cells]);
        Play(PopNow());
        Play(Game.Cycle.Do(Game.Cycle.Ready));
        Assert.Equal(praise, Words.Object.Get<Animator>()!.State);
    }

    [Fact]
    public void Quick_combos_change_their_number_and_nothing_else()
    {
        Board("a");
        Words.ComboCount = "2";
        Host.Step(25);
        Words.ComboCount = "3";
        Host.Step();
        var label = Words.Object.FindNamed("Combo")!;
        // One step after the change the label is still opaque and at full size, so the second
        // number didn't start the entrance again.
        Assert.Equal((1, 1), (label.Get<Group>()!.Alpha, label.Transform.LocalScale.X));
    }

    [Fact]
    public void Praise_makes_room_for_a_player_who_aims()
    {
        Board("a");
        Game.Cycle.AddActor(Game.Shooter);
        // The wait for a shot has to be running, or the finger pressed below would not be aiming.
        Util.Run(Game.Cycle.Do(Game.Cycle.WaitForFire));
        Words.Praise("Wow");
        Host.Step(10);
        Host.Touches.Press(0, Host.Display.Size / 2);
        Host.Step(7);
        Assert.Equal(0, Words.Object.FindNamed("Wow")!.Get<Text>()!.Tint.A);
    }

    [Fact]
    public void What_the_stage_reports_stands_in_the_order_in_which_it_came()
    {
        Board("a");
        // Box comes between the two leaves, so the result shows that a repeated name adds to its
        // first entry and keeps that place.
        foreach (var name in new[] { "Leaf", "Box", "Leaf" }) Game.Pops.AccumulateAchievementPopResult(name);
        Assert.Equal(["Leaf 2", "Box 1"], Game.Pops.GetAccumulatedGameResult().Select(result => $"{result.BubbleType} {result.Count}"));
    }

    private static ComboText Words => Game.Instance.Object.Find<ComboText>(withInactive: true)!;

    private static System.Collections.IEnumerator PopNow() => Game.Cycle.Do(Game.Cycle.Pop);

    private static void Push(PopType reason, Cell cell, BubbleType bomb = BubbleType.Normal) =>
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [cell.PickBubble()], reason, affectedType: bomb));

    private static void Push(PopType reason, Cell[] cells) =>
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [.. cells.Select(cell => cell.PickBubble())], reason));

    /// <summary>
    /// Measures in clock steps, not seconds, so the result includes each step that the phase spends
    /// waiting.
    /// </summary>
    private long StepsOf(System.Collections.IEnumerator phase)
    {
        var start = Host.Clock.Step;
        Play(phase);
        return Host.Clock.Step - start;
    }
}
