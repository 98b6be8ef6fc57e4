namespace Zorpa;

public static class FileHelper
{
    /// <summary>Writes the whole file or nothing; false when it can't be written.</summary>
    public static bool WriteFile(string path, byte[] content)
    {
        try
        {
            new Folder(Path.GetDirectoryName(Path.GetFullPath(path))!).Write(Path.GetFileName(path), content);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return false;
        }
    }

    /// <summary>Null when there is no such file.</summary>
    public static string? ReadFile(string path) => File.Exists(path) ? File.ReadAllText(path) : null;
}
