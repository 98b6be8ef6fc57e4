namespace Zorpa;

// What is seen when a bubble pops, and what flies from it.
public partial class Bubble
{
    public const float POP_EFFECT_PLAY_TIME = 1.5f;

    private const float CoinDelay = 0.5f;
    private const string BombTrail = "Ingame_BombTrail";

    /// <summary>How it bursts, or the pop of the lives that it has left.</summary>
    protected virtual string PopClip => BubbleAnimation.Pop(Life);

    protected virtual string BurnClip => BubbleAnimation.Burn(Life);

    public virtual void PlayPop()
    {
        PlayPopSound();
        PlayAnimation(PopClip);
        PlayBurst();
    }

    /// <summary>Drops of its colour fly around.</summary>
    public void PlayBurst()
    {
        if (TrailColor == MissionTrailColor.None) return;
        var effect = TakeEffect($"{EffectIdentifier.POP_EFFECT}_{TrailColor}");
        effect.Transform.LocalAngle = RandomHelper.Random(0, 360);
        effect.SimulateNCollect(POP_EFFECT_PLAY_TIME);
    }

    public void PlayPopImmediately() => PlayPop();

    public virtual void PlayBurn()
    {
        PlayBurnSound();
        PlayAnimation(BurnClip);
    }

    public void PlayRainbowEffect(float delayTime)
    {
        if (BubbleType != BubbleType.RainbowBomb) ShowLater(EffectIdentifier.RAINBOW_POP_EFFECT, delayTime);
    }

    public void PlaySuperBombEffect(float delayTime)
    {
        if (BubbleType == BubbleType.Normal) ShowLater(EffectIdentifier.SUPERBOMB_POP_EFFECT, delayTime);
    }

    /// <summary>What a bomb sends to the rainbow gauge.</summary>
    public void PlayRainbowTrail()
    {
        var time = RandomHelper.Random(0.3f, 0.6f) * Game.ActionTimeScale;
        var effect = TakeEffect(BombTrail);
        effect.SimulateNCollect((time + 0.5f) * Game.ActionTimeScale);
        effect.Object.Get<MissionTrail>()?.Move(Game.Pops.RainbowStartPos, time);
        Util.DelayedAction(RenewGauge, time);
        SoundManager.PlaySfx("sb_rainbow_count");
    }

    /// <summary>The coins that a bomb is worth when the stage is won.</summary>
    public void SpawnClearCoin(float delayTime, PopType popType)
    {
        var isWorthCoins = IsSpecialBomb() || popType == PopType.InfluenceAroundPop && BubbleType == BubbleType.Normal;
        if (!isWorthCoins) return;
        var count = MasterData.GetClearBonusCoinOfBubbleType(BubbleType);
        DelayedAction(() =>
        {
            for (var i = 0; i < count; i++) SpawnCoin();
        }, popType == PopType.NoAroundPop ? delayTime : delayTime + CoinDelay);
    }

    private static void RenewGauge() => Game.UI.RenewRainbowAndMission();

    private void SpawnCoin()
    {
        var effect = TakeEffect(EffectIdentifier.COIN_EFFECT);
        if (effect.Object.Get<ClearCoin>() is not { } coin) return;
        effect.SimulateNCollect(coin.MoveTime + coin.StartTime);
        coin.Initialize();
        coin.Move();
    }

    private void ShowLater(string effectName, float delayTime) =>
        DelayedAction(() => TakeEffect(effectName).SimulateNCollect(POP_EFFECT_PLAY_TIME), delayTime);

    /// <summary>An effect that stands where the bubble is and waits to be started.</summary>
    protected EffectIdentifier TakeEffect(string name)
    {
        var effect = EffectFactory.Instance.InstantiateEffect(name);
        effect.SetPosition(Transform.Position);
        return effect;
    }
}
