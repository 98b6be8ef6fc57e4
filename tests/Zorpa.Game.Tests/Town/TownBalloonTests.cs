/*
 * Checks two kinds of speech balloon, one for decorations and spots and one for a visitor's
 * feelings. The constructor enters the home scene and begins the sample game before Make takes a
 * balloon from the effect factory. The tests then show one content after another on the same
 * balloon, so leftovers of the previous content would be noticed.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Balloons that stand in the town itself.</summary>
public sealed class TownBalloonTests : GameTest
{
    public TownBalloonTests()
    {
        Enter("HomeScene");
        SampleGame.Begin();
    }

    [Fact]
    public void A_decoration_shows_what_it_is_and_how_many_hearts_it_gives_and_an_empty_place_only_the_first()
    {
        var balloon = Make<HomeDecoBalloon>("DecoSpeechBalloon");
        balloon.ShowForDecoActor("meadow_fountain");
        // Seen keeps what follows the last slash of the sprite's name, and gives null for an icon
        // or text that it can't find.
        Assert.Equal(("spot_garden", "2"), Seen());
        balloon.ShowForSpotActor("rest");
        Assert.Equal(("spot_rest", null), Seen());

        // What nobody knows keeps the picture of before.
        balloon.Hide();
        balloon.ShowForSpotActor("nothing");
        Assert.Equal((true, "spot_rest"), (balloon.Object.IsActive, Seen().Icon));
        balloon.ShowForDecoActor("meadow_fountain");
        Assert.Equal(("spot_garden", "2"), Seen());

        balloon.Transform.Position = new Vector3(3, 2, 0);
        Assert.Equal(balloon.BigHeartPos, balloon.ShowBigHeart());
        // The big heart takes the icon away but keeps the number of the fountain; the next
        // ordinary content must bring the icon back.
        Assert.Equal((null, "2"), Seen());
        balloon.ShowForDecoActor("meadow_bench");
        Assert.Equal(("spot_rest", "1"), Seen());

        (string? Icon, string? Hearts) Seen() =>
            (balloon.Object.FindNamed("Icon")?.Need<Image>().Sprite?.Name.Split('/')[^1], balloon.Object.Find<Text>()?.Value);
    }

    [Fact]
    public void A_big_heart_tells_its_worth_goes_by_itself_and_is_answered_once()
    {
        var answers = 0;
        var balloon = Make<HomeEmotionBalloon>("EmojiSpeechBalloon");
        balloon.Show("emoji_story");
        balloon.ShowBigHeart(5, () => answers++);
        Assert.Equal("5", Assert.Single(balloon.Object.FindAll<Text>()).Value);
        balloon.Transform.LocalAngle = 30;
        Host.Step(161);
        // After 161 steps the balloon still stands, nobody is answered, and the angle of 30 set
        // above is back at 0.
        Assert.Equal((true, 0, 0), (balloon.Object.IsActive, answers, balloon.Transform.LocalAngle));
        Host.Step(120);
        // At 281 steps in all it is gone, and the callback has come exactly once.
        Assert.Equal((false, 1), (balloon.Object.IsActive, answers));
    }

    private static T Make<T>(string effect) where T : Component => EffectFactory.Instance.InstantiateEffect(effect).Object.Need<T>();
}
