/*
 * Checks pictures on their way through files, sprites and drawing targets. The first tests save,
 * read and cut small pictures whose pixels are known. The later ones draw a scene to plain memory
 * or to a hidden OpenGL window and compare it with Host.Picture, or measure what drawing
 * allocates. FillScreen builds the scene, Draw brings it to the window and AssertSame compares.
 * Tests that need a window are skipped where none can be opened.
 */
using System.Runtime.InteropServices;
using SkiaSharp;
using Zorpa.Bench;

namespace Zorpa.Engine.Tests;

/// <summary>
/// Classes of one xUnit collection do not run at the same time, so these tests do not share the
/// screen with others of that collection.
/// </summary>
[Collection("One screen")]
public sealed class PictureTests : DrawingTest
{
    [Fact]
    public void A_picture_can_be_made_saved_cut_and_read_again()
    {
        var picture = new Picture(4, 2) { [1, 1] = Red, [2, 1] = new Colour(0, 1, 0, 0.5f) };
        var path = Path.Combine(Host.Settings.StorageFolder, "picture.png");
        picture.Save(path);
        // The cut starts at (1, 1), so red moves to (0, 0) and the half-clear green to (1, 0).
        var read = Picture.FromPng(path).Crop(new PixelRect(1, 1, 2, 1));
        Assert.Equal((2, 1, Red), (read.Width, read.Height, read[0, 0]));
        // Half can not be stored exactly in eight bits, so a small difference is allowed.
        Assert.Equal(0.5f, read[1, 0].A, 0.01f);
        Assert.Equal(1, read[1, 0].G, 0.01f);
        // Each of the two pixels becomes ten wide, so column 2 is still well inside the red.
        Assert.Equal(Red, read.Scale(20, 10)[2, 5]);
        Assert.Throws<ArgumentOutOfRangeException>(() => read[2, 0]);
    }

    [Fact]
    public void Of_what_comes_from_elsewhere_only_whole_pictures_of_a_sane_size_are_read()
    {
        var picture = new Picture(40, 30);
        picture.Paint(canvas => canvas.Clear(SKColors.Red));
        var path = Path.Combine(Host.Settings.StorageFolder, "picture.png");
        picture.Save(path);
        var png = File.ReadAllBytes(path);
        using var image = SKImage.FromEncodedData(png);
        var jpeg = image.Encode(SKEncodedImageFormat.Jpeg, quality: 90).ToArray();

        // A picture that was refused gives the default tuple, which fails the comparison instead
        // of throwing.
        Assert.Equal((40, 30, Red), Picture.Read(png, longestSide: 40) is { } read ? (read.Width, read.Height, read[39, 29]) : default);
        // JPEG loses a little colour, so red is only compared roughly.
        Assert.Equal(1, Picture.Read(jpeg, longestSide: 40)![20, 15].R, 0.02f);
        Assert.Null(Picture.Read(png, longestSide: 39));
        // The closing chunk of a PNG has 12 bytes, so cutting 30 also takes some of what comes
        // before it.
        Assert.Null(Picture.Read(png[..^30], longestSide: 40));
        Assert.Null(Picture.Read(jpeg[..(jpeg.Length / 2)], longestSide: 40));
        Assert.Null(Picture.Read([], longestSide: 40));
        Assert.Null(Picture.Read("<html>Not here</html>"u8.ToArray(), longestSide: 40));
    }

    [Fact]
    public void A_sprite_gives_its_picture_back_with_the_margins_that_were_cut_off()
    {
        var sheet = new Picture(3, 1) { [1, 0] = Red, [2, 0] = Green };
        // The atlas holds only the two coloured pixels, while the sprite claims three by two.
        // Visible counts from the bottom and the picture from the top, so the colours must return
        // in row 1 and row 0 stays clear.
        var sprite = new Sprite
        {
            Name = "part",
            Size = new(3, 2),
            Atlas = sheet.ToSprite("sheet").Atlas,
            Region = new PixelRect(1, 0, 2, 1),
            Visible = new Bounds(new(1, 0), new(3, 1)),
        };
        var picture = sprite.ToPicture();
        Assert.Equal((3, 2), (picture.Width, picture.Height));
        Assert.Equal((Red, Green, 0), (picture[1, 1], picture[2, 1], picture[1, 0].A));
    }

    [Fact]
    public unsafe void Every_target_shows_the_same()
    {
        FillScreen();
        var expected = Host.Picture();

        // A row needs only 400 bytes; the longer stride shows that the target keeps to the stride
        // it is given.
        const int Stride = 512;
        var rows = new byte[100 * Stride];
        using (var target = new PixelTarget())
            fixed (byte* pixels = rows) target.Draw(Host, (nint)pixels, 100, 100, Stride);
        AssertSame(expected, (x, y) => MemoryMarshal.Read<uint>(rows.AsSpan(y * Stride + x * 4)));

        using var window = HiddenWindow.TryOpen(100, 100);
        // The comparison with plain memory is already done here, so it counts on machines without
        // OpenGL too.
        if (window is null) Assert.Skip("There is no OpenGL on this machine.");
        using var card = new GlTarget(HiddenWindow.FindProcedure);
        Draw(card);
        var read = window.ReadPixels();
        AssertSame(expected, (x, y) => read[y * 100 + x]);
        Assert.Empty(Logged);
    }

