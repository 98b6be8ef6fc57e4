/*
 * Shows how far the player is towards the next challenge reward, and opens the reward popup when
 * one waits. Every new count ends in Show, whether set at once or sent by
 * StageManager.ExtraStageGaugeMoved to be seen climbing. Show lets FindStep turn the total into a
 * step and the share gathered in it, then fills the bar or runs a tween. At a count of 0 a
 * countdown may take the place of the numbers.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Fills with every challenge, step by step, each up to a reward. After the last one it rests.</summary>
[Bundleable("Home_Challenge_RewardGauge")]
public sealed partial class HomeChallengeRewardGauge : BaseUI
{
    private const float ClimbTime = 1, RenewTime = 0.5f;

    [Authored] private Slider _gaugeSlider = null!;
    [Authored] private Text _gaugeText = null!;
    [Authored] private Image _rewardIcon = null!;
    [Authored] private Text _rewardCountText = null!;

    /// <summary>Sparks while the bar moves.</summary>
    [Authored] private SceneObject _gaugeEffect = null!;

    /// <summary>Asks to open what is full.</summary>
    [Authored] private SceneObject _tapNoti = null!;

    /// <summary>
    /// The step last shown, whose item and count OnClickOk hands to the popup. Null until Show has
    /// found one.
    /// </summary>
    private ExtraStageRewardData? _step;

    private Tween? _climb;
    private Routine? _countdown;

    private static bool IsRewardable => StageManager.ExtraStageInfo is { Rewardable: true };

    public void SetHomeRewardGauge(int count) => Show(count, isSeenClimbing: false);

    public void SetAnimationRewardGauge(int count) => Show(count, isSeenClimbing: true);

    public override void OnClickOk()
    {
        base.OnClickOk();
        // A stage may be about to begin.
        if (!UIManager.IsBusy && IsRewardable && _step is { } step)
            UIManager.ShowUI<HomeChallengeRewardPopup>()?.SetReward(step.ItemId, step.RewardCount);
    }

    /// <summary>
    /// Paired with OnDisabled: the event is static and would otherwise go on calling a gauge that
    /// is switched off.
    /// </summary>
    protected override void OnEnabled() => StageManager.ExtraStageGaugeMoved += SetAnimationRewardGauge;

    protected override void OnDisabled() => StageManager.ExtraStageGaugeMoved -= SetAnimationRewardGauge;

    protected override void OnPopUI() => SetHomeRewardGauge(StageManager.ExtraStageInfo?.UserGaugeCount ?? 0);

    /// <summary>The step on the way, or the one whose reward waits, with what was gathered since it began.</summary>
    private static (ExtraStageRewardData Step, int Gathered)? FindStep(int count)
    {
        (ExtraStageRewardData, int)? reached = null;
        for (var no = 1; MasterData.GetExtraStageReward(no) is { } step; no++)
        {
            // With steps of 10 and 20, a count of 10 gets here at the second step with 0 left.
            // While a reward waits, the first step is returned and the gauge reads 10/10;
            // otherwise it reads 0/20.
            if (count < step.Gauge) return IsRewardable && reached is not null ? reached : (step, count);
            reached = (step, count);
            count -= step.Gauge;
        }
        // Past the last step, that one stays with all that was gathered in it. Null when there is
        // no step 1.
        return reached;
    }

    private void Show(int count, bool isSeenClimbing)
    {
        // Both would go on writing over what is set below. The effect is switched off here as
        // well, since a climb does that only at its end.
        _climb?.Stop();
        _countdown?.Stop();
        (_gaugeEffect.IsActive, _tapNoti.IsActive) = (false, IsRewardable);
        if (FindStep(count) is not var (step, gathered)) return;
        ShowReward(_step = step);
        _gaugeText.Value = $"{gathered}/{step.Gauge}";
        // Capped because more may be gathered than the step needs: 12 of 10 gives 1, the exact
        // value that Fill takes for full.
        var share = Math.Min(1, (float)gathered / step.Gauge);
        if (isSeenClimbing && share != _gaugeSlider.Value) ClimbTo(share);
        else Fill(share);
        if (count == 0 && StageManager.GaugeRest > TimeSpan.Zero) _countdown = Run(CountDown());
    }

    private void ShowReward(ExtraStageRewardData step)
    {
        if (MasterData.GetItem(step.ItemId) is not { } item) return;
        // A time item has its amount drawn into the thumbnail and no text beside it; others get a
        // plain thumbnail and a text such as "x5".
        var isTime = item.Type == ItemType.TIMEITEM;
        _rewardIcon.Sprite = QuentaResources.Thumbnail(item, isTime ? step.RewardCount : 1);
        _rewardCountText.Value = isTime ? "" : $"x{step.RewardCount}";
    }

    private void Fill(float share)
    {
        _gaugeSlider.Value = share;
        PlayAnimation(share == 1 ? "Full" : "Default");
    }

    private void ClimbTo(float share)
    {
        _gaugeEffect.IsActive = true;
        // "Full" or "Default" plays only once the bar has arrived, through Fill.
        _climb = Tween.Number(this, _gaugeSlider.Value, share, ClimbTime, value => _gaugeSlider.Value = value).InRealTime().Then(() =>
        {
            _gaugeEffect.IsActive = false;
            Fill(share);
        });
    }

    private IEnumerator CountDown()
    {
        while (StageManager.GaugeRest is var left && left > TimeSpan.Zero)
        {
            _gaugeText.Value = Localizator.ToLocalString("#ui_krelo_gauge_time", TimeManager.TextOf(left));
            yield return Wait.RealSeconds(RenewTime);
        }
        // Brings the numbers back, as no rest is left. It has to stay the last step, because Show
        // stops this very routine.
        SetHomeRewardGauge(0);
    }
}
