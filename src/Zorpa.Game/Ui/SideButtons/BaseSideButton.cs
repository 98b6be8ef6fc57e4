namespace Zorpa;

/// <summary>A round picture at the side of the town that leads to an event.</summary>
[Later("countdown, badge and click")]
public abstract class BaseSideButton : Component
{
    /// <summary>True while it hangs in the column.</summary>
    public bool IsShow { get; set; }

    public virtual void Init() { }
}
