namespace Zorpa;

/// <summary>
/// How far the next rainbow is. It only follows the count of <see cref="PopManager"/>: the fill runs after it, with a
/// spark at its edge, and empties into the ball at its end when that sends a rainbow to the board.
/// </summary>
[Bundleable("ingame_RainbowGauge")]
public class RainbowBombGauge : BaseSceneObject, IGameEventListener
{
    /// <summary>The spark shows from this fill on.</summary>
    public const float FX_GaugeShowRatio = 0.15f;

    public const float FULL_ANIM_TIME = 0.5f;

    /// <summary>The fill itself, hidden until there is something to show.</summary>
    [Authored] private SceneObject _gauge = null!;

    /// <summary>Where the fill ends, and with it the spark.</summary>
    [Authored] private SceneObject _fxGaugeHolder = null!;

    [Authored] private SceneObject _fxGauge = null!;
    [Authored] private SceneObject _fxFullGlow = null!;
    [Authored] private Slider _gaugeSlider = null!;

    private float _curPer;
    private Routine? _filling;

    public virtual int MaxCount { get; set; }

    public virtual int CurrentCount { get; set; }

    public override void Init()
    {
        MaxCount = Game.RAINBOW_GAUGE;
        ResetGauge(isImmediately: true);
        _gauge.IsActive = false;
        base.Init();
    }

    public void UpdateUI() => SetToGauge(Math.Clamp(Game.Pops.RainbowCount, 0, Game.RAINBOW_GAUGE));

    public void SetToGauge(int value)
    {
        if (value == CurrentCount) return;
        if (CurrentCount == 0 && value > 0)
        {
            _gauge.IsActive = true;
            PlayAnimation("Default");
        }
        CurrentCount = value;
        FillTo((float)value / MaxCount);
    }

    public void ResetGauge(bool isImmediately)
    {
        CurrentCount = 0;
        if (!isImmediately)
        {
            FillTo(0);
            return;
        }
        _filling?.Stop();
        Show(0);
    }

    /// <summary>Rainbows leave for the board, and it begins anew.</summary>
    public void PlayFullEffect()
    {
        PlayAnimation("Full");
        Util.DelayedAction(Empty, FULL_ANIM_TIME);
    }

    public virtual void OnGameWin() => _filling?.Stop();

    public virtual void OnGameLose() => _filling?.Stop();

    public virtual void OnGameForceLose() => _filling?.Stop();

    private void Empty()
    {
        if (this.Exists()) ResetGauge(isImmediately: true);
    }

    private void FillTo(float share)
    {
        _filling?.Stop();
        if (Object.IsActiveInTree) _filling = Run(GaugeFill.Run(_curPer, share, Show));
    }

    private void Show(float share)
    {
        _gaugeSlider.Value = _curPer = share;
        _fxGauge.Transform.Position = _fxGaugeHolder.Transform.Position;
        _fxGauge.IsActive = share >= FX_GaugeShowRatio;
        _fxFullGlow.IsActive = share >= 1;
    }
}
