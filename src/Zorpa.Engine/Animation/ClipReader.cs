/*
 * Turns the XML of a clip set into a ClipSet. Read goes through the clips from top to bottom, and
 * ReadClip puts each together from its own tracks and those of the clips it is like. Part names
 * become places in a list that all clips of the set share. Values are read through Parse, which
 * turns a FormatException into an error at the element, so one reader serves one file and one call
 * of Read.
 */
using System.Numerics;
using System.Xml.Linq;

namespace Zorpa.Engine;

/// <summary>Reads a set of clips. Whatever it doesn't understand is an error with its line.</summary>
internal sealed class ClipReader(AssetFile file)
{
    /// <summary>
    /// A part's index here is its place in Clip.Parts. Entries are only ever added at the end,
    /// since clips already read rely on them. A clip that was read before a part was first named
    /// has a shorter array.
    /// </summary>
    private readonly List<string> _parts = [];
    /// <summary>
    /// Holds only clips that are finished, so "like" can only point upwards and never in a circle.
    /// </summary>
    private readonly Dictionary<string, XElement> _written = [];

    public ClipSet Read()
    {
        var root = ContentXml.Read(file);
        if (root.Name != "clips") throw root.Error($"<{root.Name}> is no set of clips; begin with <clips name=\"…\">.");
        Allow(root, "name", "fade");
        var fade = Number(root, "fade", 0);

        var clips = new Dictionary<string, Clip>();
        foreach (var element in root.Elements())
        {
            if (element.Name != "clip") throw element.Error($"<{element.Name}> can't stand here; a set holds <clip> only.");
            // One element with several names gives a clip of its own for each, all with the same
            // content.
            foreach (var name in Text(element, "name").Split(' ', StringSplitOptions.RemoveEmptyEntries))
            {
                if (!clips.TryAdd(name, ReadClip(element, name, fade))) throw element.Error($"There are two clips named \"{name}\".");
                _written.Add(name, element);
            }
        }
        return new ClipSet(Text(root, "name"), _parts, clips.Values);
    }

    private Clip ReadClip(XElement element, string name, float fade)
    {
        Allow(element, "name", "like", "length", "time", "loop", "fade", "pace", "poses");
        // The element that says the length may be a model; an error in the number then points
        // there.
        var length = Number(TellerOf(element, "length"), "length");
        if (length <= 0) throw element.Error("A clip needs a length above 0.");
        var repeats = Flag(TellerOf(element, "loop"), "loop");

        var parts = new Dictionary<int, ClipPart>();
        var calls = new List<ClipCall>();
        // The models' tracks come first. Own show and sprite tracks therefore replace theirs,
        // while move, turn, scale and colour tracks work on top of theirs. All are checked against
        // this clip's length, so a model's key at 2 s is an error in a clip of 1 s.
        foreach (var track in Tracks(element))
        {
            var names = Text(track, "of").Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (track.Name == "call") calls.AddRange(ReadCalls(track, names, length));
            else ReadTrack(track, names, parts, length, repeats);
        }
        // A missing attribute has been looked for along the first models by now, so the defaults
        // here hold only when none of them has it. Calls at the same time keep their order, the
        // models' before its own.
        return new Clip
        {
            Name = name,
            Length = length,
            Repeats = repeats,
            Pace = Number(TellerOf(element, "pace"), "pace", 0),
            Poses = Number(TellerOf(element, "poses"), "poses", 0),
            IsRealTime = Choice(TellerOf(element, "time"), "time", "game", "real"),
            Fade = Number(TellerOf(element, "fade"), "fade", fade),
            Parts = [.. Enumerable.Range(0, _parts.Count).Select(parts.GetValueOrDefault)],
            Calls = [.. calls.OrderBy(call => call.At)],
        };
    }

    /// <summary>Its own and, before them, those of the clips that it is like.</summary>
    private IEnumerable<XElement> Tracks(XElement clip) => Models(clip).SelectMany(Tracks).Concat(clip.Elements());

