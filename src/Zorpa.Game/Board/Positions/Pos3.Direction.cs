/*
 * Names the six steps between neighbouring cells as text, which ToDirectionString returns; each
 * value is its constant's own identifier, so renaming one changes the text.
 */
namespace Zorpa;

public partial struct Pos3
{
    /// <summary>The steps to the neighbours by name.</summary>
    public static class Direction
    {
        public const string Up = nameof(Up);
        public const string LeftUp = nameof(LeftUp);
        public const string RightUp = nameof(RightUp);
        public const string Down = nameof(Down);
        public const string LeftDown = nameof(LeftDown);
        public const string RightDown = nameof(RightDown);
    }
}
