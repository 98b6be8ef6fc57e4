namespace Zorpa;

/// <summary>
/// Texts on the device, packed and enciphered. What the game saves itself lies in a folder of its own, so that
/// no download sweeps it away; it hides a downloaded file of the same name.
/// </summary>
internal sealed class DataFiles
{
    private const string SavedFolder = "Saved", Extension = ".json";

    private readonly Folder _saved = Host.Current.Storage.Sub(SavedFolder);

    private static Folder Downloaded => new(ResourceHelper.DefaultStoragePath());
    private IEnumerable<Folder> Places => ResourceHelper.IsWhole ? [_saved, Downloaded] : [_saved];

    /// <summary>Null when there is no such file.</summary>
    public string? Read(string name) =>
        Places.Select(place => place.Read(name + Extension)).OfType<byte[]>().FirstOrDefault() is { } bytes ? TableFile.Read(bytes) : null;

    /// <summary>The full paths of everything in a folder.</summary>
    public IReadOnlyList<string> In(string folder) =>
        [.. Places.Select(place => place.Find(folder)).Where(Directory.Exists)
            .SelectMany(Directory.EnumerateFiles).DistinctBy(Path.GetFileName).OrderBy(Path.GetFileName, StringComparer.Ordinal)];

    public void Write(string name, string text) => _saved.Write(name + Extension, TableFile.Write(text));

    public void Delete(string name)
    {
        _saved.Delete(name + Extension);
        Downloaded.Delete(name + Extension);
    }

    /// <summary>A broken file is told and null.</summary>
    public static string? TryRead(string file)
    {
        try
        {
            return TableFile.Read(File.ReadAllBytes(file));
        }
        catch (Exception error)
        {
            Debug.LogError($"{Path.GetFileName(file)} Load Fail", error.Message);
            return null;
        }
    }
}
