using System.Xml.Linq;

namespace Zorpa.ContentBuild;

/// <summary>A package of NuGet's, and what it says about itself.</summary>
internal sealed class Library
{
    private readonly ILookup<string, string> _facts;
    private readonly string[] _files;

    private Library(string description)
    {
        _facts = XDocument.Load(description).Descendants().ToLookup(fact => fact.Name.LocalName, fact => fact.Value);
        _files = Directory.GetFiles(Path.GetDirectoryName(description)!);
    }

    public string Name => _facts["id"].First();

    /// <summary>With the notices of what it is made of itself. Null when it says nothing, and nobody has found it yet.</summary>
    public string? Licence =>
        (Brought("LICENSE") ?? Own(Name) ?? Named()) is { } licence ? $"{licence}\n\n{Brought("NOTICE")}".TrimEnd() + "\n" : null;

    /// <param name="part">One of its files or folders.</param>
    public static Library Around(string part)
    {
        for (var folder = part; folder is not null; folder = Path.GetDirectoryName(folder))
            if (Directory.Exists(folder) && Directory.GetFiles(folder, "*.nuspec") is [var description]) return new Library(description);
        throw new FileNotFoundException($"{part} belongs to no package.");
    }

    /// <summary>Most packages bring the text.</summary>
    private string? Brought(string kind)
    {
        var files = _files.Where(file => Path.GetFileName(file).Contains(kind, StringComparison.OrdinalIgnoreCase)).ToList();
        return files is [] ? null : string.Join("\n\n", files.Order(StringComparer.Ordinal).Select(File.ReadAllText));
    }

    /// <summary>Some packages only name their licence.</summary>
    private string? Named() =>
        _facts["license"].Select(Own).FirstOrDefault() is { } terms ? $"{_facts["copyright"].FirstOrDefault()}\n\n{terms}" : null;

    /// <summary>The texts beside this file, by the name of a package or of a licence.</summary>
    private static string? Own(string name)
    {
        using var text = typeof(Library).Assembly.GetManifestResourceStream($"{name}.txt");
        return text is null ? null : new StreamReader(text).ReadToEnd();
    }
}
