/*
 * Checks how pictures from the web reach images, with a backend that answers from the test itself.
 * The constructor sets up a camera, the UI manager, one image and a PNG that the backend serves by
 * default. Each loading test starts coroutines with Host.Run, lets them finish with Wait, and then
 * compares the sprite, the requests that the backend saw and what Hear collected.
 */
namespace Zorpa.Tests;

public sealed class ImageLoaderTests : ServerTest
{
    private readonly Image _image;
    private readonly byte[] _png;

    public ImageLoaderTests()
    {
        new SceneObject("Camera").Add<Camera>();
        UIManager.GenerateManager();
        _image = new SceneObject("Picture").Add<Image>();
        var path = Path.Combine(Host.Storage.Location, "served.png");
        // The width of 12 is how later assertions recognise this picture among sprites of width 1.
        new Picture(12, 8) { [3, 2] = Colour.White }.Save(path);
        _png = File.ReadAllBytes(path);
        Backend.Answer = _ => new Answer(200, _png);
    }

    private string Url => $"{Backend.Address}faces/1";

    /// <summary>
    /// Both images ask before the first Wait, so the second request comes while the first is still
    /// open, and one fetch has to serve both. The third Show has no Wait after it: the sprite must
    /// be there at once.
    /// </summary>
    [Fact]
    public void A_player_is_fetched_in_small_once_and_shown_at_once_from_then_on()
    {
        var other = new SceneObject("Other").Add<Image>();
        Show(_image);
        Show(other);
        Wait();
        Assert.Equal(["/faces/1/small"], Backend.Paths);
        Assert.Equal(12, _image.Sprite?.Size.X);
        Assert.Same(_image.Sprite, other.Sprite);

        other.Sprite = null;
        Show(other);
        Assert.Same(_image.Sprite, other.Sprite);
        Assert.Equal(["shown", "shown", "shown"], Heard);
        Assert.Single(Backend.Paths);
    }

    [Theory]
    [InlineData(404, "faces/1")]
    [InlineData(200, "faces/1")]
    [InlineData(0, "faces/1")]
    [InlineData(200, "")]
    [InlineData(200, "ftp://zorpa.example/1")]
    public void Without_a_good_picture_an_image_stays_as_it_is_and_the_cover_goes(int status, string url)
    {
        // Attribute arguments must be constants, so "faces/1" stands for the address known only at
        // run time.
        if (url is "faces/1") url = Url;
        // Status 0 gives no answer at all. The 404 carries a good PNG, so the status alone must
        // rule it out, while the 200 carries HTML, which is no picture.
        Backend.Answer = _ => status == 0 ? null : new Answer(status, status == 404 ? _png : "<html>"u8.ToArray());
        var before = _image.Sprite = new Picture(1, 1).ToSprite("before");
        Host.Run(ImageLoader.UpdateImage(_image, url, callback: () => Hear($"covered: {LoadingManager.IsServerLoadingShow}")));
        Host.Run(ImageLoader.PreLoadImage(url, picture => Hear($"picture: {picture is not null}")));
        Wait();
        Assert.Same(before, _image.Sprite);
        // Sorted, so that it doesn't matter which of the two coroutines ends first.
        Assert.Equal(["covered: False", "picture: False"], Heard.Order());
        Assert.Equal(url == Url, Backend.Calls.Count > 0);

        // A failure must not be remembered: the same address has to work as soon as the backend
        // answers well.
        Backend.Answer = _ => new Answer(200, _png);
        Host.Run(ImageLoader.UpdateImage(_image, Url));
        Wait();
        Assert.Equal(12, _image.Sprite?.Size.X);
    }

    [Fact]
    public void An_event_covers_the_screen_until_it_is_there_and_keeps_its_border_the_second_time()
    {
        var border = new Border(1, 2, 3, 4);
        for (var i = 0; i < 2; i++)
        {
            _image.Sprite = null;
            Host.Run(ImageLoader.UpdateImage(_image, Url, border));
            // Only the first round has to fetch and so covers the screen; the second finds the
            // picture kept.
            Assert.Equal(i == 0, LoadingManager.IsServerLoadingShow);
            Wait();
            Assert.False(LoadingManager.IsServerLoadingShow);
            Assert.Equal(border, _image.Sprite?.Border);
        }
        Assert.Single(Backend.Calls);
    }

    [Fact]
    public void A_row_that_shows_somebody_else_meanwhile_never_gets_the_late_picture()
    {
        var first = _image.Sprite = new Picture(1, 1).ToSprite("nobody");
        var picture = _image.Object.Add<ProfilePicture>();
        picture.Show(Url);
        // The empty address replaces the first request before its picture arrives, so that picture
        // must be dropped.
        picture.Show("");
        Wait();
        Assert.Same(first, _image.Sprite);

        picture.Show(Url);
        _image.Object.IsActive = false;
        Wait();
        Assert.Same(first, _image.Sprite);
        _image.Object.IsActive = true;
        Wait();
        Assert.Equal(12, _image.Sprite?.Size.X);

        picture.Show("friends/player_cat");
        Assert.Equal("friends/player_cat", _image.Sprite?.Name);
    }

    [Fact]
    public void Memory_for_pictures_is_limited()
    {
        var pictures = new WebPictures();
        // Each picture has 2048 × 2048 = 4,194,304 pixels. Four of them fit, and the fifth pushes
        // out "0", the oldest.
        for (var i = 0; i < 5; i++) pictures.Remember(new Picture(2048, 2048).ToSprite($"{i}"));
        Assert.Null(pictures.Find("0"));
        Assert.All(["1", "2", "3", "4"], name => Assert.NotNull(pictures.Find(name)));
    }

    private void Show(Image image) =>
        Host.Run(ImageLoader.UpdateThumbnailImage(image, Url, isThumbnail: true, () => Hear("shown")));
}
