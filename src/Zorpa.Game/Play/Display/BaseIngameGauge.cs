namespace Zorpa;

/// <summary>An element of the stage's display that fills.</summary>
public abstract class BaseIngameGauge : BaseIngameUI
{
    /// <summary>Seconds in which a change is seen.</summary>
    protected const float GaugeTime = 0.3f;

    [Authored] protected GaugeData Data = new();

    protected int _currentCount;

    /// <summary>The share that is seen, and the one it moves to.</summary>
    protected float _curPer, _destPer;

    public override IngameUI UIType => IngameUI.Gauge;

    public virtual int MaxCount { get; set; }

    public virtual int CurrentCount { get => _currentCount; set => _currentCount = value; }

    public virtual void SetGaugeValueImmediately(float value) { }

    public virtual void ResetGauge(bool immediately) { }

    public void UpdatePopCount(int count) { }
}
