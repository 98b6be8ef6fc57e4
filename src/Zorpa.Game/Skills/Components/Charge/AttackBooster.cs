using System.Collections;

namespace Zorpa;

/// <summary>For a while, everything hurts the boss more. While the game stands still, that time does, too.</summary>
public sealed class AttackBooster : BaseSkillActionComponent
{
    private const float TrailDelay = 2.4f;
    private const float TrailTime = 0.9f;

    /// <summary>The trail has arrived by then.</summary>
    private const float GaugeDelay = 3.29f;

    private EffectIdentifier? _gaugeFx;
    private bool _isPause;

    /// <summary>Seconds after the skill.</summary>
    [SkillKeyProperty] public float Time;

    /// <summary>So many times the usual damage.</summary>
    [Authored] public float DamageRatio { get; set; } = 1;

    /// <summary>Flies from the board to the boss's life.</summary>
    [Authored] public string TrailFxName { get; set; } = "";

    /// <summary>Burns there for as long as it lasts.</summary>
    [Authored] public string GaugeFxName { get; set; } = "";

    private static PercentClearChecker? Gauge => Host.Current.Scenes.Find<PercentClearChecker>();

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        Boost(true, DamageRatio);
        Util.DelayedAction(FlyTrail, TrailDelay);
        Util.DelayedAction(GenerateGaugeFx, GaugeDelay);
    }

    public override void DoEndSkill(ISkillCaster caster) => Util.Run(BoostTimer(GetFloatKey(caster, nameof(Time))));

    public override void OnGamePause(ISkillCaster caster) => Pause(true);

    public override void OnGameResume(ISkillCaster caster) => Pause(false);

    public override bool IsException(ISkillCaster caster) => Game.Stage is not SnakeStageManager;

    private static void Boost(bool isOn, float ratio) => (InGameCharacter.OnAttackBooster, Snake.SNAKE_DAMAGE_MULTIPLIER) = (isOn, ratio);

    private void FlyTrail()
    {
        if (Gauge is { } gauge) GaugeTrail.Fly(TrailFxName, gauge.Transform.Position, TrailTime);
    }

    private void GenerateGaugeFx()
    {
        // A short boost may be over by then.
        if (!InGameCharacter.OnAttackBooster || Gauge is not { } gauge) return;
        _gaugeFx = EffectFactory.Instance.InstantiateEffect(GaugeFxName);
        _gaugeFx.Object.SetParent(gauge.Object, keepWorld: false);
        _gaugeFx.Transform.LocalPosition = default;
        _gaugeFx.Simulate();
        Pause(_isPause);
    }

    private IEnumerator BoostTimer(float seconds)
    {
        for (var passed = 0f; passed < seconds; passed += _isPause ? 0 : Host.Current.Clock.Delta) yield return null;
        if (_gaugeFx.Exists()) EffectFactory.Instance.Collect(_gaugeFx);
        _gaugeFx = null;
        Boost(false, 1);
    }

    private void Pause(bool isPause)
    {
        _isPause = isPause;
        if (_gaugeFx.Exists()) _gaugeFx.Object.IsActive = !isPause;
    }
}
