using System.Numerics;

namespace Zorpa;

/// <summary>How the parts of a flash stand and fly between two cells.</summary>
internal static class TrailPart
{
    /// <summary>Seconds that a part has less than the whole flash, so that others can follow it.</summary>
    private const float HeadStart = 0.2f;

    /// <summary>Puts it where it starts, turned along the way that lies ahead.</summary>
    public static void Place(SceneObject part, Vector3 source, Vector3 destination)
    {
        var angle = MathF.Atan((destination.Y - source.Y) / (destination.X - source.X));
        // An effect can be used again in the very step in which its last flight would have ended.
        Tween.StopAll(part);
        part.Transform.Position = source;
        part.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.IsNaN(angle) ? 0 : angle);
        part.IsActive = true;
    }

    /// <summary>It shoots off and slows down, so that the ribbon behind it has caught up when it arrives.</summary>
    public static Tween Fly(SceneObject part, Vector3 destination, float time)
    {
        part.IsActive = true;
        return Tween.Move(part.Transform, destination, time - HeadStart).Ease(Ease.OutCubic);
    }
}
