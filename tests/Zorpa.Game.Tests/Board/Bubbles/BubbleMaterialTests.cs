/*
 * Checks the components that a bubble's material runs on it, and the conditions that decide
 * whether they run. A condition is parsed from text and compared with the bubble's Value and Life
 * at the moment its component's turn comes. Components get the details of the moment as an array,
 * with the delay at index 0 and the kind of pop at index 2, and must cope with a shorter one.
 */
namespace Zorpa.Tests;

public sealed class BubbleMaterialTests : BubblesTest
{
    [Theory]
    [InlineData("Value Equal 2", true)]
    [InlineData("Value NotEqual 2", false)]
    [InlineData("Life LessThan 3", false)]
    [InlineData("Life LessThanOrEqual 3", true)]
    [InlineData("Life LargerThan 2", true)]
    [InlineData("Value LargerThanOrEqual 3", false)]
    [InlineData("Value Equal 2, Life Equal 3", true)]
    [InlineData("Value Equal 1, Life Equal 3", false)]
    [InlineData("Life Equal 1, Value Equal 2", false)]
    public void A_condition_compares_the_bubbles_numbers(string when, bool holds)
    {
        // All parts of a condition must hold, in whatever order they are written. With Value 2 and
        // Life 3, "Life LessThan 3" fails on 3 < 3, while "Value Equal 1, Life Equal 3" fails on
        // its first part alone.
        var bubble = Factory.BuildBubble();
        (bubble.Value, bubble.Life) = (2, 3);
        var info = new BubbleMaterial.ComponentInfo { Condition = ConditionInfo.Parse(when) };
        Assert.Equal(holds, info.CheckCondition(bubble));
        // Without the need for a condition the component runs even in the rows where the
        // comparison fails.
        info.NeedCondition = false;
        Assert.True(info.CheckCondition(bubble));
    }

    /// <summary>
    /// The rows lack a comparison, misspell one, name an unknown number and ask for the same number
    /// twice. Each is refused while parsing, with a correct example in the message.
    /// </summary>
    [Theory]
    [InlineData("Value 2")]
    [InlineData("Value Equals 2")]
    [InlineData("Lives Equal 2")]
    [InlineData("Life Equal 2, Life Equal 3")]
    public void A_condition_that_means_nothing_tells_how_to_write_it(string when) =>
        Assert.Contains("\"Value Equal 2\"", Assert.Throws<FormatException>(() => ConditionInfo.Parse(when)).Message);

    [Fact]
    public void What_happens_first_can_change_what_a_later_condition_finds()
    {
        var bubble = Factory.BuildBubble();
        // Value goes from 1 to 2, so the second entry takes the only life, and the repeater lifts
        // Life from 0 to 3. "Life Equal 0" then no longer holds and Value stays 2. Checking all
        // conditions beforehand would give another result. The empty entry does nothing.
        bubble.RunComoponents([
            new() { Component = new ValueIncreaser { Value = 1 } },
            new() { Condition = ConditionInfo.Parse("Value Equal 2"), Component = new LifeIncreaser { Life = -1 } },
            new() { Component = new LifeRepeater { MaxLife = 3 } },
            new() { Condition = ConditionInfo.Parse("Life Equal 0"), Component = new ValueSetter { Value = 9 } },
            new(),
        ]);
        Assert.Equal((2, 3), (bubble.Value, bubble.Life));
    }

    [Theory]
    [InlineData(PopType.Matching3, 1)]
    [InlineData(PopType.SuperBomb, 1)]
    [InlineData(PopType.NoAroundPop, 2)]
    [InlineData(PopType.Shoot, 2)]
    public void Only_pops_that_reach_their_neighbours_take_a_life_there(PopType type, int lives)
    {
        var bubble = Factory.BuildBubble();
        bubble.Life = 2;
        new DecreaseLifeByAroundPop().DoAction(bubble, [0f, null, type, null, null]);
        Assert.Equal(lives, bubble.Life);
        // An array that ends before the kind of pop must change nothing.
        new DecreaseLifeByAroundPop().DoAction(bubble, [0f, null]);
        Assert.Equal(lives, bubble.Life);
    }

    [Fact]
    public void What_needs_a_delay_does_nothing_at_a_moment_that_has_none()
    {
        var bubble = Factory.BuildBubble();
        bubble.Life = 0;
        foreach (var component in new BaseBubbleComponent[] { new DecreaseLifeWithAnim(), new SelfPop(), new LifeCheckerForSelfPop() })
            component.DoAction(bubble, []);
        Assert.Equal(0, bubble.Life);
    }

    [Fact]
    public void Sweets_fall_out_as_long_as_there_are_lives()
    {
        var bubble = Factory.BuildBubble();
        var sweets = new DecreaseLifeAndCollectMission { MissionCount = 2 };
        sweets.DoAction(bubble, []);
        // The first call takes the only life and reports two sweets. The second finds Life at 0,
        // so it neither reports more nor goes below zero.
        sweets.DoAction(bubble, []);
        Assert.Equal((0, 2), (bubble.Life, Goals.Reports.Count(report => report.Name == "Candy")));
    }

    [Fact]
    public void A_bubble_shows_its_numbers()
    {
        var bubble = Factory.BuildBubble();
        // There is no text yet, which must do no harm, and texts added afterwards must still be
        // found.
        new LifeSyncComponent().DoAction(bubble, []);
        var (seen, hidden) = (Write("Seen"), Write("Hidden"));
        hidden.Object.IsActive = false;
        (bubble.Life, bubble.Value) = (4, 6);
        new LifeSyncComponent().DoAction(bubble, []);
        Assert.Equal(("+4", ""), (seen.Value, hidden.Value));
        new ValueSyncComponent().DoAction(bubble, []);
        // Life is written only to active texts, Value to inactive ones too.
        Assert.Equal(("+6", "+6"), (seen.Value, hidden.Value));

        Text Write(string name) => new SceneObject(name, bubble.Object).Add<Text>();
    }

    [Fact]
    public void Things_appear_around_each_bubble_by_its_own_turns_and_go_with_it()
    {
        Host.Assets.Add("ingame/others/twinkle", Host.Assets.Load<ObjectTemplate>("bubbles/wenri_bubble"));
        var twinkles = new SceneObjectGenerator { TemplateName = "twinkle", radius = 0.5f, GenInterval = 2, RemoveInterval = 1 };
        var (early, late) = (Factory.BuildBubble(), Factory.BuildBubble());
        early.Transform.Position = new(3, 3, 0);
        List<int> counts = [];
        for (var turn = 0; turn < 8; turn++)
        {
            (early.Turn, late.Turn) = ((short)turn, (short)(turn / 3));
            // One generator serves both bubbles, so it has to keep their turns apart. The early
            // one gets a twinkle at turns 2, 4 and 6 and loses it one turn later. The late one
            // reaches its turn 2 in round 6 and is still there in round 7, so its twinkle outlasts
            // the loop.
            twinkles.DoAction(early, []);
            twinkles.DoAction(late, []);
            counts.Add(Twinkles().Count(twinkle => (twinkle.Transform.Position - early.Transform.Position).Length() < 1));
        }
        Assert.Equal([0, 0, 1, 0, 1, 0, 1, 0], counts);
        Assert.NotEmpty(Twinkles());
        late.RemoveSelf(0);
        Assert.Empty(Twinkles());

        static IEnumerable<SceneObject> Twinkles() => Game.Grid.Object.Children.Where(child => child.Exists());
    }
}
