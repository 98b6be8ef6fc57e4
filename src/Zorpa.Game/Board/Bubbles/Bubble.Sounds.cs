/*
 * Picks the sound of a popping or burning bubble by its kind; the two public methods differ only
 * in the fallback that they hand to PlaySound.
 */
namespace Zorpa;

public partial class Bubble
{
    public virtual void PlayPopSound() => PlaySound("bubble_pop_basic");

    public virtual void PlayBurnSound() => PlaySound("bubble_burn");

    /// <param name="usual">For all kinds that have no sound of their own.</param>
    private void PlaySound(string usual)
    {
        // Music goes by the lives left at this moment: 2 plays pop_01, 0 plays pop_03, and 3 plays
        // nothing.
        var sound = BubbleType switch
        {
            BubbleType.Box => "bubble_box",
            BubbleType.Chain or BubbleType.Lock or BubbleType.LockChain => "bubble_chain",
            BubbleType.Ice => "bubble_ice",
            BubbleType.Milk => "bubble_milk",
            BubbleType.MusicNote => "bubble_note_pop",
            BubbleType.Music => Life switch
            {
                0 => "bubble_musicbox_pop_03",
                1 => "bubble_musicbox_pop_02",
                2 => "bubble_musicbox_pop_01",
                _ => null,
            },
            BubbleType.RainbowBomb or BubbleType.Plus or BubbleType.Candybox => null,
            _ => usual,
        };
        // Null means silence, not the usual sound.
        if (sound is not null) SoundManager.PlaySfx(sound);
    }
}
