using System.Collections;
using System.Security.Cryptography;
using System.Text;

namespace Zorpa;

/// <summary>The web pictures of one kind of event, kept on the device: a screen that opens has them at once.</summary>
public sealed class EventPictures(string folder)
{
    /// <summary>Twice as large as the largest screen shows them.</summary>
    private const int LongestSide = 2560;

    public static EventPictures Attendance { get; } = new("AttendImage");
    public static EventPictures Gacha { get; } = new("GachaImage");
    public static EventPictures LimitedReward { get; } = new("LimitRewardImage");

    private Folder Files => Host.Current.Storage.Sub(folder);

    /// <summary>Fetches what the running events show, also what is here: it may have changed. All else goes.</summary>
    public void Renew(IEnumerable<string> addresses)
    {
        var wanted = addresses.Where(address => address.IsValidURI()).Distinct().ToList();
        Forget(except: wanted);
        foreach (var address in wanted) Util.Run(ImageLoader.PreLoadImage(address, picture => Save(picture, address)));
    }

    /// <summary>Shows a picture from here or the web, or one of the game's own by its name. Without one the image stays as it is.</summary>
    public IEnumerator Show(Image image, string address)
    {
        if (!address.IsValidURI())
        {
            yield return ImageLoader.UpdateImage(image, address);
            yield break;
        }
        var picture = Load(address);
        if (picture is null) yield return ImageLoader.PreLoadImage(address, fetched => Save(picture = fetched, address));
        if (picture is not null && image.Exists()) (image.Sprite, image.Tint) = (picture.ToSprite(address), Colour.White);
    }

    /// <summary>Null when it isn't here, or no longer readable.</summary>
    public Picture? Load(string address) => Files.Read(NameOf(address)) is { } file ? Picture.Read(file, LongestSide) : null;

    /// <summary>Nothing to save is no harm: what was here before stays. Neither is a full disk, as it can be fetched again.</summary>
    public void Save(Picture? picture, string address)
    {
        if (picture is null || Math.Max(picture.Width, picture.Height) > LongestSide) return;
        try
        {
            picture.Save(Files.Find(NameOf(address)));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Host.Current.Log.Warning(null, $"The picture {address} can't be kept: {error.Message}");
        }
    }

    private void Forget(IEnumerable<string> except)
    {
        if (!Directory.Exists(Files.Location)) return;
        var kept = except.Select(NameOf).ToHashSet();
        foreach (var file in Directory.GetFiles(Files.Location).Select(Path.GetFileName).OfType<string>())
            if (!kept.Contains(file)) Files.Delete(file);
    }

    /// <summary>Many addresses end alike.</summary>
    private static string NameOf(string address) => $"{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(address))[..16])}.png";
}
