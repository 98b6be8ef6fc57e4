/*
 * Plays the sound and start animation of the record to beat, then closes itself when that
 * animation's time is over.
 */
namespace Zorpa;

/// <summary>The record to beat, when a challenge begins.</summary>
[Bundleable("Ingame_Record")]
public partial class InGameSolvaneRecord : BaseUI
{
    public const string Default_Animation = "Default";
    public const string Start_Animation = "Start";

    public void PlayRecordAnimation()
    {
        SoundManager.PlaySfx("challenge_in_record");
        PlayAnimation(Start_Animation);
        // Asked after PlayAnimation, so that the time is that of the start animation.
        Util.DelayedAction(() => UIManager.Close(this), GetCurrentAnimationTime());
    }
}
