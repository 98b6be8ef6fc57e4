namespace Zorpa;

/// <summary>Fills a part of the rainbow gauge.</summary>
public sealed class RainbowGaugeCharge : BaseSkillActionComponent
{
    private EffectIdentifier? _ringFx;

    /// <summary>Percent of a full gauge.</summary>
    [SkillKeyProperty] public int ChargeRatePer;

    /// <summary>Lies around the end of the gauge for as long as the skill lasts.</summary>
    [Authored] public string RingFxName { get; set; } = "";

    /// <summary>Flies from the board to the gauge.</summary>
    [Authored] public string TrailFxName { get; set; } = "";

    /// <summary>Seconds that the trail takes to the gauge.</summary>
    [Authored] public float TrailTime { get; set; }

    public override void OnStartSkillMotion(ISkillCaster caster)
    {
        if (!PopManager.RainbowGauge.Exists()) return;
        _ringFx = EffectFactory.Instance.InstantiateEffect(RingFxName);
        _ringFx.SetPosition(Game.Pops.RainbowStartPos);
        _ringFx.Simulate();
    }

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        if (PopManager.RainbowGauge.Exists()) GaugeTrail.Fly(TrailFxName, Game.Pops.RainbowStartPos, TrailTime);
        Util.DelayedAction(() =>
        {
            Game.Pops.RainbowCount += GetIntKey(caster, nameof(ChargeRatePer)) * Game.RAINBOW_GAUGE / 100;
            PopManager.RainbowGauge?.UpdateUI();
        }, TrailTime);
    }

    public override void DoEndSkill(ISkillCaster caster)
    {
        if (_ringFx.Exists()) EffectFactory.Instance.Collect(_ringFx);
        _ringFx = null;
    }

    /// <summary>A rainbow needs a friend whose place it can take.</summary>
    public override bool IsException(ISkillCaster caster) => GetCellListFromTypeList([BubbleType.Normal]).Count == 0;
}
