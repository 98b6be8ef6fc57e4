using System.Collections;

namespace Zorpa;

/// <summary>
/// Shows pictures that lie on web servers, or the game's own by their name. Each routine calls back at its end, whether there
/// was a picture or not, unless it is stopped before. Without a picture an image stays as it is.
/// </summary>
public static class ImageLoader
{
    private static WebPictures Pictures => Host.Current.Service<WebPictures>();

    /// <summary>A player.</summary>
    /// <param name="isThumbnail">In small, as lists show it.</param>
    public static IEnumerator UpdateThumbnailImage(Image image, string pictureUrl, bool isThumbnail, Action? callback = null)
    {
        if (Find(pictureUrl) is { } known) Show(image, known, default);
        else if (pictureUrl.IsValidURI()) yield return Load(image, pictureUrl, isThumbnail ? $"{pictureUrl}/small" : pictureUrl, default);
        callback?.Invoke();
    }

    /// <summary>An event. Nobody can touch anything until it is there.</summary>
    public static IEnumerator UpdateImage(Image image, string pictureUrl, Border border = default, Action? callback = null)
    {
        using (LoadingManager.HoldServerConnectEffect())
        {
            if (Find(pictureUrl) is { } known) Show(image, known, border);
            else if (pictureUrl.IsValidURI()) yield return Load(image, pictureUrl, pictureUrl, border);
        }
        callback?.Invoke();
    }

    /// <summary>For those who keep pictures themselves, and can save this one: it is always fetched, and not remembered here.</summary>
    public static IEnumerator PreLoadImage(string pictureUrl, Action<Picture?> callback)
    {
        Picture? picture = null;
        if (pictureUrl.IsValidURI())
        {
            var download = WebPictures.Fetch(pictureUrl, CancellationToken.None);
            yield return Wait.For(download);
            picture = download.GetAwaiter().GetResult();
        }
        callback(picture);
    }

    private static IEnumerator Load(Image image, string pictureUrl, string address, Border border)
    {
        using var download = Pictures.Join(pictureUrl, address);
        yield return Wait.For(download.Picture);
        if (download.Picture.GetAwaiter().GetResult() is not { } picture) yield break;
        Pictures.Remember(picture);
        Show(image, picture, border);
    }

    private static Sprite? Find(string pictureUrl) => pictureUrl.IsValidURI()
        ? Pictures.Find(pictureUrl)
        : pictureUrl is "" ? null : Host.Current.Assets.Find<Sprite>(pictureUrl);

    private static void Show(Image image, Sprite picture, Border border)
    {
        if (!image.Exists()) return;
        image.Sprite = border == default ? picture : picture.WithBorder(border);
        image.Tint = Colour.White;
    }
}
