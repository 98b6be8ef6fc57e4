/*
 * Builds small SVG drawings and checks the sprites, looks and error messages that come of them.
 * Most tests follow one path: write content, build it, open a host on the result, then look at
 * loaded assets or at single pixels of a picture. One test follows which output files a change
 * touches, and the last one reads the messages of a failed build.
 */
using System.Numerics;
using System.Reflection;

namespace Zorpa.ContentBuild.Tests;

public sealed class ArtTests : TinyContent
{
    [Fact]
    public void Pictures_become_sprites_in_reference_pixels()
    {
        // Without a border the size is halved: 80 by 40 becomes 40 by 20. The pivot becomes a
        // share of the size, counted from below: 20 / 80 = 0.25 across and (40 - 30) / 40 = 0.25
        // up.
        WriteSvg("kit/flag", "80 40", "<rect x='20' y='10' width='40' height='20'/>", "data-pivot='20,30'");
        WriteSvg("kit/panel", "60 60", "<rect x='10' y='10' width='40' height='40'/>", "data-border='20,18,20,22'");
        Build();

        var assets = Open().Assets;
        var flag = assets.Load<Sprite>("kit/flag");
        Assert.Equal((new Vector2(40, 20), new Vector2(0.25f, 0.25f)), (flag.Size, flag.Pivot));
        // One clear pixel of the atlas stays round what is seen.
        Assert.Equal(new Bounds(new(9, 4), new(31, 16)), flag.Visible);
        // The rectangle spans 10 to 30 and 5 to 15 after halving, which is 20 by 10; the clear
        // pixel on each side makes it 22 by 12.
        Assert.Equal((22, 12), (flag.Region.Width, flag.Region.Height));

        var panel = assets.Load<Sprite>("kit/panel");
        // A picture with data-border keeps its 60 units instead of being halved, and its border
        // numbers come through unchanged. Visible covers the entire sprite although the rectangle
        // leaves 10 units clear on each side.
        Assert.Equal((new Vector2(60), new Border(20, 18, 20, 22), 6), (panel.Size, panel.Border, panel.Air));
        Assert.Equal(new Bounds(Vector2.Zero, panel.Size), panel.Visible);
    }

    [Fact]
    public void A_window_that_was_enlarged_shows_finer_pictures()
    {
        // White stripes one unit wide alternate with the black ground. At first one pixel covers
        // two units, one white and one black, hence 0.5; with the window doubled each unit gets
        // its own pixel, hence 1, 0, 1, 0.
        var lines = string.Concat(Enumerable.Range(0, 20).Select(i => $"<rect x='{i * 2}' width='1' height='40' fill='#FFFFFF'/>"));
        WriteSvg("kit/lines", "40 40", $"<rect width='40' height='40'/>{lines}");
        Build();
        var host = Open();
        new SceneObject("Lines").Add<Image>().Sprite = host.Assets.Load<Sprite>("kit/lines");
        Assert.Equal(0.5f, See(host)[320, 568].R, 0.1f);
        host.Display.Resize(host.Display.Size * 2);
        Assert.Equal([1, 0, 1, 0], Enumerable.Range(640, 4).Select(x => MathF.Round(host.Picture()[x, 1136].R, 1)));
    }

