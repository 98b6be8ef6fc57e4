/*
 * Shows the life a boss has left as a percentage and a sliding gauge, and counts the goal as
 * cleared at zero. InitUI takes the full life from the first boss on the board, and Notify then
 * brings what remains. The text changes at once, while MoveTo starts a routine that draws the
 * slider after it, beside a timed glow. Previews use the same routine with a share handed in.
 */
using System.Collections;

namespace Zorpa;

/// <summary>What a boss has left, on a gauge.</summary>
public class PercentClearChecker : BaseClearChecker
{
    private const int Steps = 18;
    private const float GlowTime = 1;

    /// <summary>A gauge that is nearly empty has no room for its glow.</summary>
    private const float LeastWithGlow = 0.15f;

    [Authored] private Slider? _slider;
    [Authored] private SceneObject? _fxGauge;

    /// <summary>Plays from its start whenever it is switched on.</summary>
    [Authored] private SceneObject? _gaugeTween;

    private float _curPer;
    private float _destPer;
    private Routine? _valueRoutine;
    private Routine? _effectRoutine;

    /// <summary>All the life that there is. A boss begins with it.</summary>
    public override int Goal { get => base.Goal; set => base.Goal = Current = value; }

    /// <summary>
    /// A goal of 0 gives 0 instead of a division by zero; 32 of 50 gives 0.64.
    /// </summary>
    private float Share => Goal == 0 ? 0 : (float)Current / Goal;

    public override void InitUI()
    {
        base.InitUI();
        _curPer = _destPer = 1;
        if (Game.Grid.GetOnCellObjectByType(OnCellObjectType.Boss) is [var boss, ..]) Goal = boss.Life;
        else Debug.LogError(Object.Name, "shows the life of a boss, and the board has none.");
        if (_slider.Exists()) _slider.Value = 1;
        SetActive(_fxGauge, false);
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
        _curPer = _destPer = Share;
        if (_slider.Exists()) _slider.Value = _destPer;
        if (Object.Find<Text>() is { } label) label.Value = $"{Percent(_destPer)}%";
    }

    /// <summary>
    /// Lets the next preview sweep down from a full gauge; the slider itself isn't touched here.
    /// </summary>
    public void InitInPreview() => _curPer = 1;

    /// <summary>A preview shows the gauge without a boss.</summary>
    public void SetToGaugeInPreview(float share)
    {
        MoveTo(share);
        Show($"{Percent(share):00}%");
    }

    /// <summary>
    /// Halves go to the even number: 1 of 8 shows 12%. 1 of 250 shows 0%, though IsCleared is still
    /// false.
    /// </summary>
    private static double Percent(float share) => Math.Round(share * 100);

    private static void SetActive(SceneObject? thing, bool isActive)
    {
        if (thing.Exists()) thing.IsActive = isActive;
    }

    private void MoveTo(float share)
    {
        _destPer = share;
        _valueRoutine?.Stop();
        // On an inactive object nothing runs and _curPer stays, so the next move starts from the
        // old share.
        _valueRoutine = Object.IsActiveInTree ? Run(ValueChanger()) : null;
    }

    private IEnumerator ValueChanger()
    {
        // Stopped first, or the timer of the old glow would switch off the new one.
        _effectRoutine?.Stop();
        _effectRoutine = Run(ShowGaugeEffect());
        // From 1 to 0.64 each step is -0.02. Equal shares give 0, and then only the glow plays.
        var step = (_destPer - _curPer) / Steps;
        while (step != 0)
        {
            ShowShare(_curPer + step);
            // Waits at least one frame, and longer while the clock stands still, so a pause holds
            // the gauge.
            do yield return null;
            while (Host.Clock.Scale == 0);
            if (_curPer < LeastWithGlow) SetActive(_fxGauge, false);
            // Float steps may miss the target, so the loop runs until it is passed and then sets
            // it exactly.
            if (step < 0 ? _curPer >= _destPer : _curPer <= _destPer) continue;
            ShowShare(_destPer);
            yield break;
        }
    }

    private void ShowShare(float share)
    {
        _curPer = share;
        if (_slider.Exists()) _slider.Value = share;
    }

    private IEnumerator ShowGaugeEffect()
    {
        SetActive(_gaugeTween, false);
        SetActive(_gaugeTween, true);
        SetActive(_fxGauge, true);
        yield return Util.WaitForSeconds(GlowTime);
        SetActive(_gaugeTween, false);
        SetActive(_fxGauge, false);
    }
}
