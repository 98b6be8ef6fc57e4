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

    /// <summary>Null when there is no such file.</summary>
    public string? Read(string name) =>
        (_saved.Read(name + Extension) ?? Downloaded.Read(name + Extension)) is { } bytes ? TableFile.Read(bytes) : null;

    /// <summary>Everything in a folder, each file read when its turn comes. A broken one is told and passed over.</summary>
    public IEnumerable<string> ReadAll(string folder) =>
        new[] { _saved, Downloaded }.Select(place => place.Find(folder)).Where(Directory.Exists)
            .SelectMany(Directory.EnumerateFiles).DistinctBy(Path.GetFileName).OrderBy(Path.GetFileName, StringComparer.Ordinal)
            .Select(TryRead).OfType<string>();

    public void Write(string name, string text) =>
        _saved.Write(name + Extension, TableFile.Write(text));

    public void Delete(string name)
    {
        _saved.Delete(name + Extension);
        Downloaded.Delete(name + Extension);
    }

    private static string? TryRead(string file)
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
