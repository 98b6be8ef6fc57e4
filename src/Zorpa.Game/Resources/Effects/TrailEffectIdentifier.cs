using System.Numerics;

namespace Zorpa;

/// <summary>A flash from one cell to another. It may have several parts, which follow each other.</summary>
public abstract class TrailEffectIdentifier : EffectIdentifier
{
    /// <summary>Seconds that a part has less than the whole flash, so that others can follow it.</summary>
    private const float HeadStart = 0.2f;

    private Vector3 _finalDest;
    private float _timer;

    protected abstract SceneObject[] Parts { get; }

    public void SetTime(float time) => _timer = time;

    public void SetEffectPos(Vector3 start, Vector3 dest)
    {
        Transform.Position = start;
        _finalDest = dest;
        foreach (var part in Parts) Place(part, start);
    }

    /// <summary>It shoots off and slows down, so that the ribbon behind it has caught up when it arrives.</summary>
    protected Tween Fly(SceneObject part)
    {
        part.IsActive = true;
        return Tween.Move(part.Transform, _finalDest, _timer - HeadStart).Ease(Ease.OutCubic);
    }

    /// <summary>Turned along the way that lies ahead.</summary>
    private void Place(SceneObject part, Vector3 start)
    {
        var angle = MathF.Atan((_finalDest.Y - start.Y) / (_finalDest.X - start.X));
        // An effect can be used again in the very step in which its last flight would have ended.
        Tween.StopAll(part);
        part.Transform.Position = start;
        part.Transform.Rotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.IsNaN(angle) ? 0 : angle);
        part.IsActive = true;
    }
}
