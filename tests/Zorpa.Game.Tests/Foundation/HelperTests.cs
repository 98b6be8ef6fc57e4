/*
 * Checks small helpers for texts, enums, time stamps, chance, the object tree and angles, each
 * test on its own values. The tests of chance count many draws and allow a margin around the
 * expected share.
 */
using System.Numerics;

namespace Zorpa.Tests;

public sealed class HelperTests : GameTest
{
    private enum Kind { Main, Extra }

    [Fact]
    public void Small_numbers_cost_no_new_text()
    {
        // Asks for the same reference, not just equal text: int and long share one string.
        Assert.Same(75.ToStaticString(), 75L.ToStaticString());
        Assert.Equal(("101", "-1", "5000000000"), (101.ToStaticString(), (-1).ToStaticString(), 5_000_000_000L.ToStaticString()));
    }

    /// <summary>
    /// The limit counts whole characters, so a fish of two UTF-16 units is one. The dots come on
    /// top of it, and a limit of 4 leaves them out.
    /// </summary>
    [Theory]
    [InlineData("0123456789", 8, "01234567...")]
    [InlineData("0123456", 8, "0123456")]
    [InlineData("0123456789", 4, "0123")]
    [InlineData("🐟🐟🐟🐟🐟🐟", 5, "🐟🐟🐟🐟🐟...")]
    [InlineData(null, 8, "")]
    public void Long_texts_are_cut(string? text, int count, string cut) => Assert.Equal(cut, text.LimitWithElipses(count));

    /// <summary>
    /// Here the dots count towards the limit of 20, leaving 17 letters. A blank at 14 costs three
    /// of them and is used; one at 9 would cost eight, and one at 25 lies beyond the cut.
    /// </summary>
    [Theory]
    [InlineData(14, 14)]
    [InlineData(9, 17)]
    [InlineData(25, 17)]
    public void A_cut_text_ends_with_a_whole_word_when_that_costs_little(int blank, int length)
    {
        var text = new string('a', blank) + " " + new string('a', 29 - blank);
        Assert.Equal(text[..length] + "...", text.LimitWithElipsesOnWordBoundary(20));
    }

    /// <summary>
    /// Main is the lowest value, 0; a number in the text is taken as the value itself.
    /// </summary>
    [Theory]
    [InlineData("Extra", false, Kind.Extra)]
    [InlineData("extra", false, Kind.Main)]
    [InlineData("extra", true, Kind.Extra)]
    [InlineData("1", false, Kind.Extra)]
    [InlineData(null, false, Kind.Main)]
    public void Unknown_names_give_the_lowest_value(string? text, bool ignoreCase, object kind) =>
        Assert.Equal(kind, EnumHelper.ParseEnum<Kind>(text, ignoreCase));

    [Theory]
    [InlineData(DateTimeKind.Utc)]
    [InlineData(DateTimeKind.Local)]
    public void Time_stamps_never_pass_through_a_time_zone(DateTimeKind kind)
    {
        var time = new DateTime(1970, 1, 1, 0, 0, 1, kind);
        Assert.Equal(1000, time.ToTimeStamp());
        // Equality of DateTime ignores the kind, so that is compared separately. The receiver
        // lends only its kind, not its date.
        Assert.Equal((time, kind), (time.AddYears(50).ToDateTime(1000), time.ToDateTime(1000).Kind));
    }

    [Fact]
    public void Draws_differ_within_a_moment_and_repeat_with_the_seed()
    {
        var draws = Draw();
        Assert.True(draws.Distinct().Count() > 10);
        using (new Host(new HostSettings())) Assert.Equal(draws, Draw());

        static List<int> Draw() => [.. Enumerable.Range(0, 20).Select(_ => RandomHelper.Random(0, 100))];
    }

    [Fact]
    public void Weights_decide_how_often_something_is_drawn()
    {
        var counts = new Dictionary<string, int>();
        var weights = new Dictionary<string, int> { ["never"] = 0, ["rarely"] = 1, ["often"] = 3 };
        for (var i = 0; i < 4000; i++) counts.AddOrPlus(RandomHelper.Probability(weights), 1);
        // A weight of 0 is not drawn, so the key is missing, and GetSafe gives 0 where the indexer
        // would throw.
        Assert.Equal(0, counts.GetSafe("never"));
        // Often has 3 of 4 shares, so 3000 of 4000 draws are expected.
        Assert.InRange(counts["often"], 2850, 3150);
        Assert.Equal(0, RandomHelper.Probability([0, 0]));
        Assert.Equal((false, true), (RandomHelper.Probability(0), RandomHelper.Probability(100)));
    }

    [Fact]
    public void Shuffling_puts_each_item_in_each_place_equally_often()
    {
        var first = new int[3];
        for (var i = 0; i < 3000; i++)
        {
            int[] items = [0, 1, 2];
            items.Shuffle();
            // Counts which item lands in front; each should do so about 1000 times.
            first[items[0]]++;
        }
        Assert.All(first, count => Assert.InRange(count, 900, 1100));
    }

    [Fact]
    public void Names_are_found_in_the_whole_branch()
    {
        var top = new SceneObject("slot");
        var hidden = new SceneObject("slot_a", top) { IsActive = false };
        var inner = new SceneObject("slot_b", hidden);
        _ = new SceneObject("slot_a", top);
        Assert.Same(inner, top.FindRecursively("slot_b"));
        Assert.Same(hidden, top.GetChildWithName("_"));
        // Equal names appear once, and the grandchild is included.
        Assert.Equal(["a", "b"], top.GetChildNames("slot_", omitPrefix: true));

        top.DestroyChildren();
        Assert.Null(top.FindRecursively("slot_b"));
    }

    /// <summary>
    /// One rotation has several triples of angles; the one that was set must come back, signs
    /// included.
    /// </summary>
    [Theory]
    [InlineData(20, 30, 40)]
    [InlineData(-60, 170, -100)]
    public void Angles_survive_being_a_rotation(float x, float y, float z)
    {
        var transform = new SceneObject("thing").Transform;
        transform.EulerAngles = new Vector3(x, y, z);
        Assert.True(Vector3.Distance(new Vector3(x, y, z), transform.EulerAngles) < 0.01f);
    }
}
