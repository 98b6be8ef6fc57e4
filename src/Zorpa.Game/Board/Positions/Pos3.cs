using System.Globalization;
using System.Numerics;

namespace Zorpa;

/// <summary>A place on the hexagonal board: three axes of which one follows from the others, x + y + z = 0.</summary>
public partial struct Pos3 : IEquatable<Pos3>
{
    /// <summary>From a cell's centre to a corner.</summary>
    public const float CELL_RADIUS = 0.44f;

    public static readonly Pos3 Zero;
    public static readonly Pos3 Up = new(0, -1, 1);
    public static readonly Pos3 LeftUp = new(-1, 0, 1);
    public static readonly Pos3 RightUp = new(1, -1, 0);
    public static readonly Pos3 Down = new(0, 1, -1);
    public static readonly Pos3 LeftDown = new(-1, 1, 0);
    public static readonly Pos3 RightDown = new(1, 0, -1);

    public int x;
    public int y;
    public int z;

    public Pos3(int x, int y) : this(x, y, -x - y) { }

    public Pos3(int x, int y, int z) => (this.x, this.y, this.z) = (x, y, z);

    public Pos3(Pos3 other) => this = other;

    public static Pos3 operator +(Pos3 a, Pos3 b) => new(a.x + b.x, a.y + b.y, a.z + b.z);

    public static Pos3 operator -(Pos3 a, Pos3 b) => new(a.x - b.x, a.y - b.y, a.z - b.z);

    public static Pos3 operator *(Pos3 a, int scale) => new(a.x * scale, a.y * scale, a.z * scale);

    public static bool operator ==(Pos3 a, Pos3 b) => a.Equals(b);

    public static bool operator !=(Pos3 a, Pos3 b) => !a.Equals(b);

    /// <summary>Reads "x,y"; the third axis follows.</summary>
    public static Pos3 Parse(string text) =>
        text.Split(',') is [var x, var y] && int.TryParse(x, out var column) && int.TryParse(y, out var row)
            ? new Pos3(column, row)
            : throw new FormatException($"\"{text}\" is no place on a board; write x,y in whole numbers.");

    /// <summary>As <see cref="Parse"/> reads it.</summary>
    public readonly string ToText() => string.Create(CultureInfo.InvariantCulture, $"{x},{y}");

    /// <summary>Steps from neighbour to neighbour.</summary>
    public static int Distance(Pos3 a, Pos3 b) => (Math.Abs(a.x - b.x) + Math.Abs(a.y - b.y) + Math.Abs(a.z - b.z)) / 2;

    /// <summary>The number of the line that runs through here along that axis.</summary>
    public readonly int LineAlong(Pos3Direction direction) => direction switch
    {
        Pos3Direction.X => x,
        Pos3Direction.Y => y,
        Pos3Direction.Z => z,
        _ => throw new ArgumentOutOfRangeException(nameof(direction), direction, "A line runs along X, Y or Z."),
    };

    public readonly bool Equals(Pos3 other) => x == other.x && y == other.y && z == other.z;

    public readonly bool Compare(Pos3 other) => Equals(other);

    public override readonly bool Equals(object? other) => other is Pos3 position && Equals(position);

    public override readonly int GetHashCode() => HashCode.Combine(x, y, z);

    /// <summary>Under which the board keeps its cell. It tells places apart within nine steps along each axis.</summary>
    public readonly string ToKey() => Pos3Keys.Of(this);

    public override readonly string ToString() => $"[x:{x} y:{y} z:{z} ]";

    /// <summary>The name of the step that leads here from a neighbour.</summary>
    public readonly string ToDirectionString(Pos3 origin)
    {
        var step = this - origin;
        if (step == Up) return Direction.Up;
        if (step == Down) return Direction.Down;
        if (step == LeftDown) return Direction.LeftDown;
        if (step == LeftUp) return Direction.LeftUp;
        if (step == RightUp) return Direction.RightUp;
        return step == RightDown ? Direction.RightDown : ToString();
    }

    /// <summary>The cell's centre on the board. What is higher lies a little deeper.</summary>
    public readonly Vector3 ToVector3()
    {
        var height = (x * 0.5f + z) * CELL_RADIUS * 1.7320508f;
        return new Vector3(x * CELL_RADIUS * 1.5f, height, height * 0.1f);
    }
}
