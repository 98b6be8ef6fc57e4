using System.IO.Compression;

namespace Zorpa;

public static class ZipUtil
{
    /// <summary>What lies there under the same names is replaced; nothing lands outside of the folder.</summary>
    public static void Unzip(string zipFile, string folder) => ZipFile.ExtractToDirectory(zipFile, folder, overwriteFiles: true);

    /// <summary>The files lie side by side in the archive, wherever they come from.</summary>
    public static void Zip(string zipFile, IEnumerable<string> files)
    {
        using var content = new MemoryStream();
        using (var archive = new ZipArchive(content, ZipArchiveMode.Create, leaveOpen: true))
            foreach (var file in files) archive.CreateEntryFromFile(file, Path.GetFileName(file));
        if (!FileHelper.WriteFile(zipFile, content.ToArray()))
            throw new IOException($"{zipFile} can't be written; is there room, and may this program write there?");
    }
}
