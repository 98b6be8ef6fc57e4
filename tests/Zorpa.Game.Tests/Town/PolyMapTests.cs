using System.Globalization;
using System.Numerics;

namespace Zorpa.Tests;

public sealed class PolyMapTests : GameTest
{
    /// <summary>A yard in the form of an L with a well in its wide part, and a roof terrace that no way leads to.</summary>
    private readonly PolyMap _map = new(
        [Form("0,0 0,10 4,10 4,4 12,4 12,0"), Form("8,6 8,10 12,10 12,6")],
        [Form("5,1 5,3 7,3 7,1")]);

    [Theory]
    [InlineData("1,1 3,9", "1,1 3,9")] // nothing between
    [InlineData("4.5,2.2 8,2.2", "4.5,2.2 5,3 7,3 8,2.2")] // around the well
    [InlineData("2,9 11,3.5", "2,9 4,4 11,3.5")] // around the corner of the house
    [InlineData("5.2,2.2 11,2.2", "5,2.2 5,3 7,3 11,2.2")] // out of the well, to where it is nearest
    [InlineData("-3,1 -3,8", "-3,1 -3,8")] // outside of everything nothing is in the way either
    [InlineData("1,1 10,8", "")]
    public void The_shortest_way_turns_only_at_corners(string fromTo, string expected)
    {
        var ends = Points(fromTo);
        // A search that found nothing is in nobody's way afterwards.
        var path = new List<Vector2> { Vector2.One };
        Assert.False(_map.FindPath(Vector2.One, new Vector2(10, 8), path));
        Assert.Equal(expected != "", _map.FindPath(ends[0], ends[1], path));
        var corners = Points(expected);
        Assert.Equal(corners.Length, path.Count);
        foreach (var (corner, point) in corners.Zip(path)) Assert.InRange(Vector2.Distance(corner, point), 0, 0.11f);
    }

    /// <summary>A line to the side meets a corner there: one that goes in counts once, one that only touches doesn't.</summary>
    [Theory]
    [InlineData("2,2", true)]
    [InlineData("9,2", true)]
    [InlineData("0,5", false)]
    [InlineData("5,5", false)]
    [InlineData("5,8", true)]
    public void Points_at_the_height_of_a_corner_are_judged_rightly(string point, bool isValid)
    {
        var map = new PolyMap([Form("1,2 5,9 10,2 5,1")], [Form("3,5 5,7 7,5 5,2 4,2")]);
        Assert.Equal(isValid, map.PointIsValid(Points(point)[0]));
    }

    [Fact]
    public void Beside_an_edge_there_is_room_only_where_nobody_else_stands()
    {
        var inWell = new Vector2(5.2f, 2);
        Assert.Equal(new Vector2(4.93f, 2), _map.GetCloserEdgePoint(inWell)!.Value, new Near(0.01f));
        var guard = Form("4,1 4,3 5.5,3 5.5,1");
        var other = _map.GetCloserEdgePoint(inWell, guard)!.Value;
        Assert.True(_map.PointIsValid(other, guard));
        Assert.Null(_map.GetCloserEdgePoint(inWell, Form("-9,-9 -9,19 19,19 19,-9")));
    }

    private static Polygon Form(string corners) => new(Points(corners));

    private static Vector2[] Points(string text) =>
    [
        .. text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(point => Array.ConvertAll(point.Split(','), number => float.Parse(number, CultureInfo.InvariantCulture)))
            .Select(point => new Vector2(point[0], point[1])),
    ];

    private sealed class Near(float distance) : IEqualityComparer<Vector2>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < distance;

        public int GetHashCode(Vector2 point) => 0;
    }
}
