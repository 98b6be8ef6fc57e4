using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild.Sound;

/// <summary>A value that changes along straight lines. In the recipes: a number, or [[time, value], …].</summary>
[JsonConverter(typeof(Reader))]
internal sealed class Contour(params (double Time, double Value)[] points)
{
    public double Length => points[^1].Time;

    public double At(double time)
    {
        if (time <= points[0].Time) return points[0].Value;
        for (var i = 1; i < points.Length; i++)
        {
            var (end, to) = points[i];
            if (time >= end) continue;
            var (start, from) = points[i - 1];
            return from + (to - from) * (time - start) / (end - start);
        }
        return points[^1].Value;
    }

    public Contour Stretched(double pace) => new([.. points.Select(point => (point.Time * pace, point.Value))]);

    public Contour Map(Func<double, double> change) => new([.. points.Select(point => (point.Time, change(point.Value)))]);

    private sealed class Reader : JsonConverter<Contour>
    {
        public override Contour Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.Number) return new Contour((0, reader.GetDouble()));
            var pairs = JsonSerializer.Deserialize<double[][]>(ref reader, options)!;
            return new Contour([.. pairs.Select(pair => (pair[0], pair[1]))]);
        }

        public override void Write(Utf8JsonWriter writer, Contour value, JsonSerializerOptions options) =>
            throw new NotSupportedException("Recipes are only read.");
    }
}
