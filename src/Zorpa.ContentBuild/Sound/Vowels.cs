using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild.Sound;

/// <summary>The four resonances of a mouth while it speaks. In the recipes: [[time, "a"], …].</summary>
[JsonConverter(typeof(Reader))]
internal sealed class Vowels
{
    private static readonly Dictionary<string, double[]> Mouths = new()
    {
        ["a"] = [800, 1200, 2600, 3500],
        ["A"] = [690, 1650, 2500, 3500],
        ["e"] = [480, 1950, 2600, 3500],
        ["i"] = [310, 2250, 3000, 3700],
        ["o"] = [480, 850, 2500, 3400],
        ["u"] = [330, 700, 2300, 3300],
        ["m"] = [260, 900, 2100, 3200],
    };

    private readonly Contour[] _resonances;

    private Vowels(Contour[] resonances) => _resonances = resonances;

    public double At(int resonance, double time) => Math.Exp(_resonances[resonance].At(time));

    public Vowels Stretched(double pace) => new([.. _resonances.Select(resonance => resonance.Stretched(pace))]);

    private sealed class Reader : JsonConverter<Vowels>
    {
        public override Vowels Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var spoken = JsonSerializer.Deserialize<JsonElement[][]>(ref reader, options)!;
            return new Vowels([.. Enumerable.Range(0, 4).Select(resonance => new Contour(
                [.. spoken.Select(sound => (sound[0].GetDouble(), Math.Log(Mouths[sound[1].GetString()!][resonance])))]))]);
        }

        public override void Write(Utf8JsonWriter writer, Vowels value, JsonSerializerOptions options) =>
            throw new NotSupportedException("Recipes are only read.");
    }
}
