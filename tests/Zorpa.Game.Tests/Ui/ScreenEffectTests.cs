/*
 * Runs the small moving parts of templates step by step and compares what they show with the
 * expected course. Make registers the markup as a template and places it straight on the UI
 * canvas, without opening a screen; the canvases come from OnLoadIntro, so that call has to be
 * made first. The tests then start a part, let steps pass and read its sprite, place, scale or
 * visibility.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Small parts that templates carry to move something.</summary>
public sealed class ScreenEffectTests : ScreenTest
{
    /// <summary>
    /// The numbers are positions in the list of sprites, one for each step. PingPong shows the
    /// picture at either end twice before it turns back, and Once stays on the last.
    /// </summary>
    [Theory]
    [InlineData("Once", "0 1 2 2 2 2 2 2")]
    [InlineData("Loop", "0 1 2 0 1 2 0 1")]
    [InlineData("PingPong", "0 1 2 2 1 0 0 1")]
    public void Sprites_follow_each_other(string style, string seen)
    {
        string[] sprites = ["interface/star", "interface/heart", "interface/coin"];
        var image = Make($"<Image/><TweenImage style='{style}' sprites='{string.Join(' ', sprites)}'/>").Need<Image>();
        Host.Step();
        var shown = new List<int>();
        for (var i = 0; i < 8; i++)
        {
            // Gives -1 for a sprite that is not in the list, which would show up in the joined
            // text.
            shown.Add(Array.FindIndex(sprites, sprite => sprite.EndsWith(image.Sprite!.Name)));
            Host.Step();
        }
        Assert.Equal(seen, string.Join(' ', shown));
    }

    [Fact]
    public void A_long_text_runs_and_its_second_copy_takes_the_place_of_the_first()
    {
        var thing = Make("<Text text='News' wraps='false'/><TweenText speed='50' space='3'/>");
        var (ticker, text) = (thing.Need<TweenText>(), thing.Need<Text>());
        ticker.Tween();
        // The text is doubled with three spaces between, so the second copy can stand exactly
        // where the first began when the place jumps back to 0.
        Assert.Equal("News   News", text.Value);
        var places = new List<float>();
        for (var i = 0; i < 100; i++)
        {
            places.Add(thing.Area!.AnchoredPosition.X);
            Host.Step();
        }
        Assert.Equal((0, -5, -10), (places[0], places[1], places[2]));
        Assert.Contains(0, places[1..]);
        // The jump back comes before the doubled text has run out to the left, so the window is
        // not left empty.
        Assert.True(places.Min() > -text.PreferredWidth);
        ticker.StopTween();
        Host.Step(3);
        Assert.Equal(0, thing.Area!.AnchoredPosition.X);
    }

    [Fact]
    public void A_distortion_shows_itself_and_ends_close_to_its_last_size()
    {
        var thing = Make(
            "<Image/><DistortionHelper/><FadeScale duration='0.5' fromValue='1' toValue='3'/><FadeFloat duration='0.5' fromValue='1'/>");
        // Play has to show the thing by itself and put both fades on their starting values at
        // once, before any step.
        thing.IsActive = false;
        thing.Need<DistortionHelper>().Play();
        Assert.Equal((true, 1, 1), (thing.IsActive, thing.Transform.LocalScale.X, thing.Need<Image>().Tint.A));
        Host.Step(60);
        // Both fades last half a second and are long over, yet they stop just short of their end
        // values, so the ranges leave out 3 and 0.
        Assert.InRange(thing.Transform.LocalScale.X, 2.9f, 2.9999f);
        Assert.InRange(thing.Need<Image>().Tint.A, 0.0001f, 0.05f);
        thing.Parent!.IsActive = false;
        Assert.False(thing.IsActive);
    }

    [Fact]
    public void An_effect_flies_in_a_bow_and_is_at_home_again_when_its_first_flight_is_over()
    {
        var thing = Make("<BezierRectEffectMover curveOffset='1' curvePoint='0.5' moveTime='0.5' totalTime='1'/>");
        var mover = thing.Need<BezierRectEffectMover>();
        mover.OriginPosition = new Vector3(1, 0, 0);
        mover.Move(new Vector3(1, 4, 0));
        Host.Step(15);
        // Start and target both have X 1, so a larger X can only come from the bow.
        Assert.True(thing.Transform.Position is { X: > 1.3f, Y: > 1 and < 3 });
        Host.Step(20);
        Assert.Equal((true, new Vector3(1, 4, 0)), (thing.IsActive, thing.Transform.Position));
        // The first flight has arrived but its total time of one second is not over. When it is,
        // after 61 steps in all, the thing is hidden and sent home, although the second flight
        // began only 26 steps before.
        mover.Move(new Vector3(1, 4, 0));
        Host.Step(26);
        Assert.Equal((false, mover.OriginPosition), (thing.IsActive, thing.Transform.Position));

        // Lets the time of the second flight run out, so that its end cannot disturb the next one.
        Host.Step(60);
        // Given two places, the thing ends hidden at the second of them.
        mover.Move(Vector3.Zero, new Vector3(2, 0, 0));
        Host.Step(120);
        Assert.Equal((false, new Vector3(2, 0, 0)), (thing.IsActive, thing.Transform.Position));
    }

    [Fact]
    public void One_page_dot_is_lit()
    {
        var dots = string.Concat(Enumerable.Range(1, 3).Select(i => $"<object name='Dot{i}'/><object name='Lit{i}'/>"));
        var thing = Make($"<SliderHelper baseContents='Dot1 Dot2 Dot3' onContents='Lit1 Lit2 Lit3'/>{dots}");
        var slider = thing.Need<SliderHelper>();
        slider.InitSlider(2);
        slider.RenewSlider(2);
        // InitSlider leaves as many dots as there are pages. RenewSlider counts from 1, so 2
        // lights Lit2 and 0 lights none.
        Assert.Equal("Dot1 Dot2 Lit2", Seen());
        slider.RenewSlider(0);
        Assert.Equal("Dot1 Dot2", Seen());

        string Seen() => string.Join(' ', thing.Children.Where(child => child.IsActive).Select(child => child.Name));
    }

    private SceneObject Make(string content)
    {
        Template("Effect", content);
        UIManager.OnLoadIntro();
        return Host.Assets.Load<ObjectTemplate>("ui/Effect").Instantiate(Canvas(UICanvasType.UI));
    }
}
