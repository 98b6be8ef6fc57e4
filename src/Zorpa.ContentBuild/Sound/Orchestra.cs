using System.Collections.Concurrent;
using System.Text.Json;

namespace Zorpa.ContentBuild.Sound;

/// <summary>All instruments and their room. Notes that sound the same are played once.</summary>
internal sealed class Orchestra
{
    /// <summary>So many renderings of one note, taken in turn, keep repeated noise from sounding like a machine.</summary>
    private const int Variants = 4;

    internal static readonly JsonSerializerOptions Json = new(JsonSerializerDefaults.Web)
    {
        PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower,
        PropertyNameCaseInsensitive = false,
    };

    private readonly ConcurrentDictionary<(string, int, int, int, int), double[]> _played = new();

    public required Room Room { get; init; }
    public required Dictionary<string, Instrument> Instruments { get; init; }

    public static Orchestra Read(string json) => JsonSerializer.Deserialize<Orchestra>(json, Json)!;

    public Instrument Find(string name) =>
        Instruments.GetValueOrDefault(name)
        ?? throw new FormatException($"There is no instrument \"{name}\"; there are {string.Join(", ", Instruments.Keys)}.");

    public double[] Play(string name, int pitch, double force, double length, int turn)
    {
        var key = (name, pitch, Force: (int)Math.Round(force * 40), Length: (int)Math.Round(length * 100), turn % Variants);
        return _played.GetOrAdd(key, static (key, find) =>
        {
            var (name, pitch, force, length, variant) = key;
            var stroke = new Stroke(Acoustics.Frequency(pitch), force / 40.0, length / 100.0);
            return find(name).Play(stroke, new Dice($"{name} {pitch} {force} {length} {variant}"));
        }, Find);
    }
}