    [Fact]
    public void A_clip_shows_other_looks_of_whatever_picture_it_finds()
    {
        // The group shut is hidden at rest and takes the place of open when a clip asks for the
        // look "/shut"; the bare "/" leads back to the usual look.
        WriteSvg("people/face", "40 40", """
            <rect id='open' width='40' height='40' fill='#FF0000'/>
            <g id='shut' display='none' data-instead='open'><rect width='40' height='40' fill='#0000FF'/></g>
            """);
        WriteSvg("people/mask", "40 40", "<rect width='40' height='40' fill='#00FF00'/>");
        Write("animations/people/blink.xml", """
            <clips name="blink">
              <clip name="Blink Nap" length="0.2"><sprite of="." keys="0:/shut 0.1:/"/></clip>
            </clips>
            """);
        Build();
        var host = Open();

        Assert.Equal([new Colour(1, 0, 0), new Colour(0, 0, 1), new Colour(1, 0, 0)], Play("people/face"));
        // The mask has no look named shut, so the same clip leaves it green, and that is not worth
        // a message in the log.
        Assert.Equal(Enumerable.Repeat(new Colour(0, 1, 0), 3), Play("people/mask"));
        Assert.Empty(Logged);

        Colour[] Play(string picture)
        {
            var thing = new SceneObject("Face");
            thing.Add<Image>().Sprite = host.Assets.Load<Sprite>(picture);
            var animator = thing.Add<Animator>();
            animator.Clips = host.Assets.Load<ClipSet>("people/blink");
            var usual = See(host)[320, 568];
            // Nap finds the clip "Blink Nap" of the set blink. The picture taken right after this
            // call must already show the key at 0; the 12 steps then lead past the key at 0.1.
            animator.Play("Nap");
            var during = host.Picture()[320, 568];
            host.Step(12);
            return [usual, during, host.Picture()[320, 568]];
        }
    }

    [Fact]
    public void Only_what_changed_is_made_again()
    {
        WriteSvg("kit/dot", "20 20", "<rect width='20' height='20'/>");
        WriteSvg("people/face", "20 20", "<circle r='9'/>");
        Write("templates/people/guest.xml", "<template name='Guest'/>");
        Build();

        Assert.Empty(ChangedBy(() => { }));
        // A drawing is cached by itself, so a new one touches its cache entry as well as its
        // bundle and the index. The template below lies in the same bundle but has no entry in the
        // art cache.
        Assert.Equal(["built/bundles/people", "built/index", "cache/art/people"],
            ChangedBy(() => WriteSvg("people/face", "20 20", "<circle r='5'/>")));
        Assert.Equal(["built/bundles/people", "built/index"],
            ChangedBy(() => Write("templates/people/guest.xml", "<template name='Guest' tag='new'/>")));
        // A lost bundle is made again with the same content, so the index stays as it was.
        Assert.Equal(["built/bundles/kit"], ChangedBy(() => File.Delete(Root.Find("built/bundles/kit"))));
        // The dot was the only thing in kit, so its bundle goes too. ChangedBy names just the
        // index here, which is why the next line looks for the bundle itself.
        Assert.Equal(["built/index"], ChangedBy(() => File.Delete(Root.Find("content/art/kit/dot.svg"))));
        Assert.False(Root.Has("built/bundles/kit"));
    }

    /// <summary>Another program draws every picture anew, and it is another one when the engine is.</summary>
    [Fact]
    public void A_commit_alone_makes_no_other_program() => Assert.All([typeof(Builder), typeof(Host)], type =>
        Assert.DoesNotContain('+', type.Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()!.InformationalVersion));

    [Theory]
    [InlineData("<g>\n<rect></g>", 2, "rect")]
    [InlineData("\n\n<rect fill='url(#glow)'/>", 3, "leads to nothing")]
    [InlineData("<defs><linearGradient id='cap'/></defs>\n<g id='cap'/>", 2, "\"cap\" stands here twice")]
    [InlineData("\n<text>Hi</text>", 2, "<text>")]
    [InlineData("<g id='arm' data-pivot='1'/>", 1, "should be 2 numbers")]
    [InlineData("<g id='arm' data-pivot='1,2'/>\n<g id='leg'/>", 2, "data-pivot")]
    [InlineData("<g id='arm' data-pivot='1,2'/>\n<rect/>", 2, "belongs to no part")]
    [InlineData("<g id='arm' data-pivot='1,2'><g id='hand' data-pivot='1,2'/>\n<rect/></g>", 2, "below the parts")]
    public void A_mistake_is_told_with_its_line(string inside, int line, string problem)
    {
        WriteSvg("kit/broken", "20 20", inside);
        WriteSvg("people/fine", "20 20", "<circle r='9'/>");

        // The sound drawing in another bundle adds no message, so exactly one must come back.
        var message = Assert.Single(TryBuild());
        Assert.StartsWith($"content/art/kit/broken.svg({line}): ", message);
        Assert.Contains(problem, message);
    }
}
