using System.Text.Json;

namespace Zorpa.ContentBuild;

/// <summary>
/// The sound events by bank, each with the sound it plays, or several. A star stands for the same text on both sides;
/// it finds effects only, because music is too large to be taken along by chance.
/// </summary>
internal sealed class BankList(SourceFile source, IReadOnlyList<SoundSource> sounds)
{
    public IEnumerable<SourceAsset> Assets()
    {
        // Lengths and manners of the sounds are written into the banks too.
        var inputs = string.Concat(sounds.Select(sound => $"{sound.Asset.File.Hash}{sound.Manners}").Prepend(source.Hash));
        var hash = SourceFile.HashOf(inputs);
        foreach (var (bank, events) in RelaxedJson.Read<Dictionary<string, Dictionary<string, JsonElement>>>(source))
        {
            var found = new Dictionary<string, SoundSource[]>();
            // What is written in full wins over what a star finds.
            foreach (var (name, sound) in events.OrderBy(entry => entry.Key.Contains('*')))
                foreach (var (what, sources) in Read(name, sound)) found.TryAdd(what, sources);
            var asset = $"{SoundBanks.Folder}/{bank.ToLowerInvariant()}/{SoundBanks.Events}";
            var content = new Lazy<byte[]>(() => Write(bank, found));
            yield return new SourceAsset("bank", asset, new SourceFile(asset, source.Path, hash, content));
        }
    }

    private IEnumerable<(string Event, SoundSource[] Sounds)> Read(string name, JsonElement sound)
    {
        if (sound.ValueKind == JsonValueKind.Array)
            return [(name, [.. sound.EnumerateArray().Select(one => Find(name, one.GetString()!))])];
        if (sound.GetString()!.Split('*') is not [var start, var end]) return [(name, [Find(name, sound.GetString()!)])];
        return from effect in sounds
               where !effect.Manners.IsMusic && effect.Name.Length >= start.Length + end.Length
               where effect.Name.StartsWith(start) && effect.Name.EndsWith(end)
               select (name.Replace("*", effect.Name[start.Length..^end.Length]), new[] { effect });
    }

    private SoundSource Find(string what, string name) =>
        sounds.FirstOrDefault(sound => sound.Name == name)
        ?? throw new ContentException(source.Path, source.LineOf($"\"{what}\""), $"There is no sound \"{name}\".");

    private static byte[] Write(string bank, Dictionary<string, SoundSource[]> events)
    {
        var all = events.ToDictionary(
            what => what.Key,
            what => what.Value[0].Manners with { Takes = [.. what.Value.Select(sound => sound.Take())] });
        using var json = new MemoryStream();
        new SoundBank(bank, all).Write(json);
        return json.ToArray();
    }
}