    [Fact]
    public void A_window_never_freezes_when_something_small_comes_just_behind_the_edge_of_a_mask()
    {
        var mask = Square(Green, 40);
        mask.Object.Add<Mask>();
        var part = Show(Sprite([.. Enumerable.Repeat(new string('r', 40), 40)]), mask.Object);
        part.Transform.LocalScale = new(0.3f);
        // The part is 40 * 0.3 = 12 pixels wide around 26, so it begins at 20, just where the mask
        // ends.
        part.Transform.LocalPosition = new(0.26f, 0, 0);
        using var window = HiddenWindow.TryOpen(100, 100);
        if (window is null) Assert.Skip("There is no OpenGL on this machine.");
        using var card = new GlTarget(HiddenWindow.FindProcedure);
        Draw(card);
        mask.Fill = Blue;
        Draw(card);
        // The lowest byte is blue. The second drawing must have reached the window, although the
        // part beside the mask shows nothing.
        Assert.Equal(0xFF0000FF, window.ReadPixels()[50 * 100 + 50]);
    }

    [Fact]
    public void What_stands_still_is_drawn_without_new_memory()
    {
        FillScreen();
        using var window = HiddenWindow.TryOpen(100, 100);
        if (window is null) Assert.Skip("There is no OpenGL on this machine.");
        using var card = new GlTarget(HiddenWindow.FindProcedure);
        // The first drawings may allocate what is kept afterwards; the ten that follow may not
        // allocate any managed memory.
        Draw(card);
        Draw(card);
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++) Draw(card);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    [Fact]
    public void Pictures_that_nobody_sees_any_more_leave_the_memory()
    {
        var decoded = 0;
        // The width grows with each decoding, so it tells whether an image was kept (1) or had to
        // be made again (2).
        var atlas = new Atlas(() => SKImage.Create(new SKImageInfo(1 + decoded++, 1)), scale: 1);
        using var textures = new Textures(card: null);
        // Used during the first half only, the image then goes through exactly Patience calls of
        // Tidy and must still be there. One call more, in the loop below, lets it go.
        for (var i = 0; i < 2 * Textures.Patience; i++)
        {
            textures.Tidy();
            if (i < Textures.Patience) textures.Get(atlas, 1);
        }
        Assert.Equal(1, textures.Get(atlas, 1).Image.Width);
        for (var i = 0; i <= Textures.Patience; i++) textures.Tidy();
        Assert.Equal(2, textures.Get(atlas, 1).Image.Width);
    }

    private void Draw(GlTarget card)
    {
        // Both steps belong together: the tests read the window only after the copy.
        card.Draw(Host, 100, 100);
        card.Copy();
    }

    /// <summary>Something of everything.</summary>
    private static void FillScreen()
    {
        var round = Square(Blue, 90);
        (round.Form, round.Fill) = (ShapeForm.Ellipse, Gradient.Parse("#FF8000 #0080FF"));
        round.Object.Add<Mask>();
        var image = Show(Sprite("rgb", "bwr", "g r"), round.Object);
        image.Transform.LocalScale = new(20);
        image.Transform.LocalAngle = 30;
        image.Tint = new Colour(1, 0.5f, 1, 0.7f);
        var glow = Show(Sprite("w"), image.Object);
        glow.IsAdditive = true;
        glow.Tint = new Colour(0.3f, 0, 0);

        // Pairs of pictures with something else between them, as interfaces have.
        var sprite = Sprite("bwr", "g r");
        for (var i = 0; i < 8; i++)
        {
            var part = Show(sprite);
            part.Transform.LocalScale = new(8);
            // The whole-number division gives four rows of two: part 5 lies at 0.35 and 2 * 0.2 -
            // 0.3 = 0.1.
            part.Transform.LocalPosition = new(i % 2 * 0.7f - 0.35f, i / 2 * 0.2f - 0.3f, 0);
            if (i % 2 == 1) Square(Green, 5).Transform.LocalPosition = new(0, i / 2 * 0.2f - 0.3f, 0);
        }
    }

    private static void AssertSame(Picture expected, Func<int, int, uint> pixel)
    {
        var different = 0;
        for (var y = 0; y < 100; y++)
            for (var x = 0; x < 100; x++)
            {
                var (colour, bgra) = (expected[x, y], pixel(x, y));
                // Adds up the differences of the three channels, each from 0 to 255, and leaves
                // alpha out.
                var distance = MathF.Abs(colour.R * 255 - (bgra >> 16 & 0xFF))
                    + MathF.Abs(colour.G * 255 - (bgra >> 8 & 0xFF))
                    + MathF.Abs(colour.B * 255 - (bgra & 0xFF));
                if (distance > 64) different++;
            }
        // On an edge a pixel may fall to the other side.
        Assert.InRange(different, 0, 100);
    }
}
