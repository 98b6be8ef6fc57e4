/*
 * Checks how single images and shapes turn into pixels: mirroring, borders, trimming, tiling,
 * filling, fading, colour effects and the skipping of hidden things. The tests build a tiny sprite
 * from letters, enlarge it by scale or area and read colours at points counted from the middle of
 * the picture. Seen draws a new picture at each call, which matters where drawings or log entries
 * are counted; tests that need several points of one picture take it once from the host.
 */
using System.Numerics;

namespace Zorpa.Engine.Tests;

public sealed class DrawableTests : DrawingTest
{
    private static readonly string[] Framed = ["rgr", "gbg", "rgr"];

    [Theory]
    [InlineData(0, "red", "green")]
    [InlineData(90, "nothing", "nothing")]
    [InlineData(180, "green", "red")]
    public void Turned_in_space_a_picture_vanishes_and_then_is_mirrored(float degrees, string left, string right)
    {
        // Two texels enlarged 20 times cover -20 to 20, so -10 and 10 are the middles of the red
        // and the green half.
        var image = Show(Sprite("rg"));
        image.Transform.LocalScale = new Vector3(20);
        image.Transform.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(degrees));
        Assert.Equal((left, right), (Seen(-10), Seen(10)));
    }

    [Fact]
    public void A_sprite_with_borders_keeps_them_when_stretched_and_its_air_lies_outside()
    {
        // Enlarged ten times, each texel of the 3 × 3 picture is 10 wide, so borders of 10 take in
        // just the outer ring: red corners and green edges around a blue middle.
        var plain = Sprite(Framed);
        var sprite = new Sprite
        {
            Name = "framed",
            Size = plain.Size * 10,
            Atlas = plain.Atlas,
            Region = plain.Region,
            Visible = new Bounds(Vector2.Zero, plain.Size * 10),
            Border = new Border(10, 10, 10, 10),
            Air = 4,
        };
        Stretch(Show(sprite, Interface().Object), 72, 52);
        Assert.Equal(("red", "green", "blue"), (Seen(-35, 25), Seen(-10, 25), Seen(-10, 5)));
        Assert.Equal(("green", "blue", "red"), (Seen(35, 5), Seen(10, -5), Seen(35, -25)));
    }

    [Fact]
    public void A_sprite_without_its_empty_margin_stays_in_its_place()
    {
        var whole = Sprite("r");
        var trimmed = new Sprite
        {
            Name = "trimmed",
            Size = new Vector2(40),
            Atlas = whole.Atlas,
            Region = whole.Region,
            Visible = new Bounds(new Vector2(30, 10), new Vector2(40, 20)),
        };
        // Visible counts from the lower left corner of the 40 × 40 sprite, whose middle is at (20,
        // 20). The bounds from (30, 10) to (40, 20) therefore lie at 10 to 20 across and -10 to 0
        // up.
        var image = Show(trimmed);
        Assert.Equal(("red", "nothing", "nothing"), (Seen(15, -5), Seen(15, 5), Seen(5, -5)));
        // Flipping turns about the middle of the whole sprite, not of its visible part, so the red
        // goes to -20 to -10 across and 0 to 10 up.
        image.FlipX = image.FlipY = true;
        Assert.Equal(("red", "nothing"), (Seen(-15, 5), Seen(15, -5)));
    }

    [Fact]
    public void A_tiled_sprite_repeats_itself_and_is_cut_off_at_the_end()
    {
        var image = Show(Sprite([.. Enumerable.Repeat("rrrrrrrrrrbbbbbbbbbb", 20)]), Interface().Object);
        Stretch(image, 50, 20);
        image.IsTiled = true;
        // The tiles start at the left edge, -25. The points lie 5, 15, 25, 35 and 45 into the
        // image, which gives two whole tiles and the red half of a third; 30 lies past the edge at
        // 25.
        Assert.Equal("red blue red blue red nothing", string.Join(' ', Enumerable.Range(0, 6).Select(i => Seen(i * 10 - 20))));
    }

    [Fact]
    public void An_endless_picture_goes_on_mirrored_on_both_sides()
    {
        var image = Show(Sprite([.. Enumerable.Repeat("rrrrrrrrrrbbbbbbbbbb", 20)]), Interface().Object);
        Stretch(image, 20, 20);
        image.IsEndless = true;
        // The image itself covers -10 to 10, red at -5 and blue at 5. Its neighbours are mirrored,
        // so blue meets blue at 15 and red meets red at -15; the next ones out are the right way
        // round again.
        Assert.Equal("red blue blue red red blue blue red red blue", string.Join(' ', Enumerable.Range(0, 10).Select(i => Seen(i * 10 - 45))));
    }

    // The four quarters clockwise from the upper right.
    [Theory]
    [InlineData(ImageFill.Whole, 0, 0, "1111")]
    [InlineData(ImageFill.Right, 0.5f, 0, "0011")]
    [InlineData(ImageFill.Up, 0.5f, 0, "0110")]
    [InlineData(ImageFill.Clockwise, 0, 0, "0000")]
    [InlineData(ImageFill.Clockwise, 0.25f, 0, "1000")]
    [InlineData(ImageFill.Clockwise, 0.75f, 90, "0111")]
    [InlineData(ImageFill.Counterclockwise, 0.75f, 0, "0111")]
    [InlineData(ImageFill.Counterclockwise, 1, 45, "1111")]
    public void A_filled_image_shows_its_share(ImageFill fill, float amount, float start, string quarters)
    {
        var image = Show(Sprite("r"));
        image.Transform.LocalScale = new Vector3(40);
        (image.Fill, image.FillAmount, image.FillStart) = (fill, amount, start);
        var picture = Host.Picture();
        (int X, int Y)[] places = [(10, 10), (10, -10), (-10, -10), (-10, 10)];
        // The name of a fill tells where it grows to: Right at 0.5 shows the left half, "0011".
        // Turning fills begin at the top, and FillStart moves the beginning on clockwise: 0.75
        // from 90 degrees leaves out only the upper right quarter, "0111".
        Assert.Equal(quarters, string.Concat(places.Select(place => Name(picture, place.X, place.Y) == "red" ? '1' : '0')));
    }

    [Fact]
    public void Groups_fade_everything_below_them_and_stroked_shapes_as_one()
    {
        var outer = new SceneObject("outer").Add<Group>();
        var inner = new SceneObject("inner", outer.Object).Add<Group>();
        var shape = Square(Colour.White, parent: inner.Object);
        (shape.Stroke, shape.StrokeWidth) = (Colour.White, 10);
        outer.Alpha = inner.Alpha = 0.5f;
        shape.Tint = new Colour(1, 0, 1, 0.8f);
        var picture = Host.Picture();
        // The alphas multiply: 0.5 × 0.5 × 0.8 = 0.2. The stroke covers 15 to 25 around the edge
        // at 20, so the points lie on the fill alone, on fill and stroke together, and on the
        // stroke alone. Blended one by one, the two would be denser at 17 than elsewhere.
        foreach (var x in (int[])[0, 17, 23])
        {
            Assert.Equal(0.2f, picture[50 + x, 50].R, 0.01f);
            Assert.Equal(0, picture[50 + x, 50].G);
        }
    }

    [Fact]
    public void Colours_are_taken_away_lightened_or_added()
    {
        var below = Square(Red);
        below.DrawingLayer = "BG";
        var image = Show(Sprite("b"));
        image.Transform.LocalScale = new Vector3(20);
        image.IsAdditive = true;
        Assert.Equal("red+blue", Seen());
        image.IsAdditive = false;
        image.Light = 0.75f;
        Assert.Equal("red+green+blue", Seen());
        // Light goes back to 0 first, as it would brighten the grey, which has to stay below 0.5.
        image.Light = 0;
        image.IsGrey = true;
        var grey = Host.Picture()[50, 50];
        Assert.True(grey.R == grey.G && grey.G == grey.B && grey.R is > 0 and < 0.5f, $"{grey}");
    }

    [Fact]
    public void What_can_not_be_drawn_is_reported_once_and_the_rest_is_seen()
    {
        var broken = new Atlas(() => [1, 2, 3], 1);
        var whole = Sprite("r");
        Show(new Sprite { Name = "broken", Size = whole.Size, Atlas = broken, Region = whole.Region, Visible = whole.Visible })
            .Transform.LocalScale = new Vector3(20);
        Square(Green, 10);
        // Two pictures are drawn here, yet the log may hold only one entry.
        Assert.Equal(("green", "green"), (Seen(), Seen()));
        Assert.Contains("broken", Assert.Single(Logged));
    }

    /// <summary>What lies behind something that fills the picture isn't drawn: only while nothing of it shines through or past.</summary>
    [Theory]
    [InlineData("plain", "green", 0)]
    [InlineData("faded", "red", 1)]
    [InlineData("clear above", "red", 1)]
    [InlineData("round", "red", 1)]
    [InlineData("turned", "red", 1)]
    [InlineData("masked", "red", 1)]
    public void Only_what_nobody_can_see_is_left_out(string look, string seen, int pictures)
    {
        // Fills the whole picture behind the front square and counts how often it is really drawn.
        var behind = new SceneObject("Behind").Add<Counted>();
        behind.Sprite = Sprite("r");
        behind.Transform.LocalScale = new Vector3(200);
        var parent = new SceneObject("Parent");
        parent.Add<Group>().Alpha = look == "faded" ? 0.4f : 1;
        // The targets on the left are evaluated first, so the shape is there before Need looks for
        // it. The right side then adds the mask and switches the shape off, which leaves it to
        // mask without being seen.
        if (look == "masked") (parent.Add<Shape>().Size, parent.Need<Shape>().IsEnabled) = (new Vector2(50), !parent.Add<Mask>().Exists());
        var front = Square(Green, 100, parent);
        if (look == "clear above") front.Fill = new Gradient(Green.WithAlpha(0), Green);
        if (look == "round") front.Roundness = 20;
        if (look == "turned") front.Transform.LocalAngle = 45;
        // The upper left corner is the place that a round, turned, masked or upward fading front
        // leaves open. With alpha 0.4 the red behind still comes to 0.6 and the green stays under
        // 0.5, so the name is "red".
        Assert.Equal((seen, pictures), (Seen(-49, 49), behind.Pictures));
    }

    private sealed class Counted : Image
    {
        public int Pictures { get; private set; }

        internal override void Draw(Brush brush)
        {
            Pictures++;
            // Drawing goes on as usual, or the red expected in the other cases would be missing.
            base.Draw(brush);
        }
    }
}
