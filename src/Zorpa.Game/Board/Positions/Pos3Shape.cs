namespace Zorpa;

/// <summary>Shapes as steps from the cell that they are laid on.</summary>
public static class Pos3Shape
{
    /// <summary>Rows that shorten by one, each beginning below the one before and running down to the right.</summary>
    public static List<Pos3> TriangleLeftLong(int n) => Rows(Pos3.Down, Pos3.RightDown, Shortening(n));

    public static List<Pos3> TriangleRightLong(int n) => Rows(Pos3.Down, Pos3.LeftDown, Shortening(n));

    /// <summary>Columns side by side, each half a cell higher than the one before.</summary>
    public static List<Pos3> RectRightUp(int height, int width) => Rows(Pos3.RightUp, Pos3.Down, Enumerable.Repeat(height, Math.Max(width, 0)));

    public static List<Pos3> RectRightDown(int height, int width) => Rows(Pos3.RightDown, Pos3.Down, Enumerable.Repeat(height, Math.Max(width, 0)));

    /// <summary>Rows of their own lengths below each other, running up to the right.</summary>
    public static List<Pos3> VariantRectRightUp(params IEnumerable<int> rowLengths) => Rows(Pos3.Down, Pos3.RightUp, rowLengths);

    /// <summary>All places at exactly that distance.</summary>
    public static List<Pos3> Circle(int r) =>
        r == 0 ? [Pos3.Zero] : [.. Enumerable.Range(0, Math.Max(r, 0) * Pos3Helper.NEIBOR_COUNT).Select(index => Pos3Helper.OnRing(r, index))];

    private static IEnumerable<int> Shortening(int n) => Enumerable.Range(0, Math.Max(n, 0)).Select(row => n - row);

    private static List<Pos3> Rows(Pos3 toNextRow, Pos3 along, IEnumerable<int> lengths)
    {
        var shape = new List<Pos3>();
        var start = Pos3.Zero;
        foreach (var length in lengths)
        {
            for (var i = 0; i < length; i++) shape.Add(start + along * i);
            start += toNextRow;
        }
        return shape;
    }
}
