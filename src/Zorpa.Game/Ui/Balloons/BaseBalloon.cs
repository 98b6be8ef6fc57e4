namespace Zorpa;

/// <summary>A balloon that hangs over something in the town.</summary>
[Later("showing and hiding")]
public abstract class BaseBalloon : PivotUI
{
    public abstract BalloonType Type { get; }

    /// <summary>When it was shown last, in seconds since the game began.</summary>
    public float OnTime { get; set; }

    public void Initialize(SceneObject root)
    {
        Object.SetParent(root, keepWorld: false);
        Object.IsActive = false;
    }

    public void DeActive() => Object.IsActive = false;
}
