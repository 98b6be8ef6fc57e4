/*
 * Tests how event pictures are fetched, kept and dropped. The backend draws each picture as wide
 * as its path is long, so a width tells which address it came from, and a backend that gives no
 * answer shows that a picture was kept.
 */
namespace Zorpa.Tests;

public sealed class EventPicturesTests : ServerTest
{
    private static readonly EventPictures Pictures = EventPictures.Gacha;

    /// <summary>Each is as wide as its path is long.</summary>
    public EventPicturesTests() => Backend.Answer = call => new Answer(200, PngOf(new Picture(call.Path.Length, 4)));

    private string One => $"{Backend.Address}one/banner.png";

    /// <summary>
    /// Both addresses end in the same file name, so keeping pictures by that name alone would mix
    /// them up.
    /// </summary>
    private string Other => $"{Backend.Address}other/banner.png";

    [Fact]
    public void Pictures_are_kept_by_their_whole_address_until_their_event_is_over()
    {
        Pictures.Renew([One, Other, "", "gacha/banner_friends"]);
        Wait();
        Assert.Equal(("/one/banner.png".Length, "/other/banner.png".Length), (Pictures.Load(One)?.Width, Pictures.Load(Other)?.Width));
        // The empty entry and the one without a host cause no request.
        Assert.Equal(2, Backend.Calls.Count);

        Backend.Answer = _ => null;
        Pictures.Renew([Other]);
        Wait();
        Assert.Equal((null, "/other/banner.png".Length), (Pictures.Load(One)?.Width, Pictures.Load(Other)?.Width));
    }

    [Fact]
    public void A_screen_fetches_what_is_not_there_yet_and_keeps_it()
    {
        var image = new SceneObject("Picture").Add<Image>();
        Host.Run(Pictures.Show(image, One));
        Wait();
        Backend.Answer = _ => null;
        var other = new SceneObject("Other").Add<Image>();
        Host.Run(Pictures.Show(other, One));
        Host.Step();
        // "/one/banner.png" has 15 characters. The second image can have its 15 just from what the
        // first one kept.
        Assert.Equal((15, 15), (image.Sprite?.Size.X, other.Sprite?.Size.X));
    }

    [Fact]
    public void What_is_too_large_or_damaged_counts_as_missing()
    {
        Pictures.Save(new Picture(5000, 1), One);
        Assert.Null(Pictures.Load(One));
        Pictures.Save(new Picture(5, 1), One);
        var file = Directory.GetFiles(Host.Storage.Find("GachaImage")).Single();
        Host.Storage.Write(file, "half"u8);
        Assert.Null(Pictures.Load(One));
    }

    private byte[] PngOf(Picture picture)
    {
        // Saving goes to a path, so the bytes take a detour over a file that each call overwrites.
        var path = Host.Storage.Find("served.png");
        picture.Save(path);
        return File.ReadAllBytes(path);
    }
}
