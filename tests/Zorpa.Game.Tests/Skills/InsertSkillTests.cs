/*
 * Runs skills directly on drawn boards with a TestCaster, without a stage or a visitor. Start
 * takes a skill through its start and its action; skills that work over several turns have their
 * hooks called by the test, in the order the test is about.
 */
namespace Zorpa.Tests;

/// <summary>Skills that bring something onto the board, or into a gauge.</summary>
public sealed class InsertSkillTests : BoardSkillTest
{
    /// <summary>
    /// Sorted by the value of the enum and not by name, which is why MiniBomb stands before BigBomb
    /// in what is expected.
    /// </summary>
    private static string Bombs => string.Join(' ', Game.Grid.GetSpecialBombs().Select(bomb => bomb.BubbleType).Distinct().Order());

    [Fact]
    public void Special_bubbles_of_all_kinds_take_the_place_of_friends()
    {
        ScatteredBoard("abababababababa");
        Start(new InsertRandomSpecialBubble { BubbleTypes = [BubbleType.MiniBomb, BubbleType.BigBomb], SkillKeys = Keys("MakeCount 12") });
        // The total stays at 15, since twelve bombs replace bubbles and are not added to them.
        Assert.Equal((12, "MiniBomb BigBomb", 15), (Game.Grid.GetSpecialBombs().Count, Bombs, Game.Grid.AllBubbles.Count));
    }

    [Theory]
    [InlineData("FailProbability 50, ComboPoint1 10", 0, "")]
    [InlineData("FailProbability 1, BombProbability4 1, BombProbability5 1, BombProbability6 1, BombProbability7 1, ComboPoint1 2", 1, "LineBomb BigBomb MegaBomb")]
    [InlineData("FailProbability 50, BombProbability4 30, BombProbability5 10, BombProbability6 5, BombProbability7 5, ComboPoint1 25", 4, "MegaBomb")]
    public void What_pops_in_a_turn_leads_to_larger_bombs(string keys, int pops, string bombs)
    {
        ScatteredBoard("abababababababa");
        var skill = new InsertRandomBombWithCombo { SkillKeys = Keys(keys) };
        // These nine pops come before DoReady and must not count, or the first row would start
        // with 90 points.
        for (var i = 0; i < 9; i++) skill.DoAfterPop(Caster, default);
        skill.DoReady(Caster);
        for (var i = 0; i < pops; i++) skill.DoAfterPop(Caster, default);
        for (var i = 0; i < 20; i++) skill.DoAction(Caster);
        Assert.Equal(bombs, Bombs);
    }

    [Theory]
    [InlineData(4, 2)]
    [InlineData(5, 0)]
    public void A_large_group_brings_more_with_the_next_turn(int size, int count)
    {
        SettledBoard("""
            a
              b
            b   a
              a
            """);
        At(0, 0).SwitchColor(Id('a'));
        At(0, 0).UpdateBubbleColor();
        var skill = new MakeAdditionalSpecialBubbleByPopCount { SkillKeys = Keys($"PopCount {size}, AddCount 2, MakeType LineBomb") };
        // Before OnPhaseStart this call brings nothing. After it the first call brings two bombs
        // and the second none, so the count is 2 and not 4.
        skill.DoReadyToNextTurn(Caster);
        Assert.Empty(Game.Grid.GetSpecialBombs());
        skill.OnPhaseStart(Caster);
        skill.DoReadyToNextTurn(Caster);
        skill.DoReadyToNextTurn(Caster);
        Assert.Equal(count, Game.Grid.GetObjectCount(BubbleType.LineBomb));
    }

    [Theory]
    [InlineData(25, 30)]
    [InlineData(33, 39)]
    public void The_rainbow_comes_nearer(int percent, int count)
    {
        SettledBoard("a");
        Start(new RainbowGaugeCharge { TrailTime = 0.5f, SkillKeys = Keys($"ChargeRatePer {percent}") });
        // The trail flies for 0.5 seconds, or 30 steps. The gauge is still empty at 28 and charged
        // at 32, so the charge comes on arrival and not at the start.
        Host.Step(28);
        Assert.Equal(0, Game.Pops.RainbowCount);
        Host.Step(4);
        Assert.Equal(count, Game.Pops.RainbowCount);
    }
}
