/*
 * Plays ticks and an animation for the balls that a continue adds. PlayEffect starts the ticks for
 * whatever number it gets, then looks up the animation in PresentationOf and stops there if it
 * finds none. CountsUp makes the same lookup, so a caller can ask beforehand.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Counts up the balls that a continue brings. Only for some numbers there is something to see.</summary>
[Bundleable("Ingame_BubbleCount")]
public partial class InGameBubbleCount : BaseUI
{
    private const float FirstTick = 2;
    private const float TickInterval = 0.2f;

    public static bool CountsUp(int count) => PresentationOf(count) is not null;

    public void PlayEffect(int count)
    {
        PlaySound(count);
        if (PresentationOf(count) is not var (state, length) || _animator is not { } animator) return;
        animator.Object.IsActive = true;
        animator.Play(state);
        // The shooter is told only here, after the animation; a number without one, or a missing
        // animator, never gets this far.
        Util.DelayedAction(() =>
        {
            animator?.Object.IsActive = false;
            Game.Shooter.OnCount();
        }, length);
    }

    /// <summary>One tick for each ball.</summary>
    public static void PlaySound(int count) => Util.Run(Tick(count));

    /// <summary>
    /// For 5 the ticks come about 2.0, 2.2, 2.4, 2.6 and 2.8 seconds after the start, within the
    /// 2.9 of its animation. Zero or less gives none.
    /// </summary>
    private static IEnumerator Tick(int count)
    {
        yield return Util.WaitForSeconds(FirstTick);
        for (; count > 0; count--)
        {
            SoundManager.PlaySfx("item_bubblecount_number");
            yield return Util.WaitForSeconds(TickInterval);
        }
    }

    private static (string State, float Length)? PresentationOf(int count) => count switch
    {
        3 => ("Start1", 2.6f),
        5 => ("Start2", 2.9f),
        7 => ("Start3", 3),
        _ => null,
    };
}
