using System.IO.Compression;
using System.Text;

namespace Zorpa.Engine;

/// <summary>A file of the built content, with the source it was made from for error messages.</summary>
/// <param name="Name">Name of the asset: "ui/ingame_p_pause".</param>
/// <param name="Source">The file that a person would edit: "content/templates/ui/pause.xml".</param>
public sealed record AssetFile(string Name, string Source, Func<Stream> Open)
{
    /// <summary>The bundle of the pieces that all others share.</summary>
    public const string Kit = "kit";

    /// <summary>For what is too long to be read at once: the same in an archive of its own, which the caller closes.</summary>
    internal Func<ZipArchiveEntry>? Alone { get; init; }

    public byte[] ReadBytes()
    {
        using var stream = Open();
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }

    /// <summary>What a name can mean in this file: without a bundle, something of its own one or a shared piece.</summary>
    internal string[] Meanings(string name) =>
        name.Contains('/') ? [name] : [$"{Name[..Name.LastIndexOf('/')]}/{name}", $"{Kit}/{name}"];

    public string ReadText() => Encoding.UTF8.GetString(ReadBytes());
}
