namespace Zorpa;

/// <summary>The landmark of a zone. It is restored when all of the zone is done.</summary>
public sealed class SkinDecoActor : DecoActor
{
    /// <summary>More room than it needs later.</summary>
    [Authored] public SceneObject? LockNavObstacles { get; private set; }

    /// <summary>It still waits for its zone.</summary>
    public bool IsLock => false;
}
