using System.Security.Cryptography;
using System.Text;

namespace Zorpa.ContentBuild;

/// <summary>A file that people edit, or one that is made from such files when somebody first needs it.</summary>
/// <param name="Name">Below the content folder, without extension, in small letters: "art/interface/panel".</param>
/// <param name="Path">As messages show it: "content/art/interface/panel.svg".</param>
/// <param name="Hash">Changes with the content.</param>
internal sealed record SourceFile(string Name, string Path, string Hash, Lazy<byte[]> Content)
{
    /// <summary>Whatever the folder is really called. So a copy of it gives the same bundles, and nobody downloads them again.</summary>
    public const string Root = "content";

    public SourceFile(string name, string path, byte[] bytes) : this(name, path, HashOf(bytes), new Lazy<byte[]>(bytes)) { }

    public byte[] Bytes => Content.Value;

    public string Extension => System.IO.Path.GetExtension(Path);

    /// <summary>All files of the content folder, in an order that is the same everywhere.</summary>
    public static IReadOnlyList<SourceFile> ReadAll(string folder) =>
        [.. Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Where(IsSource)
            .Order(StringComparer.Ordinal).AsParallel().AsOrdered().Select(path => Read(folder, path))];

    public static string HashOf(ReadOnlySpan<byte> bytes) => Convert.ToHexString(SHA256.HashData(bytes));

    public static string HashOf(string text) => HashOf(Encoding.UTF8.GetBytes(text));

    /// <summary>The line in which a text first stands, to point at it in a message.</summary>
    public int LineOf(string text)
    {
        var all = Encoding.UTF8.GetString(Bytes);
        return 1 + all.AsSpan(0, Math.Max(0, all.IndexOf(text, StringComparison.Ordinal))).Count('\n');
    }

    /// <summary>
    /// Editors and file managers leave notes and copies beside the files that somebody works on, and people explanations.
    /// </summary>
    private static bool IsSource(string path) =>
        System.IO.Path.GetFileName(path) is not (['.' or '#', ..] or [.., '~'] or "README.md");

    private static SourceFile Read(string folder, string path)
    {
        var below = System.IO.Path.GetRelativePath(folder, path).Replace('\\', '/');
        var name = System.IO.Path.ChangeExtension(below, null).ToLowerInvariant();
        return new SourceFile(name, $"{Root}/{below}", File.ReadAllBytes(path));
    }
}
