/*
 * Counts a skill's remaining seconds down on screen. Make creates the clock, puts it where the
 * skill gauge stands and leaves it hidden; Appear shows it after a delay, and StartTimer runs
 * CountDown, which ends by calling Disappear. Two routines are kept: one for the count, one for
 * the pending show or hide, and starting a new one stops the old one of its kind. IsHeld freezes
 * the count without ending it.
 */
using System.Collections;

namespace Zorpa;

/// <summary>The clock of a skill that lasts.</summary>
[Bundleable("Ingame_SkillTimer")]
public class InGameSkillTimer : Component
{
    private const string APPEAR_ANIM_NAME = "Appear";
    private const string DISAPPEAR_ANIM_NAME = "Disappear";
    private const string DEFAULT_ANIM_NAME = "Default";
    private const float DISAPPEAR_ANIM_TIME = 0.3f;
    private const float WARNING_START_TIME = 3;

    /// <summary>The beat follows each new number by so much.</summary>
    private const float DEFAULT_ANIM_DELAY = 0.13f;

    /// <summary>Until then the gauge stands in its place.</summary>
    private const float AppearDelay = 0.8f;

    [Authored] private Text _countTxt = null!;

    /// <summary>Shakes the clock in its last seconds.</summary>
    [Authored] private Animator _warningTween = null!;

    private Animator? _anim;
    private Routine? _timerCycle;
    private Routine? _change;

    /// <summary>It stands still for a while.</summary>
    public bool IsHeld { get; set; }

    /// <summary>Null without screens.</summary>
    public static InGameSkillTimer? Make()
    {
        if (!UIManager.HasInstance || QuentaResources.UI<InGameSkillTimer>()?.Get<InGameSkillTimer>() is not { } timer) return null;
        timer.Initialize();
        return timer;
    }

    public void Initialize()
    {
        UIManager.PutUIToCanvas(UICanvasType.INGAME_UI, Object);
        // Fills the canvas first, which remains the layout when there is no gauge to copy.
        Object.Area.Fill();
        TakePlaceOfGauge();
        Object.IsActive = false;
        // Searched with inactive objects included, because the clock was just switched off.
        _anim = Object.Find<Animator>(withInactive: true);
    }

    public void Appear(float seconds)
    {
        // CountDown only turns the warning on, so it is turned off here for the next use.
        _warningTween.IsEnabled = false;
        UIManager.CloseUI<CharacterSkillGauge>();
        SetTime(seconds);
        Change(AppearDelay, () =>
        {
            Object.IsActive = true;
            _anim?.Play(APPEAR_ANIM_NAME);
        });
    }

    /// <summary>
    /// Rounded up: 2.1 shows 3, and 0 appears only when no time is left.
    /// </summary>
    public void SetTime(float seconds) => _countTxt.Value = ((int)MathF.Ceiling(seconds)).ToStaticString();

    public void StartTimer(float seconds)
    {
        Util.Stop(_timerCycle);
        _timerCycle = Util.Run(CountDown(seconds));
    }

    public void Disappear()
    {
        Util.Stop(_timerCycle);
        _anim?.Play(DISAPPEAR_ANIM_NAME);
        // Switched off only after the animation's time. A show that is still waiting is dropped by
        // this, so a clock that ends within its first 0.8 seconds doesn't come up later.
        Change(DISAPPEAR_ANIM_TIME, () => Object.IsActive = false);
    }

    /// <summary>The gauge keeps clear of the screen's edges, and stands higher in a preview.</summary>
    private void TakePlaceOfGauge()
    {
        if (UIManager.GetUI<CharacterSkillGauge>()?.Object.Area is not { } gauge || Object.Area is not { } area) return;
        (area.AnchorMin, area.AnchorMax, area.SizeDelta, area.AnchoredPosition) = (gauge.AnchorMin, gauge.AnchorMax, gauge.SizeDelta, gauge.AnchoredPosition);
    }

    private void Change(float delay, Action action)
    {
        Util.Stop(_change);
        _change = Util.Run(Util.Delay(action, delay));
    }

    private IEnumerator CountDown(float duration)
    {
        var lastBeat = int.MaxValue;
        // Progress runs from 0 to 1. While held it adds 0, so the loop goes on each frame with the
        // same number.
        for (var progress = 0f; progress < 1; progress += IsHeld ? 0 : Host.Clock.Delta / duration)
        {
            var remaining = duration * (1 - progress);
            SetTime(remaining);
            if (remaining <= WARNING_START_TIME) _warningTween.IsEnabled = true;
            // The number becomes 4 at 4.0 seconds left, but the beat becomes 4 only at 3.87, so
            // the animation comes 0.13 seconds later.
            var beat = (int)MathF.Ceiling(remaining + DEFAULT_ANIM_DELAY);
            // At the start of 10 seconds the beat is 11, above the duration, so nothing plays
            // until the first real beat of 10.
            if (beat != lastBeat && beat <= duration) _anim?.Play(DEFAULT_ANIM_NAME);
            lastBeat = beat;
            yield return null;
        }
        SetTime(0);
        Disappear();
    }
}
