using System.Text.Json;

namespace Zorpa.ContentBuild;

/// <summary>
/// Makes assets of recipes, scores and the list of banks. Each sound is kept, and played anew only when something changed
/// that it is made of.
/// </summary>
internal sealed class SoundBuild(Ledger ledger, Folder cache, IReadOnlyList<SourceFile> files)
{
    /// <summary>The text of the program that plays, which is as much a part of a sound as its recipe.</summary>
    private static readonly string Player = ReadPlayer();

    private readonly Progress _progress = new("sounds were played anew");
    private Lazy<Orchestra>? _orchestra;

    /// <summary>The tables of events by file name, once <see cref="Assets"/> was asked.</summary>
    public Dictionary<string, string> Listings { get; private set; } = [];

    public IEnumerable<SourceAsset> Assets()
    {
        if (Find("sounds/instruments") is not { } instruments) return [];
        _orchestra = new Lazy<Orchestra>(() => Tune(instruments));
        var sounds = files.Where(file => file.Extension == ".score").Select(score => Piece(score, instruments)).ToList();
        if (Find("sounds/effects") is { } recipes)
        {
            var effects = RelaxedJson.Read<Effects>(recipes);
            sounds.AddRange(effects.Versions().Select(version => Effect(recipes, effects, version, instruments)));
        }
        if (Find("sounds/banks") is not { } list) return sounds.Select(sound => sound.Asset);
        var banks = new BankList(list, sounds);
        Listings = banks.Listings();
        return [.. sounds.Select(sound => sound.Asset), .. banks.Assets()];
    }

    private SourceFile? Find(string name) => files.FirstOrDefault(file => file.Name == name);

    /// <summary>Every instrument plays a short note, so that a fault is told here and not in the first score that uses it.</summary>
    private static Orchestra Tune(SourceFile instruments)
    {
        var orchestra = RelaxedJson.Read<Orchestra>(instruments);
        foreach (var (name, instrument) in orchestra.Instruments)
            WithPlace(instruments, $"\"{name}\"", () => instrument.Play(new Stroke(440, 1, 0.01), new Dice(name)));
        return orchestra;
    }

    private SoundSource Piece(SourceFile score, SourceFile instruments)
    {
        var asset = Make($"music/{Path.GetFileName(score.Name)}", score, "tempo", [instruments.Hash, score.Hash],
            () => Music.Play(ScoreReader.Read(score), _orchestra!.Value));
        return new SoundSource(asset, new SoundEvent { Takes = [], IsMusic = true });
    }

    private SoundSource Effect(SourceFile recipes, Effects effects, EffectVersion version, SourceFile instruments)
    {
        var (effect, place) = (version.Effect, $"\"{version.Recipe}\"");
        var group = WithPlace(recipes, place, () => effects.GroupOf(effect));
        var recipe = JsonSerializer.Serialize(new { version, group.Loud, group.Room, effects.Ladder });
        var asset = Make($"sounds/{version.Name}", recipes, place, [instruments.Hash, recipe],
            () => effects.Play(version, _orchestra!.Value));
        return new SoundSource(asset, new SoundEvent
        {
            Takes = [],
            Group = effect.Group,
            Most = group.Most,
            Rest = group.Rest,
            Rank = group.Rank,
            Duck = effect.Duck ?? group.Duck,
            Vary = group.Vary,
            Fade = group.Fade,
        });
    }

    /// <param name="place">The text in the source at which a message should point.</param>
    private SourceAsset Make(string name, SourceFile source, string place, string[] inputs, Func<Recording> play)
    {
        inputs = [.. inputs, Player];
        var content = new Lazy<byte[]>(() =>
        {
            ledger.Refresh(cache, name, inputs, () =>
            {
                var packed = WithPlace(source, place, play).Pack();
                _progress.Done();
                return packed;
            }, dependsOnTools: false);
            return cache.Read(name)!;
        });
        var hash = SourceFile.HashOf(string.Concat(inputs));
        return new SourceAsset(SourceAsset.Sound, name, new SourceFile(name, source.Path, hash, content));
    }

    /// <summary>Tells where a recipe is wrong. Players work side by side, so a fault may come wrapped.</summary>
    private static T WithPlace<T>(SourceFile source, string place, Func<T> work)
    {
        try
        {
            return work();
        }
        catch (Exception error) when ((error is AggregateException all ? all.Flatten().InnerExceptions[0] : error) is FormatException fault)
        {
            throw new ContentException(source.Path, source.LineOf(place), fault.Message);
        }
    }

    private static string ReadPlayer()
    {
        var program = typeof(SoundBuild).Assembly;
        using var text = new MemoryStream();
        text.WriteByte(Sound.Form);
        foreach (var file in program.GetManifestResourceNames().Where(name => name.EndsWith(".cs")).Order(StringComparer.Ordinal))
        {
            using var stream = program.GetManifestResourceStream(file)!;
            stream.CopyTo(text);
        }
        return SourceFile.HashOf(text.ToArray());
    }
}
