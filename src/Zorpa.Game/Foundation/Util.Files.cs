using System.Text.Json;

namespace Zorpa;

public sealed partial class Util
{
    private const string RequestorFolder = "GCache";

    /// <summary>"1.5 kB"</summary>
    public static string ReadableFileSize(double bytes)
    {
        if (bytes < 1) return "0";
        var units = ZORPAConst.FILE_SIZE_UNITS;
        var power = Math.Min((int)(Math.Log10(bytes) / 3.0103), units.Count - 1);
        return StringHelper.Format("{0:#,##0.#} {1}", (float)(bytes / Math.Pow(1024, power)), units[power]);
    }

    /// <summary>Where the program keeps its own files.</summary>
    public static string GetDeviceRelativePath() => Host.Current.Storage.Location;

    public static string GetDeviceRelativePathForRequestor() =>
        Directory.CreateDirectory(Path.Combine(GetDeviceRelativePath(), RequestorFolder)).FullName;

    public static string[] GetSavedRequestorResultFiles() => Directory.GetFiles(GetDeviceRelativePathForRequestor(), "*.txt");

    /// <summary>A value kept under a key, as JSON in Base64; the default of its type when there is none that can be read.</summary>
    public static T? GetObjectFromPrefs<T>(string key)
    {
        try
        {
            var text = Host.Current.Preferences.Text(key);
            return text == "" ? default : JsonSerializer.Deserialize(Convert.FromBase64String(text), GameJson.Of<T>());
        }
        catch (Exception error) when (error is FormatException or JsonException or NotSupportedException)
        {
            return default;
        }
    }
}
