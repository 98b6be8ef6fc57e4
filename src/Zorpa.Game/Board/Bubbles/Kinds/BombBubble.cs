namespace Zorpa;

/// <summary>What all bombs show: a sound, an explosion, and a trail to the rainbow gauge. What they destroy is in their materials.</summary>
/// <param name="sound">Whether it pops or burns.</param>
/// <param name="explosion">Name of an effect.</param>
public abstract class BombBubble(string sound, string? explosion = null) : Bubble
{
    private const float ExplosionTime = 1;

    public override void PlayPopSound() => SoundManager.PlaySfx(sound);

    public override void PlayBurnSound() => SoundManager.PlaySfx(sound);

    public override void PlayPop()
    {
        PlayPopSound();
        PlayAnimation(BubbleAnimation.Pop(Life));
        Explode();
    }

    public override void PlayBurn()
    {
        PlayBurnSound();
        PlayAnimation(BubbleAnimation.Burn(Life));
        Explode();
    }

    private void Explode()
    {
        if (explosion is not null)
        {
            var effect = TakeEffect(explosion);
            // A line bomb has turned, and clears the line that it points along.
            effect.Transform.Rotation = Transform.Rotation;
            effect.SimulateNCollect(ExplosionTime);
        }
        PlayRainbowTrail();
    }
}
