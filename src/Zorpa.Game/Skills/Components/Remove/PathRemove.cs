using System.Numerics;

namespace Zorpa;

/// <summary>The shape is a line from point to point.</summary>
public sealed class PathRemove : BaseBoundsRemove
{
    private const float PATH_WIDTH = 0.2f * Pos3.CELL_RADIUS;

    [Authored] public List<Vector2> Path { get; set; } = [new(-50, 0), new(50, 0)];

    /// <summary>It goes there and back, and so has no inside.</summary>
    protected override BoundsSkillHelper AttachHelper() => new([.. Path, .. Path.AsEnumerable().Reverse()], PATH_WIDTH);
}
