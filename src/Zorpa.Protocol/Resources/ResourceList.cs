using System.Globalization;
using System.IO.Hashing;
using System.Text;

namespace Zorpa;

/// <summary>
/// What a content server offers: a text with a row for each file, its name, checksum and size. It travels as an LZ4 frame.
/// </summary>
public static class ResourceList
{
    private static readonly Encoding Encoding = new UTF8Encoding(encoderShouldEmitUTF8Identifier: false, throwOnInvalidBytes: true);

    /// <summary>The files by name. One bad row spoils the whole list.</summary>
    public static Dictionary<string, ResourceInfo> Read(Stream text)
    {
        var files = new Dictionary<string, ResourceInfo>();
        using var reader = new StreamReader(text, Encoding, detectEncodingFromByteOrderMarks: true, bufferSize: -1, leaveOpen: true);
        while (reader.ReadLine() is { } row)
        {
            if (!TryRead(row, out var file)) throw new FormatException($"This is no row of a list: \"{row}\"");
            if (!files.TryAdd(file.fileName, file)) throw new FormatException($"\"{file.fileName}\" is listed twice.");
        }
        return files;
    }

    public static byte[] Write(IEnumerable<ResourceInfo> files)
    {
        var rows = new StringBuilder();
        foreach (var (name, checksum, size) in files)
        {
            var row = string.Create(CultureInfo.InvariantCulture, $"{name},{checksum},{size}");
            if (!TryRead(row, out _)) throw new FormatException($"\"{name}\" can't be the name of a file in a list.");
            rows.Append(row).Append("\r\n");
        }
        return Encoding.GetBytes(rows.ToString());
    }

    /// <summary>By which every file is known.</summary>
    public static uint ChecksumOf(Stream content)
    {
        var hash = new XxHash32();
        hash.Append(content);
        return hash.GetCurrentHashAsUInt32();
    }

    /// <summary>Where a server has that version of a file, below its address for files.</summary>
    public static string AddressOf(ResourceInfo file) =>
        string.Create(CultureInfo.InvariantCulture, $"{file.fileName}_{file.checksum}");

    /// <summary>Names become paths, and none may lead out of its folder on any system.</summary>
    public static bool IsInside(string name) =>
        name.AsSpan().IndexOfAny(['\\', ':', '\0']) < 0 && !name.Split('/').Any(part => part is "" or "." or "..");

    private static bool TryRead(string row, out ResourceInfo file)
    {
        file = default;
        if (row.Split(',') is not [var name, var sum, var length, ..] || !IsInside(name)) return false;
        if (!uint.TryParse(sum, NumberStyles.None, CultureInfo.InvariantCulture, out var checksum)) return false;
        if (!long.TryParse(length, NumberStyles.None, CultureInfo.InvariantCulture, out var size)) return false;
        file = new ResourceInfo(name, checksum, size);
        return true;
    }
}
