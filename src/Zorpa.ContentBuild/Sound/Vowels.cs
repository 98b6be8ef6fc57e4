/*
 * Turns the vowels of a recipe into four curves over time, one for each resonance. The nested
 * Reader looks up each letter in Mouths and regroups the numbers by resonance; At then reads all
 * four curves at one moment, and Stretched makes a slower or faster copy without touching this
 * one.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>The four resonances of a mouth while it speaks. In the recipes: [[time, "a"], …].</summary>
[JsonConverter(typeof(Reader))]
internal sealed class Vowels
{
    /// <summary>
    /// Case matters: "a" and "A" are two mouths. Each needs four numbers, because Read asks for
    /// exactly four.
    /// </summary>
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

    /// <summary>Logarithms, because that is how ears measure.</summary>
    private readonly Contour[] _resonances;

    private Vowels(Contour[] resonances) => _resonances = resonances;

    /// <param name="size">How much higher a small mouth sounds.</param>
    public double[] At(double time, double size) => [.. _resonances.Select(resonance => Math.Exp(resonance.At(time)) * size)];

    public Vowels Stretched(double pace) => new([.. _resonances.Select(resonance => resonance.Stretched(pace))]);

    private sealed class Reader : JsonConverter<Vowels>
    {
        public override Vowels Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            var spoken = JsonSerializer.Deserialize<JsonElement[][]>(ref reader, options)!
                .Select(sound => (Time: sound[0].GetDouble(), Mouth: Mouth(sound[1].GetString()!))).ToArray();
            // Turns the table round: from one mouth for each time to one contour for each
            // resonance.
            return new Vowels([.. Enumerable.Range(0, 4).Select(resonance =>
                new Contour([.. spoken.Select(sound => (sound.Time, Math.Log(sound.Mouth[resonance])))]))]);
        }

        /// <summary>
        /// Writes the contours in logarithms; the letters of the recipe aren't kept.
        /// </summary>
        public override void Write(Utf8JsonWriter writer, Vowels value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, value._resonances, options);

        private static double[] Mouth(string vowel) =>
            Mouths.GetValueOrDefault(vowel)
            ?? throw new JsonException($"Nobody can say \"{vowel}\"; there are {string.Join(", ", Mouths.Keys)}.");
    }
}
