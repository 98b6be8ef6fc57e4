/*
 * Checks the pop components by what they send to the pop manager. The recorder takes the manager's
 * place, writes each pop as a short text and then passes it on, so the pops really happen. In such
 * a text a part gives its delay, the signs of its bubbles and the number of cells that burn; a bar
 * separates parts of one pop. The constructor builds one fixed board around the bomb, and the
 * expected strings depend on that drawing.
 */
namespace Zorpa.Tests;

/// <summary>What each bomb takes with it, when, and what burns on the way. The bomb stands in the middle.</summary>
public sealed class PopComponentTests : BoardTest
{
    private readonly Recorder _pops;

    public PopComponentTests()
    {
        // Created before the board, so that the pops sent through Game.Pops in the tests arrive
        // here.
        _pops = new SceneObject("Pops").Add<Recorder>();
        Signs['m'] = Holding(BubbleType.MiniBomb);
        Signs['n'] = Holding(BubbleType.Box);
        Board("""
                a

            b       c
              b   c
            d   e   f
              g   h
            b   m   c
              d   f
            a   n   g
              b   c
                v
            """);
    }

    private static Cell Middle => At(2, 0);

    /// <summary>
    /// The bombs start at 0.5: the centre goes at 0.60 and each further ring about 0.07 later. In
    /// the first case e and n are next to m; the second ring meets a gap above and the builder
    /// below, so its part is empty; the third reaches the a at the top, at 0.80. A ring without
    /// bubbles still takes its time.
    /// </summary>
    public static TheoryData<BasePopComponent, string> Shapes => new()
    {
        { new LinePopByDirection { Direction = Pos3Direction.X }, "0.60 m | 0.67 en, 2 burn | 0.73  | 0.80 a, 1 burns" },
        { new LinePopByDirection { Direction = Pos3Direction.Y }, "0.60 m | 0.67 gf, 2 burn | 0.73 dg, 2 burn" },
        { new LinePopByDirection { Direction = Pos3Direction.Z }, "0.60 m | 0.67 hd, 2 burn | 0.73 fa, 2 burn" },
        { new LinePopByDirection { Direction = Pos3Direction.DontCare }, "" },
        { new RotatingLinePopByAngle(), "0.60 m | 0.67 gf, 2 burn | 0.73 dg, 2 burn" },
        { new RangePop { Power = 0 }, "0.60 m" },
        { new RangePop { Power = 1 }, "0.60 m | 0.67 hegdnf, 6 burn" },
        { new ThreeWayPop { Power = 2 }, "0.60 medgfh, 5 burn" },
    };

    [Theory]
    [MemberData(nameof(Shapes))]
    public void A_bomb_takes_its_shape_step_by_step(BasePopComponent bomb, string expected)
    {
        var middle = Middle.Bubble!;
        // Only the rotating line depends on this angle: at 60 it takes the same cells as the line
        // in direction Y.
        middle.Transform.LocalAngle = 60;
        var foretold = bomb.GetPopList(middle);
        // Asking for the list must not remove anything, so every bubble is still there.
        Assert.Equal(Game.Grid.GetCellCount(), Game.Grid.AllBubbles.Count);

        bomb.Bomb(middle, 0.5f);

        Assert.Equal(expected, string.Join(" || ", _pops.Told));
        // Compares places without regard to order; strict also rejects cells that just one side
        // names.
        Assert.Equivalent(_pops.Taken, foretold.Select(cell => cell.Pos3), strict: true);
    }

