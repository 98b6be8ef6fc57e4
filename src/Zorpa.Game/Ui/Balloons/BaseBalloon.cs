using System.Numerics;

namespace Zorpa;

/// <summary>A balloon that hangs over something in the town. <see cref="UIManager"/> hands them out and takes them back.</summary>
public abstract class BaseBalloon : PivotUI
{
    private Routine? _hideCycle;

    /// <summary>Told whenever it goes, also by itself.</summary>
    public event Action? Hidden;

    public abstract BalloonType Type { get; }

    /// <summary>When it was shown last, in seconds since the game began.</summary>
    public float OnTime { get; set; }

    public void Initialize(SceneObject root)
    {
        Object.SetParent(root, keepWorld: false);
        Transform.LocalScale = Vector3.One;
        Object.IsActive = false;
    }

    /// <summary>At once in its place, and above the older ones.</summary>
    /// <param name="time">In seconds; 0 shows it until somebody hides it.</param>
    public void Show(float time)
    {
        Active(time);
        UIManager.SortBalloons();
        UIManager.RepositionBalloons();
    }

    public void Active(float time)
    {
        StopAutoHide();
        OnTime = (float)Host.Clock.RealTime;
        Object.IsActive = true;
        OnActive();
        if (time > 0) StartAutoHide(time);
    }

    public void Hide()
    {
        if (!this.Exists() || !Object.IsActive) return;
        OnDeActive();
        UIManager.FadeAway(Object);
        Hidden?.Invoke();
    }

    public void DeActive()
    {
        StopAutoHide();
        Hide();
    }

    public void StartAutoHide(float time)
    {
        StopAutoHide();
        _hideCycle = Util.Run(Util.Delay(Hide, time));
    }

    public void StopAutoHide() => _hideCycle?.Stop();

    protected virtual void OnActive() { }

    protected virtual void OnDeActive() { }

    protected override void OnDisabled() => StopAutoHide();
}
