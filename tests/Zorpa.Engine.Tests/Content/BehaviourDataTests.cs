/*
 * Checks that data written as XML becomes plain objects that are found by name and shared by
 * reference. The tests write a Mood with ContentTests, then either look it up in the host's assets
 * or let a component's attribute point to it. The classes below serve as the data, and the names
 * of their authored properties are the attributes and lists in the XML.
 */
namespace Zorpa.Engine.Tests;

public sealed class BehaviourDataTests : ContentTests
{
    /// <summary>
    /// The part with ref stands for the very object that has the id, not for a copy. Evening holds
    /// Moments, so a bare deed is wrapped in one whose Chance stays at 1, while the written Moment
    /// brings its 0.5.
    /// </summary>
    [Fact]
    public void A_part_can_stand_in_several_lists()
    {
        Write("""
            <Mood name="Happy" bundle="moods" level="3">
              <list of="morning"><Sing id="song" song="#la"/><Sing song="#lo"/></list>
              <list of="evening">
                <part ref="song"/>
                <Moment chance="0.5"><Sing song="#li"/></Moment>
              </list>
            </Mood>
            """);
        var mood = Host.Assets.Find<Mood>("moods/happy")!;
        // Upper and lower case make no difference, and both lookups give one object.
        Assert.Same(mood, Host.Assets.Find<Mood>("Moods/Happy"));
        Assert.Equal(3, mood.Level);
        Assert.Equal(["#la", "#lo"], mood.Morning.Cast<Sing>().Select(sing => sing.Song));
        Assert.Equal([1, 0.5f], mood.Evening.Select(moment => moment.Chance));
        Assert.Same(mood.Morning[0], mood.Evening[0].Deed);
    }

    [Fact]
    public void A_component_gets_its_data_by_name()
    {
        Write("<Mood name='Happy' bundle='moods'/>", "<template name='Singer'><MoodHolder mood='moods/Happy'/></template>");
        Assert.Same(Host.Assets.Find<Mood>("moods/happy"), Template("ui/singer").Instantiate().Need<MoodHolder>().Mood);
    }
}

public interface IDeed;

public sealed class Sing : IDeed
{
    [Authored] public string Song { get; init; } = null!;
}

/// <summary>An entry around a deed, as lists with conditions have them.</summary>
public sealed class Moment
{
    /// <summary>
    /// The 1 also applies to a deed that stands in the list without a Moment around it.
    /// </summary>
    [Authored] public float Chance { get; init; } = 1;
    [Authored] public IDeed Deed { get; init; } = null!;
}

public sealed class Mood
{
    [Authored] public short Level { get; init; }
    [Authored] public List<IDeed> Morning { get; init; } = [];
    [Authored] public List<Moment> Evening { get; init; } = [];
}

public sealed class MoodHolder : Component
{
    [Authored] public Mood Mood { get; private set; } = null!;
}
