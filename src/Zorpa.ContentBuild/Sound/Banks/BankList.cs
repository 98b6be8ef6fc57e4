using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>
/// The sound events by bank, each with the sound it plays, or several. A star finds effects only, because music is too
/// large to be taken along by chance.
/// </summary>
internal sealed class BankList
{
    private readonly SourceFile _source;
    private readonly IReadOnlyList<SoundSource> _sounds;
    private readonly Dictionary<string, Dictionary<string, BankEntry>> _banks = [];

    public BankList(SourceFile source, IReadOnlyList<SoundSource> sounds)
    {
        (_source, _sounds) = (source, sounds);
        foreach (var (bank, events) in RelaxedJson.Read<Dictionary<string, Dictionary<string, JsonElement>>>(source))
        {
            var found = new Dictionary<string, BankEntry>();
            // What is written in full wins over what a star finds.
            foreach (var (name, sound) in events.OrderBy(entry => entry.Key.Contains('*')))
                foreach (var (what, entry) in Read(name, sound)) found.TryAdd(what, entry);
            _banks.Add(bank, found);
        }
    }

    public IEnumerable<SourceAsset> Assets()
    {
        // Lengths and manners of the sounds are written into the banks too.
        var inputs = string.Concat(_sounds.Select(sound => $"{sound.Asset.File.Hash}{sound.Manners}").Prepend(_source.Hash));
        var hash = SourceFile.HashOf(inputs);
        foreach (var (bank, events) in _banks)
        {
            var asset = $"{SoundBanks.Folder}/{bank.ToLowerInvariant()}/{SoundBanks.Events}";
            var content = new Lazy<byte[]>(() => Write(bank, events));
            yield return new SourceAsset("bank", asset, new SourceFile(asset, _source.Path, hash, content));
        }
    }

    /// <summary>Beside each bank a table of its events, which tells the game what is in it without loading it.</summary>
    public Dictionary<string, string> Listings() =>
        _banks.ToDictionary(bank => $"{SoundBanks.Folder}/{bank.Key}{SoundBanks.Listing}", bank => List(bank.Value));

    private IEnumerable<(string Event, BankEntry Entry)> Read(string name, JsonElement sound)
    {
        switch (sound.ValueKind)
        {
            case JsonValueKind.Array:
                return [(name, new BankEntry([.. sound.EnumerateArray().SelectMany(one => FindAll(name, one.GetString()!))]))];
            case JsonValueKind.Object when sound.TryGetProperty("guest", out _):
                var air = WithPlace(name, () => sound.Deserialize<Air>(JsonSerializerOptions.Web)!);
                return [(name, new BankEntry(FindAll(name, air.Play), Guest: new SoundGuest(air.Guest, air.Pause)))];
            case JsonValueKind.Object:
                var row = WithPlace(name, () => sound.Deserialize<Row>(JsonSerializerOptions.Web)!);
                var rungs = FindAll(name, row.Climb);
                return [(name, new BankEntry(rungs, new SoundClimb(row.Reach ?? rungs.Length - 1, row.Pause, row.Memory)))];
        }
        var pattern = sound.GetString()!;
        if (!name.Contains('*')) return [(name, new BankEntry(FindAll(name, pattern)))];
        return from effect in FindAll(name, pattern)
               let star = Star(pattern, effect) ?? throw Mistake(name, "The sound needs a star, too.")
               select (name.Replace("*", star), new BankEntry([effect]));
    }

    private SoundSource[] FindAll(string what, string pattern)
    {
        SoundSource[] found = [.. _sounds.Where(sound => sound.Name == pattern || Star(pattern, sound) is not null)];
        return found.Length > 0 ? found : throw Mistake(what, $"There is no sound \"{pattern}\".");
    }

    /// <summary>The text for which the star stands; null when the pattern doesn't fit.</summary>
    private static string? Star(string pattern, SoundSource sound) =>
        pattern.Split('*') is [var start, var end] && !sound.Manners.IsMusic && sound.Name.Length >= start.Length + end.Length
            && sound.Name.StartsWith(start, StringComparison.Ordinal) && sound.Name.EndsWith(end, StringComparison.Ordinal)
            ? sound.Name[start.Length..^end.Length] : null;

    private T WithPlace<T>(string what, Func<T> read)
    {
        try
        {
            return read();
        }
        catch (JsonException error)
        {
            throw Mistake(what, error.Message);
        }
    }

    private ContentException Mistake(string what, string problem) =>
        new(_source.Path, _source.LineOf($"\"{what}\""), problem);

    private static string List(Dictionary<string, BankEntry> events)
    {
        var text = new StringBuilder("Event\tID\tName\tSounds\n");
        foreach (var (number, (name, entry)) in events.OrderBy(what => what.Key, StringComparer.Ordinal).Index())
            text.Append($"\t{number + 1}\t{name}\t{string.Join(' ', entry.Sounds.Select(sound => sound.Name))}\n");
        return text.ToString();
    }

    private static byte[] Write(string bank, Dictionary<string, BankEntry> events)
    {
        using var json = new MemoryStream();
        new SoundBank(bank, events.ToDictionary(what => what.Key, what => what.Value.Event())).Write(json);
        return json.ToArray();
    }

    /// <summary>As people write it: { "play": "field_air", "guest": "amb_cricket", "pause": 8 }.</summary>
    [JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
    private sealed record Air(string Play, string Guest, float Pause);

    /// <summary>As people write it: { "climb": "pop_*", "reach": 4 }.</summary>
    [JsonUnmappedMemberHandling(JsonUnmappedMemberHandling.Disallow)]
    private sealed record Row(string Climb, int? Reach = null, float Pause = 1, float Memory = 0);
}
