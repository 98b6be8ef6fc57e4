/*
 * Draws progress towards a reward as a bar with step marks, a rider on its tip and a text with
 * what is left. InitGauge has to come first, since the distance between steps is the width divided
 * by the step count it stores. ApplyGauge and ApplyGaugeImmediatly both go through Show, which
 * stops a running growth and draws the starting amount; ApplyGauge then starts a routine that
 * redraws the bar frame by frame.
 */
using System.Collections;
using System.Globalization;

namespace Zorpa;

/// <summary>How many stages are left until somebody new arrives, told by a bar with a step for each. It can stand in any screen.</summary>
public sealed class HomeRewardGraph : Component
{
    private const float TrailTime = 1.5f;

    [Authored] private Area _baseStepRoot = null!;
    [Authored] private SceneObject _gaugeStepRoot = null!;
    [Authored] private Area _gauge = null!;

    /// <summary>Who rides on the tip of the bar, asleep and awake.</summary>
    [Authored] private Area _vinsaOff = null!;
    [Authored] private Area _vinsaOn = null!;

    [Authored] private SceneObject _vinsaTrailEfx = null!;
    [Authored] private SceneObject _vinsaFinishEfx = null!;
    [Authored] private Text _remainTxt = null!;
    [Authored] private Text _resetTxt = null!;
    [Authored] private Animator _rewardBoxAnim = null!;

    private int _maxStep;
    private Routine? _growth;

    /// <summary>
    /// Places run from half the width left of zero: with a width of 300 and 5 steps, Start is -150
    /// and Interval 60, so step 2 stands at -150 + 60 * 2 = -30.
    /// </summary>
    private float Start => -_baseStepRoot.Size.X / 2;
    private float Interval => _baseStepRoot.Size.X / _maxStep;

    public void InitGauge(int maxStep)
    {
        _maxStep = maxStep;
        // These marks count from 1 and stop before the last step, so with 5 steps only 1 to 4 can
        // show.
        PlaceSteps(_baseStepRoot.Object, first: 1, isShown: step => step < maxStep);
    }

    /// <summary>Waits, and then grows from one step to another.</summary>
    public void ApplyGauge(int startAmount, int endAmount, float startDelay, float duration)
    {
        Show(startAmount, endAmount);
        _growth = Run(RenewGaugeLerp(startAmount, endAmount, startDelay, duration));
    }

    public void ApplyGaugeImmediatly(int endAmount) => Show(endAmount, endAmount);

    /// <summary>From here on the way leads to the next friend.</summary>
    public void ResetGauge()
    {
        Show(0, 0);
        // Has to follow Show, which wakes the rider and brings back the remaining text.
        SetRiding(false);
        _rewardBoxAnim.Play("Default");
    }

    private void Show(int amount, int endAmount)
    {
        _growth?.Stop();
        _vinsaTrailEfx.IsActive = _vinsaFinishEfx.IsActive = false;
        SetRiding(true);
        // Counts from the end amount, so the text is ahead of the bar while it still grows.
        _remainTxt.Value = Localizator.ToLocalString("#ui_home_friend_left", (_maxStep - endAmount).ToString(CultureInfo.CurrentCulture));
        RenewGauge(amount);
    }

    private void SetRiding(bool isRiding)
    {
        _vinsaOn.Object.IsActive = _remainTxt.Object.IsActive = isRiding;
        _vinsaOff.Object.IsActive = _resetTxt.Object.IsActive = !isRiding;
    }

    private void RenewGauge(float currentAmount)
    {
        // Counts from 0, so the first mark shows even on an empty bar; at 2.5 the marks 0 to 2 do.
        PlaceSteps(_gaugeStepRoot, first: 0, isShown: step => step <= currentAmount);
        _gauge.Resize(_gauge.Size with { X = Interval * currentAmount });
        foreach (var rider in new[] { _vinsaOff, _vinsaOn }) Place(rider.Object, currentAmount);
    }

    private void PlaceSteps(SceneObject root, int first, Predicate<int> isShown)
    {
        for (var i = 0; i < root.Children.Count; i++)
        {
            Place(root.Children[i], first + i);
            root.Children[i].IsActive = isShown(first + i);
        }
    }

    private void Place(SceneObject mark, float amount) =>
        mark.Area!.AnchoredPosition = mark.Area.AnchoredPosition with { X = Start + Interval * amount };

    private IEnumerator RenewGaugeLerp(float start, float end, float delay, float duration)
    {
        yield return Util.WaitForSeconds(delay);
        _vinsaTrailEfx.IsActive = true;
        Run(Util.Delay(() => _vinsaTrailEfx.IsActive = false, TrailTime));
        for (var time = 0f; time < duration; time += Host.Clock.Delta)
        {
            RenewGauge(float.Lerp(start, end, time / duration));
            yield return null;
        }
        // The loop ends before the share reaches 1, so the exact end is drawn here. With a
        // duration of zero this is the only drawing.
        RenewGauge(end);
        if (end != _maxStep) yield break;
        _vinsaFinishEfx.IsActive = true;
        _rewardBoxAnim.Play("Reward");
    }
}
