using System.Collections;

namespace Zorpa;

/// <summary>Whatever hits the boss hurts more for a while.</summary>
public sealed class AttackBooster : BaseSkillActionComponent
{
    /// <summary>Seconds until a trail flies to the boss's gauge, in which it does, and until that begins to shine.</summary>
    private const float TrailDelay = 2.4f, TrailTime = 0.9f, GaugeDelay = 3.29f;

    private EffectIdentifier? _gaugeFx;
    private bool _isPause;

    /// <summary>Seconds from the end of the skill. A pause doesn't count.</summary>
    [SkillKeyProperty] public float Time;

    /// <summary>So many times as much.</summary>
    [Authored] public float DamageRatio { get; set; } = 1;

    [Authored] public string TrailFxName { get; set; } = "";

    /// <summary>Lies on the gauge for as long as it lasts.</summary>
    [Authored] public string GaugeFxName { get; set; } = "";

    private static PercentClearChecker? Gauge => Host.Current.Scenes.Find<PercentClearChecker>();

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        Util.DelayedAction(FlyTrail, TrailDelay);
        Util.DelayedAction(GenerateGaugeFx, GaugeDelay);
        InGameCharacter.OnAttackBooster = true;
        Snake.SNAKE_DAMAGE_MULTIPLIER = DamageRatio;
    }

    public override void DoEndSkill(ISkillCaster caster) => Util.Run(BoostTimer(GetFloatKey(caster, nameof(Time))));

    public override void OnGamePause(ISkillCaster caster) => SetPause(true);

    public override void OnGameResume(ISkillCaster caster) => SetPause(false);

    public override bool IsException(ISkillCaster caster) => Game.Stage is not SnakeStageManager;

    private void SetPause(bool isPause)
    {
        _isPause = isPause;
        _gaugeFx?.Object.IsActive = !isPause;
    }

    private void FlyTrail()
    {
        if (Gauge is { } gauge) GaugeTrail.Fly(TrailFxName, gauge.Transform.Position, TrailTime);
    }

    private void GenerateGaugeFx()
    {
        if (!InGameCharacter.OnAttackBooster || Gauge is not { } gauge) return;
        _gaugeFx = EffectFactory.Instance.InstantiateEffect(GaugeFxName);
        _gaugeFx.Attach(gauge.Object);
        _gaugeFx.Simulate();
    }

    private IEnumerator BoostTimer(float time)
    {
        while (time > Clock.StepSeconds / 2)
        {
            yield return null;
            if (!_isPause) time -= Host.Current.Clock.Delta;
        }
        if (_gaugeFx.Exists()) EffectFactory.Instance.Collect(_gaugeFx);
        _gaugeFx = null;
        InGameCharacter.OnAttackBooster = false;
        Snake.SNAKE_DAMAGE_MULTIPLIER = 1;
    }
}
