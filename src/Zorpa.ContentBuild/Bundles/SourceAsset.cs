using System.Text.Json;
using System.Xml;

namespace Zorpa.ContentBuild;

/// <summary>A source file as the asset that it becomes.</summary>
/// <param name="Name">With its folder, as the game asks for it: "ui/ingame_p_pause".</param>
internal sealed record SourceAsset(string Kind, string Name, SourceFile File)
{
    public const string Picture = "sprite", Sound = "sound";

    /// <summary>What lies here is made into assets by <see cref="SoundBuild"/>.</summary>
    private const string SoundFolder = "sounds";

    /// <summary>Folders of the content and what lies in them. Data keeps the name of its folder: "tables/item".</summary>
    private static readonly Dictionary<string, (string Kind, bool KeepsFolder)> Kinds = new()
    {
        ["art"] = (Picture, false),
        ["templates"] = ("template", false),
        ["materials"] = ("material", false),
        ["animations"] = ("clips", false),
        ["tables"] = ("text", true),
        ["nonassetbundles"] = ("text", true),
        ["texts"] = ("text", true),
        [DrawnStage.Folder] = ("text", true),
    };

    public string Folder => Name[..Name.LastIndexOf('/')];

    /// <summary>Null for files that are not read by their name, like the sizes of the pictures.</summary>
    public static SourceAsset? From(SourceFile file)
    {
        var parts = file.Name.Split('/', 2);
        if (parts is not [var folder, var below] || folder == SoundFolder) return null;
        if (folder == PreviewBoard.Folder) return new SourceAsset("text", $"character/skillpreviewmap/{below}", PreviewBoard.Write(file));
        if (!Kinds.TryGetValue(folder, out var kind))
            throw new ContentException(file.Path, 1, $"Nobody reads the folder \"{folder}\"; there are {string.Join(", ", Kinds.Keys)}, {PreviewBoard.Folder} and {SoundFolder}.");
        if (kind.Kind == Picture && file.Extension != ".svg") return null;
        var name = kind.KeepsFolder ? file.Name : below;
        if (file.Extension == ".xml") name = NameWritten(file, name);
        // The game reads tables when somebody needs them; a slip is told here and now.
        if (file.Extension == ".json")
        {
            if (folder == DrawnStage.Folder) DrawnStage.Check(file);
            else RelaxedJson.Read<JsonElement>(file);
        }
        if (!name.Contains('/')) throw new ContentException(file.Path, 1, "This belongs to no bundle. Put it into a folder.");
        return new SourceAsset(kind.Kind, name, file);
    }

    /// <summary>The outermost element may say name and bundle itself; else file and folder tell them.</summary>
    private static string NameWritten(SourceFile file, string name)
    {
        try
        {
            using var reader = XmlReader.Create(new MemoryStream(file.Bytes));
            reader.MoveToContent();
            var bundle = reader.GetAttribute("bundle") ?? Path.GetDirectoryName(name)!.Replace('\\', '/');
            return $"{bundle}/{reader.GetAttribute("name") ?? Path.GetFileName(name)}".TrimStart('/').ToLowerInvariant();
        }
        catch (XmlException error)
        {
            throw new ContentException(file.Path, error.LineNumber, error.Message);
        }
    }
}
