using System.Numerics;

namespace Zorpa;

/// <summary>The shape is whatever its corners make it.</summary>
public sealed class BoundsRemove : BaseBoundsRemove
{
    [Authored] public List<Vector2> Points { get; set; } = [new(-50, 50), new(-50, -50), new(50, -50), new(50, 50)];

    protected override BoundsSkillHelper AttachHelper() => new(Points);
}
