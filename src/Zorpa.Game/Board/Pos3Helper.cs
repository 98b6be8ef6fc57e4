namespace Zorpa;

public static partial class Pos3Helper
{
    public const int NEIBOR_COUNT = 6;

    /// <summary>Counter-clockwise from the top. A direction given as a number is an index into this list.</summary>
    public static IReadOnlyList<Pos3> NeiborPos3List { get; } =
        [Pos3.Up, Pos3.LeftUp, Pos3.LeftDown, Pos3.Down, Pos3.RightDown, Pos3.RightUp];
}
