using System.Numerics;

namespace Zorpa;

public static partial class Pos3Helper
{
    public const int NEIBOR_COUNT = 6;

    /// <summary>Counter-clockwise from the top. A direction given as a number is an index into this list.</summary>
    public static IReadOnlyList<Pos3> NeiborPos3List { get; } =
        [Pos3.Up, Pos3.LeftUp, Pos3.LeftDown, Pos3.Down, Pos3.RightDown, Pos3.RightUp];

    public static Pos3 Up(Pos3 p) => p + Pos3.Up;

    public static Pos3 LeftUp(Pos3 p) => p + Pos3.LeftUp;

    public static Pos3 RightUp(Pos3 p) => p + Pos3.RightUp;

    public static Pos3 Down(Pos3 p) => p + Pos3.Down;

    public static Pos3 LeftDown(Pos3 p) => p + Pos3.LeftDown;

    public static Pos3 RightDown(Pos3 p) => p + Pos3.RightDown;

    /// <summary>The three steps that lead away from a neighbour: straight back, and the two beside that.</summary>
    public static List<Pos3> OffsideList(Pos3 offset)
    {
        for (var i = 0; i < NEIBOR_COUNT; i++)
        {
            if (NeiborPos3List[i] == offset) return [Neighbour(i + 2), Neighbour(i + 3), Neighbour(i + 4)];
        }
        return [];
    }

    /// <summary>The place whose cell holds a point of the board.</summary>
    public static Pos3 ToPos3(Vector3 point)
    {
        var x = (int)MathF.Round((point.X + point.X) / 3 / Pos3.CELL_RADIUS);
        var z = (int)Math.Round((point.Y * 0.5773502691896257 + point.X / -3) / Pos3.CELL_RADIUS);
        return new Pos3(x, -x - z, z);
    }

    /// <summary>The line of the board that a turned thing points along; none when it points between two lines.</summary>
    public static Pos3Direction ToPos3Axis(float angle) => angle switch
    {
        > -20 and < 20 or > 160 and < 200 => Pos3Direction.X,
        > 40 and < 80 or > 220 and < 260 => Pos3Direction.Y,
        > 100 and < 140 or > 280 and < 320 => Pos3Direction.Z,
        _ => Pos3Direction.DontCare,
    };

    /// <summary>The place with that number on a ring: for neighbours, counter-clockwise from the upper right.</summary>
    internal static Pos3 OnRing(int radius, int index)
    {
        if (radius == 0) return Pos3.Zero;
        var side = index / radius;
        return NeiborPos3List[side] * radius + Neighbour(side + 4) * (index % radius + 1);
    }

    private static Pos3 Neighbour(int direction) => NeiborPos3List[direction % NEIBOR_COUNT];
}
