/*
 * Draws straight lines between points of time and value, and holds the first and last value
 * outside them. The points must come in order of time, and there must be at least one, since
 * Length and At read the ends without asking. Stretched and Map leave the contour as it is and
 * return new ones. The nested Reader lets a recipe write a plain number for a constant.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Zorpa.ContentBuild;

/// <summary>A value that changes along straight lines. In the recipes: a number, or [[time, value], …].</summary>
[JsonConverter(typeof(Reader))]
internal sealed class Contour(params (double Time, double Value)[] points)
{
    private readonly (double Time, double Value)[] _points = points;

    public double Length => _points[^1].Time;

    public double At(double time)
    {
        if (time <= _points[0].Time) return _points[0].Value;
        for (var i = 1; i < _points.Length; i++)
        {
            var (end, to) = _points[i];
            if (time >= end) continue;
            var (start, from) = _points[i - 1];
            // Points (0, 0) and (2, 10) give 2.5 at 0.5. Here start <= time < end, so the division
            // is never by zero, even where two points share a time to make a jump.
            return from + (to - from) * (time - start) / (end - start);
        }
        return _points[^1].Value;
    }

    public Contour Stretched(double pace) => new([.. _points.Select(point => (point.Time * pace, point.Value))]);

    public Contour Map(Func<double, double> change) => new([.. _points.Select(point => (point.Time, change(point.Value)))]);

    private sealed class Reader : JsonConverter<Contour>
    {
        public override Contour Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
        {
            if (reader.TokenType == JsonTokenType.Number) return new Contour((0, reader.GetDouble()));
            var pairs = JsonSerializer.Deserialize<double[][]>(ref reader, options)!;
            if (pairs is [] || pairs.Any(pair => pair.Length != 2))
                throw new JsonException("This should be a number, or [[time, value], …].");
            return new Contour([.. pairs.Select(pair => (pair[0], pair[1]))]);
        }

        public override void Write(Utf8JsonWriter writer, Contour value, JsonSerializerOptions options) =>
            JsonSerializer.Serialize(writer, value._points.Select(point => new[] { point.Time, point.Value }), options);
    }
}