    /// <summary>The clip that says something: this one, or else the first one that it is like.</summary>
    private XElement TellerOf(XElement clip, string attribute) =>
        clip.Attribute(attribute) is null && Models(clip).FirstOrDefault() is { } model ? TellerOf(model, attribute) : clip;

    /// <summary>
    /// Looked up only as far as somebody asks: attributes need the first name, tracks go through
    /// all of them.
    /// </summary>
    private IEnumerable<XElement> Models(XElement clip) =>
        from name in clip.Attribute("like")?.Value.Split(' ', StringSplitOptions.RemoveEmptyEntries) ?? []
        select _written.GetValueOrDefault(name)
            ?? throw clip.Error($"There is no clip \"{name}\" above; {Nearest.Hint(name, _written.Keys)}");

    private IEnumerable<ClipCall> ReadCalls(XElement track, string[] names, float length)
    {
        Allow(track, "of", "method", "at");
        var (method, at) = (Text(track, "method"), Number(track, "at"));
        if (at < 0 || at > length) throw track.Error($"The call at {at} lies outside of the clip.");
        return names.Select(name => new ClipCall(name, method, at));
    }

    private void ReadTrack(XElement track, string[] names, Dictionary<int, ClipPart> parts, float length, bool repeats)
    {
        // The keys are read once and the result is handed to every part named, so those parts
        // share one line or switch.
        var add = track.Name.LocalName is "show" or "sprite" ? ReadSwitches(track, length) : ReadLine(track, length, repeats);
        var isOptional = Flag(track, "optional");
        foreach (var name in names)
        {
            var place = PlaceOf(name);
            if (!parts.TryGetValue(place, out var part)) parts.Add(place, part = new ClipPart());
            // Parts start as optional, and a single track without that flag makes the part
            // required for good.
            part.IsOptional &= isOptional;
            add(part);
        }
    }

    private Action<ClipPart> ReadLine(XElement track, float length, bool repeats)
    {
        var (channel, readValue) = ChannelOf(track);
        Allow(track, "of", "keys", "ease", "optional");
        var ease = Parse(track, track.Attribute("ease")?.Value ?? "linear", Easing.Parse);
        var keys = ReadKeys(track, length);
        // A key's own ease goes before that of the track. The query runs only when something goes
        // through it, so passing it to Parse lets a bad value found there be reported with its
        // line.
        var values = keys.Select(key => (key.Time, readValue(key.Value), key.Ease is null ? ease : Easing.Parse(key.Ease)));
        // Only a line that covers the whole round flows over its seam: in a repeating clip of 2 s,
        // keys from 0 to 2 do, keys from 0 to 1.5 don't.
        var flows = repeats && keys[0].Time == 0 && keys[^1].Time == length;
        var line = Parse(track, values, all => new KeyLine(all, flows));
        return part => part.Add(channel, line);
    }

    private Action<ClipPart> ReadSwitches(XElement track, float length)
    {
        Allow(track, "of", "keys", "optional");
        var keys = ReadKeys(track, length);
        if (keys.Exists(key => key.Ease is not null)) throw track.Error($"<{track.Name}> changes at once and knows no ease.");
        if (track.Name == "sprite")
        {
            var sprites = new Switches<string>([.. keys.Select(key => (key.Time, key.Value))]);
            return part => part.Sprites = sprites;
        }
        // An inactive object makes its animator forget what it plays, so the clip could never show
        // the object again.
        if (Text(track, "of").Split(' ').Contains("."))
            throw track.Error("A clip can't hide the object that plays it; hide a child, or fade it with <alpha>.");
        var flags = new Switches<bool>([.. keys.Select(key => (key.Time, Parse(track, key.Value, TextValue.Read<bool>)))]);
        return part => part.Show = flags;
    }

