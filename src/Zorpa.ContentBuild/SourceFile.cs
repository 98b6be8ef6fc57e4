using System.Security.Cryptography;

namespace Zorpa.ContentBuild;

/// <summary>A file that people edit.</summary>
/// <param name="Name">Below the content folder, without extension, in small letters: "art/interface/panel".</param>
/// <param name="Path">As messages show it: "content/art/interface/panel.svg".</param>
internal sealed record SourceFile(string Name, string Path, byte[] Bytes)
{
    public string Hash { get; } = Convert.ToHexString(SHA256.HashData(Bytes));

    public string Extension => System.IO.Path.GetExtension(Path);

    /// <summary>All files of the content folder, in an order that is the same everywhere.</summary>
    public static IReadOnlyList<SourceFile> ReadAll(string folder) =>
        [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories)
            .Order(StringComparer.Ordinal).AsParallel().AsOrdered().Select(path => Read(folder, path))];

    private static SourceFile Read(string folder, string path)
    {
        var below = System.IO.Path.GetRelativePath(folder, path).Replace('\\', '/');
        var name = System.IO.Path.ChangeExtension(below, null).ToLowerInvariant();
        return new SourceFile(name, $"{System.IO.Path.GetFileName(folder)}/{below}", File.ReadAllBytes(path));
    }
}