    [Fact]
    public void Lightning_strikes_the_bomb_first_and_then_all_of_its_colour()
    {
        var bomb = Middle.Bubble!;
        // The bomb now has the colour it calls for, yet must not appear again among the four b of
        // the board.
        bomb.ID = Id('b');
        new SameColorPop { PopType = PopType.Rainbow }.Bomb(bomb, 0.5f);
        Assert.Equal(["1.15 m", "1.15 bbbb"], _pops.Told);
        Assert.Equal([PopType.RainbowCenter, PopType.Rainbow], _pops.Infos.Select(info => info.PopType));
        Assert.Equal(bomb.Pos3, _pops.Infos[1].RainbowPos3);

        _pops.Told.Clear();
        bomb.ID = Id('h');
        // The bomb popped above, so it is put back into its cell first. The forecast then names
        // two h, the single one on the board and the bomb itself.
        At(2, 0).PushBubble(bomb);
        Assert.Equal(['h', 'h'], new SameColorPop().GetPopList(bomb).Select(Sign));
        new BubbleTypePop { BubbleType = BubbleType.Box }.Bomb(bomb, 0.5f);
        Assert.Equal(["1.60 m", "1.60 n"], _pops.Told);
    }

    [Fact]
    public void A_random_colour_goes_whole()
    {
        // Counted beforehand, because the bomb takes the colour off the board. Which one it was is
        // known only afterwards, from the second pop.
        var before = Game.Grid.AllBubbles.CountBy(bubble => bubble.ID!).ToDictionary();
        new RandomColorPop().Bomb(Middle.Bubble!, 0.5f);
        Assert.Equal("0.50 m", _pops.Told[0]);
        var colour = _pops.Infos[1].BubbleHash!;
        Assert.Equal($"1.15 {new string(Sign(colour), before[colour])}", _pops.Told[1]);
        Assert.DoesNotContain(Game.Grid.AllBubbles, bubble => bubble.ID == colour);
    }

    [Fact]
    public void A_neighbour_of_many_pops_goes_once()
    {
        Middle.Bubble!.Material = new BubbleMaterial
        {
            AroundPopped = [new BubbleMaterial.ComponentInfo { Component = new PushPopInfoByAroundPop() }],
        };
        // Three neighbours of the middle go in two separate pops, so its reaction is triggered
        // more than once but may be told only once.
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [At(2, 1).PickBubble(), At(1, 0).PickBubble()], PopType.Matching3));
        Game.Pops.PushPopInfo(BubblePopInfo.GetSinglePopInfo(0, [At(3, 0).PickBubble()], PopType.Matching3));
        Play(Game.Cycle.Do(Game.Cycle.Pop));
        Assert.Single(_pops.Told, told => told == "0.00 m");
    }

    [Fact]
    public void What_hangs_together_goes_together()
    {
        new ConnectedTypePopComponent { Type = BubbleType.Box }.DoAction(Middle.Bubble!, [0.5f]);
        // No ice lies next to the bomb, so this call adds no pop, and the box from the first call
        // stays the only entry.
        new ConnectedTypePopComponent { Type = BubbleType.Ice }.DoAction(Middle.Bubble!, [0.5f]);
        Assert.Equal(["0.60 n"], _pops.Told);
    }

    private sealed class Recorder : PopManager
    {
        public List<string> Told { get; } = [];

        public List<BubblePopInfo> Infos { get; } = [];

        public IEnumerable<Pos3> Taken => Infos.SelectMany(info => info.AllBubbles).Select(bubble => bubble.Pos3);

        public override void PushPopInfo(BubblePopInfo info)
        {
            // The text is written before the base class handles the pop, so it shows the bubbles
            // as they were sent.
            Told.Add(string.Join(" | ", info.PopList!.Select(Tell)));
            Infos.Add(info);
            base.PushPopInfo(info);
        }

        private static string Tell(BubblePopSubInfo part)
        {
            var bubbles = string.Concat(part.BubbleList.OfType<Bubble>().Select(Sign));
            return string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{part.DelayTime:0.00} {bubbles}") + part.SpecialRegionPos3List switch
            {
                null or [] => "",
                [_] => ", 1 burns",
                var places => $", {places.Count} burn",
            };
        }

        /// <summary>
        /// The type goes before the colour, so a bomb that was given a colour still reads as m.
        /// </summary>
        private static char Sign(Bubble bubble) => bubble.BubbleType switch
        {
            BubbleType.MiniBomb => 'm',
            BubbleType.Box => 'n',
            _ => BoardTest.Sign(bubble.ID),
        };
    }
}
