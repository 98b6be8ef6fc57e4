using System.Numerics;

namespace Zorpa.Engine;

/// <summary>A way through the world that is travelled at even speed, however its points are spread.</summary>
public sealed class Route
{
    private const int StretchesOfCurve = 24;

    private readonly Vector3[] _points;

    /// <summary>How long the way is up to each point.</summary>
    private readonly float[] _passed;

    private Route(List<Vector3> points)
    {
        _points = [.. points];
        _passed = new float[_points.Length];
        for (var i = 1; i < _points.Length; i++) _passed[i] = _passed[i - 1] + Vector3.Distance(_points[i - 1], _points[i]);
    }

    /// <summary>Straight from point to point.</summary>
    public static Route Straight(params ReadOnlySpan<Vector3> points) => new([.. points]);

    /// <summary>Leaves towards one point that bends the way, and arrives coming from there.</summary>
    public static Route Bent(Vector3 from, Vector3 bend, Vector3 to) =>
        Bent(from, Vector3.Lerp(from, bend, 2f / 3), Vector3.Lerp(to, bend, 2f / 3), to);

    /// <summary>Leaves towards the first bend and arrives coming from the second.</summary>
    public static Route Bent(Vector3 from, Vector3 firstBend, Vector3 secondBend, Vector3 to)
    {
        var points = new List<Vector3>(StretchesOfCurve + 1) { from };
        AddCurve(points, firstBend, secondBend, to);
        return new Route(points);
    }

    /// <summary>A smooth way through all stations.</summary>
    public static Route Through(params ReadOnlySpan<Vector3> stations)
    {
        var last = stations.Length - 1;
        var points = new List<Vector3>(StretchesOfCurve * last + 1) { stations[0] };
        for (var i = 1; i <= last; i++)
        {
            var (from, to) = (stations[i - 1], stations[i]);
            var reach = Vector3.Distance(from, to) / 3;
            var secondBend = i == last ? to : to - Heading(stations, i) * reach;
            var firstBend = i == 1 ? (from + secondBend) / 2 : from + Heading(stations, i - 1) * reach;
            AddCurve(points, firstBend, i == last ? (firstBend + to) / 2 : secondBend, to);
        }
        return new Route(points);
    }

    /// <summary>The place after a share of the way. Beyond its ends the way goes straight on.</summary>
    public Vector3 At(float share)
    {
        if (_points.Length == 1) return _points[0];
        var wanted = share * _passed[^1];
        var next = Array.BinarySearch(_passed, wanted);
        next = Math.Clamp(next < 0 ? ~next : next, 1, _points.Length - 1);
        var stretch = _passed[next] - _passed[next - 1];
        return stretch == 0
            ? _points[next]
            : Vector3.Lerp(_points[next - 1], _points[next], (wanted - _passed[next - 1]) / stretch);
    }

    /// <summary>The way runs through a station in the direction in which its neighbours lie.</summary>
    private static Vector3 Heading(ReadOnlySpan<Vector3> stations, int i)
    {
        var direction = stations[i + 1] - stations[i - 1];
        return direction == Vector3.Zero ? Vector3.Zero : Vector3.Normalize(direction);
    }

    private static void AddCurve(List<Vector3> points, Vector3 firstBend, Vector3 secondBend, Vector3 to)
    {
        var from = points[^1];
        for (var i = 1; i <= StretchesOfCurve; i++)
        {
            var t = (float)i / StretchesOfCurve;
            var rest = 1 - t;
            points.Add(rest * rest * rest * from + 3 * rest * rest * t * firstBend + 3 * rest * t * t * secondBend + t * t * t * to);
        }
    }
}
