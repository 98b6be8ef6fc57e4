using System.Text.Json;
using System.Text.Json.Serialization;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// The faces that fonts.json of the content lists for each language, main one first, and the machine's own for
/// letters that none of them has. A face is opened when the first letter needs it.
/// </summary>
internal sealed class Fonts : IDisposable
{
    private readonly string _folder = Path.Combine(Host.Current.Settings.ContentFolder, "fonts");
    private readonly Dictionary<string, string[]> _listed;
    private readonly Dictionary<string, string> _heaviest = [];
    private readonly Dictionary<string, FontFace> _opened = [];
    private readonly Dictionary<int, FontFace?> _ofMachine = [];
    private readonly HashSet<string> _missed = [];

    public Fonts()
    {
        var list = Path.Combine(_folder, "fonts.json");
        _listed = File.Exists(list) ? JsonSerializer.Deserialize(File.ReadAllBytes(list), FontsJson.Default.DictionaryStringStringArray)! : [];
    }

    /// <summary>The face for a letter; null only where there is no font at all.</summary>
    /// <param name="first">A file that comes before those of the language; empty for none.</param>
    public FontFace? Find(int letter, string language, bool isBold, string first)
    {
        if (first != "" && IsListed(first) && Open(isBold ? HeaviestOf(first) : first) is var wanted && wanted.Has(letter)) return wanted;
        var files = _listed.GetValueOrDefault(language) ?? _listed.GetValueOrDefault("en") ?? [];
        foreach (var file in files)
        {
            var face = Open(isBold ? HeaviestOf(file) : file);
            if (face.Has(letter)) return face;
        }
        if (!_ofMachine.TryGetValue(letter, out var found)) _ofMachine.Add(letter, found = FindOnMachine(letter));
        return found ?? (files.Length > 0 ? Open(files[0]) : null);
    }

    public void Dispose()
    {
        foreach (var face in _opened.Values) face.Dispose();
    }

    private bool IsListed(string file)
    {
        if (_listed.Values.Any(files => files.Contains(file))) return true;
        // A game without any fonts of its own is no mistake of the text.
        if (_listed.Count > 0 && _missed.Add(file))
            Host.Current.Log.Warning(null, $"A text wants the font {file}, which fonts.json doesn't list, so it gets that of its language.");
        return false;
    }

    private FontFace Open(string file)
    {
        if (!_opened.TryGetValue(file, out var face)) _opened.Add(file, face = new FontFace(Load(file)));
        return face;
    }

    private SKTypeface Load(string file) => SKTypeface.FromFile(Path.Combine(_folder, file))
        ?? throw new FileNotFoundException($"fonts.json names {file}, but {_folder} has no such font; build the content again.");

    /// <summary>Files are named family, weight from 100 to 900 and style: Fredoka_600SemiBold.ttf.</summary>
    private string HeaviestOf(string file)
    {
        if (_heaviest.TryGetValue(file, out var heaviest)) return heaviest;
        var family = file[..(file.IndexOf('_') + 1)];
        heaviest = Directory.GetFiles(_folder, family + "*.ttf")
            .Select(path => Path.GetFileName(path))
            .Where(name => !name.Contains("Italic"))
            .Append(file)
            .Max(StringComparer.Ordinal)!;
        _heaviest.Add(file, heaviest);
        return heaviest;
    }

    /// <summary>Some machines can't search by letter, so each family is tried; plain ones read best on a screen.</summary>
    private FontFace? FindOnMachine(int letter)
    {
        var machine = SKFontManager.Default;
        if (machine.MatchCharacter(null, SKFontStyle.Bold, null, letter) is { } match) return OpenOfMachine(match);
        var found = machine.FontFamilies
            .OrderByDescending(family => family.Contains("Sans"))
            .Select(family => machine.MatchFamily(family, SKFontStyle.Bold))
            .Where(typeface => typeface.GlyphCount > 0)
            .Select(OpenOfMachine)
            .FirstOrDefault(face => face.Has(letter));
        // The first letter that somebody looks for tells whether there are fonts at all.
        if (found is null && _listed.Count == 0 && _ofMachine.Count == 0)
            Host.Current.Log.Warning(null, "Texts can't be seen, because neither the game nor this machine has fonts. Install npm and build again.");
        return found;
    }

    private FontFace OpenOfMachine(SKTypeface typeface)
    {
        var name = $"{typeface.FamilyName} {typeface.FontWeight}";
        if (!_opened.TryGetValue(name, out var face)) _opened.Add(name, face = new FontFace(typeface));
        return face;
    }
}

[JsonSerializable(typeof(Dictionary<string, string[]>))]
internal sealed partial class FontsJson : JsonSerializerContext;
