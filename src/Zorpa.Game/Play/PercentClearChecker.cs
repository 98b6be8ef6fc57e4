namespace Zorpa;

/// <summary>What a boss has left, on a gauge.</summary>
[Later("the gauge")]
public class PercentClearChecker : BaseClearChecker
{
    public void SetClearType(string clearType) { }

    public void UpdateGaugeImmediately() { }
}
