namespace Zorpa;

/// <summary>Data files: tables, texts, replies and games that were kept. Names have no extension.</summary>
public static partial class QuentaResources
{
    private const string BuiltInFiles = "nonassetbundles/";

    private static DataFiles Files => Host.Current.Service<DataFiles>();

    /// <summary>The text of a file on the device or, without one, of the built-in copy; null when there is neither.</summary>
    public static string? GetNonAssetFile(string filePath)
    {
        try
        {
            return GetMasterTable(filePath);
        }
        catch (Exception error)
        {
            Debug.LogError($"{filePath} Load Fail", error.Message);
            return null;
        }
    }

    /// <summary>The same, except that a broken file is an error.</summary>
    public static string? GetMasterTable(string tableFilePath) =>
        Files.Read(tableFilePath) ?? GetBuiltInFile(tableFilePath);

    /// <summary>The copy that came with the program.</summary>
    public static string? GetBuiltInFile(string path) => Host.Current.Assets.FindBuiltIn<string>(BuiltInFiles + path);

    /// <summary>Only from the device, with the file's name in small letters.</summary>
    public static string? GetNonAssetFile(string folder, string fileName)
    {
        try
        {
            return Files.Read($"{folder}/{fileName.ToLowerInvariant()}");
        }
        catch (Exception)
        {
            Debug.Log($"{folder}/{fileName} Load Fail");
            return null;
        }
    }

    /// <summary>All files of a folder: first the built-in ones of which the device has no newer version, then those it has.</summary>
    public static IEnumerable<string> GetNonAssetFiles(string folder)
    {
        var assets = Host.Current.Assets;
        var files = Files.In(folder);
        var newer = files.Select(file => $"{BuiltInFiles}{folder}/{Path.GetFileNameWithoutExtension(file)}".ToLowerInvariant());
        return assets.BuiltInNames<string>(BuiltInFiles + folder).Except(newer).Select(name => assets.FindBuiltIn<string>(name)!)
            .Concat(files.Select(DataFiles.TryRead).OfType<string>());
    }

    public static void SaveNonAssetFile(string filePath, string text) => Try(filePath, () => Files.Write(filePath, text));

    public static void DeleteNonAssetFile(string filePath) => Try(filePath, () => Files.Delete(filePath));

    public static string FileToString(string fullPath) => TableFile.Read(File.ReadAllBytes(fullPath));

    public static string GetDirectoryPath(string path) => path[..Math.Max(path.LastIndexOf('/'), 0)];

    /// <summary>The game goes on without the file, but people should hear of it.</summary>
    private static void Try(string filePath, Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Debug.LogError(error.Message, filePath);
        }
    }
}