    private List<(float Time, string Value, string? Ease)> ReadKeys(XElement track, float length)
    {
        var keys = Parse(track, Text(track, "keys"), KeyLine.ReadKeys);
        // Looks at the two ends only, which is enough as long as the keys are in order of time.
        // There has to be at least one.
        return keys[0].Time >= 0 && keys[^1].Time <= length ? keys : throw track.Error($"There is a key outside of the clip's {length} s.");
    }

    private (ClipPart.Channel, Func<string, Vector4>) ChannelOf(XElement track) => track.Name.LocalName switch
    {
        "move" => (ClipPart.Channel.Move, ReadPoint),
        "turn" => (ClipPart.Channel.Turn, ReadNumber),
        "scale" => (ClipPart.Channel.Scale, ReadNumber),
        "scaleX" => (ClipPart.Channel.ScaleX, ReadNumber),
        "scaleY" => (ClipPart.Channel.ScaleY, ReadNumber),
        "tint" => (ClipPart.Channel.Tint, ReadColour),
        "alpha" => (ClipPart.Channel.Alpha, ReadNumber),
        _ => throw track.Error($"<{track.Name}> is no track; there are move, turn, scale, scaleX, scaleY, tint, alpha, show, sprite and call."),
    };

    /// <summary>
    /// Gives a new name the next free place, so parts are numbered as the tracks first name them.
    /// </summary>
    private int PlaceOf(string part)
    {
        var place = _parts.IndexOf(part);
        if (place >= 0) return place;
        _parts.Add(part);
        return _parts.Count - 1;
    }

    /// <summary>
    /// This constructor puts the number into all four fields; ClipPart reads only X.
    /// </summary>
    private static Vector4 ReadNumber(string text) => new(TextValue.Read<float>(text));

    private static Vector4 ReadPoint(string text) => new(TextValue.Read<Vector3>(text), 0);

    private static Vector4 ReadColour(string text)
    {
        var colour = Colour.Parse(text);
        return new Vector4(colour.R, colour.G, colour.B, colour.A);
    }

    /// <summary>
    /// Makes a misspelt attribute an error instead of something that silently does nothing.
    /// </summary>
    private static void Allow(XElement element, params ReadOnlySpan<string> names)
    {
        foreach (var attribute in element.Attributes())
            if (!names.Contains(attribute.Name.LocalName))
                throw element.Error($"<{element.Name}> has no \"{attribute.Name}\"; it knows {string.Join(", ", names)}.");
    }

    /// <summary>
    /// An empty attribute counts as a missing one.
    /// </summary>
    private static string Text(XElement element, string name) =>
        element.Attribute(name)?.Value is { Length: > 0 } text ? text : throw element.Error($"<{element.Name}> needs {name}=\"…\".");

    /// <summary>
    /// The default is for an absent attribute only; one that is there but empty or unreadable is
    /// still an error.
    /// </summary>
    private static float Number(XElement element, string name, float? otherwise = null) =>
        element.Attribute(name) is null && otherwise is { } value ? value : Parse(element, Text(element, name), TextValue.Read<float>);

    /// <summary>
    /// Absent means false, but a written "false" matters too: it stops the search through the
    /// models.
    /// </summary>
    private static bool Flag(XElement element, string name) =>
        element.Attribute(name) is { } attribute && Parse(element, attribute.Value, TextValue.Read<bool>);

    /// <summary>True when the second of two words is written; the first one is what holds without any.</summary>
    private static bool Choice(XElement element, string name, string usual, string other)
    {
        var text = element.Attribute(name)?.Value ?? usual;
        if (text != usual && text != other) throw element.Error($"{name} is \"{text}\"; write {usual} or {other}.");
        return text == other;
    }

    /// <summary>
    /// Catches FormatException only; anything else that read throws passes through without a line.
    /// </summary>
    private static TValue Parse<TText, TValue>(XElement element, TText text, Func<TText, TValue> read)
    {
        try
        {
            return read(text);
        }
        catch (FormatException error)
        {
            throw element.Error(error.Message);
        }
    }
}
