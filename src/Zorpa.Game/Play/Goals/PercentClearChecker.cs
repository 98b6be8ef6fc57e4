using System.Collections;

namespace Zorpa;

/// <summary>What a boss has left, on a gauge.</summary>
public class PercentClearChecker : BaseClearChecker
{
    private const float GlowTime = 1;

    /// <summary>A gauge that is nearly empty has no room for its glow.</summary>
    private const float LeastWithGlow = 0.15f;

    [Authored] private Slider _slider = null!;
    [Authored] private SceneObject _fxGauge = null!;

    /// <summary>Plays from its start whenever it is switched on.</summary>
    [Authored] private SceneObject? _gaugeTween;

    private float _curPer;
    private Routine? _valueRoutine;
    private Routine? _effectRoutine;

    /// <summary>All the life that there is. A boss begins with it.</summary>
    public override int Goal { get => base.Goal; set => base.Goal = Current = value; }

    private float Share => Goal == 0 ? 0 : (float)Current / Goal;

    public override void InitUI()
    {
        base.InitUI();
        if (Game.Grid.GetOnCellObjectByType(OnCellObjectType.Boss) is [var boss, ..]) Goal = boss.Life;
        else Debug.LogError(Object.Name, "shows the life of a boss, and the board has none.");
        ShowShare(1);
        _fxGauge.IsActive = false;
        UpdateUI();
    }

    /// <param name="quantity">The life that the boss has left.</param>
    public override void Notify(string key, int quantity)
    {
        if (key != ClearType) return;
        Current = quantity;
        MoveTo(Share);
        UpdateUI();
    }

    public override void NotifyUI() => UpdateUI();

    public override void UpdateUI() => Show($"{Percent(Share)}%");

    public override void UpdateClearUI() => UpdateUI();

    public override bool IsCleared() => Current == 0;

    public override void UpdateCountImmediately() => UpdateGaugeImmediately();

    public void UpdateGaugeImmediately()
    {
        ShowShare(Share);
        Object.Find<Text>()?.Value = $"{Percent(Share)}%";
    }

    public void InitInPreview() => _curPer = 1;

    /// <summary>A preview shows the gauge without a boss.</summary>
    public void SetToGaugeInPreview(float share)
    {
        MoveTo(share);
        Show($"{Percent(share):00}%");
    }

    private static double Percent(float share) => Math.Round(share * 100);

    private void MoveTo(float share)
    {
        _effectRoutine?.Stop();
        _valueRoutine?.Stop();
        if (!Object.IsActiveInTree) return;
        _effectRoutine = Run(ShowGaugeEffect());
        _valueRoutine = Run(GaugeFill.Run(_curPer, share, ShowShare));
    }

    private void ShowShare(float share)
    {
        _curPer = share;
        _slider.Value = share;
        if (share < LeastWithGlow) _fxGauge.IsActive = false;
    }

    private IEnumerator ShowGaugeEffect()
    {
        _gaugeTween?.IsActive = false;
        _gaugeTween?.IsActive = true;
        _fxGauge.IsActive = true;
        yield return Util.WaitForSeconds(GlowTime);
        _gaugeTween?.IsActive = false;
        _fxGauge.IsActive = false;
    }
}
