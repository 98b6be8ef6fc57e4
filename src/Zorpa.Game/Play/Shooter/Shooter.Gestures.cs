/*
 * Chooses the visitor's animation for each event, with a worried variant while few balls are left
 * and the stage isn't won. Pose plays a state and leaves it; Gesture does the same and then starts
 * Rest, which waits for the clip to end and picks what follows. Both share _rest, so a new pose
 * cancels the ending of an older gesture. Boredom has a routine of its own, _boredChcker, which
 * ends in a gesture too.
 */
using System.Collections;

namespace Zorpa;

// How the visitor moves. When few balls are left it is worried in all it does.
public partial class Shooter
{
    protected const string IN_START = "In_Start";
    protected const string IN_IDLE = "In_Idle_Normal";
    protected const string IN_IDLE_WARNING = "In_Idle_Danger";
    protected const string IN_IDLE_NO_BALL = "In_Idle_NoBall";
    protected const string IN_IDLE_WARNING_NO_BALL = "In_Idle_Noball_Danger";
    protected const string IN_BALL_CHANGE = "In_Change";
    protected const string IN_BALL_CHANGE_WARNING = "In_Change_Danger";
    protected const string IN_SHOOT_CENTER = "In_Shoot";
    protected const string IN_SHOOT_LEFT = "In_Shoot_L";
    protected const string IN_SHOOT_RIGHT = "In_Shoot_R";
    protected const string IN_SHOOT_CENTER_WARNING = "In_Shoot_Danger";
    protected const string IN_SHOOT_LEFT_WARNING = "In_Shoot_L_Danger";
    protected const string IN_SHOOT_RIGHT_WARNING = "In_Shoot_R_Danger";
    protected const string IN_BORED = "In_Bored";
    protected const string IN_WIN = "In_Win";
    protected const string IN_LOSE = "In_Lose";
    protected const string IN_HAPPY = "In_Happy";

    private const float BORING_TIME = 10;
    private const float AlmostOver = 0.95f;
    private const float ComingInEnd = 0.1f;

    private Routine? _boredChcker;
    private Routine? _rest;
    private bool _hasWon;

    /// <summary>Few balls are no worry once the stage is won.</summary>
    private bool IsWorried => IsWarning() && !_hasWon;

    public virtual void PlayIdle() => Pose(IsWorried ? IN_IDLE_WARNING : IN_IDLE);

    /// <summary>
    /// A direction other than left or right is shot from the centre.
    /// </summary>
    public void PlayShoot(FireDirection direction) => Gesture((direction, IsWorried) switch
    {
        (FireDirection.LEFT, false) => IN_SHOOT_LEFT,
        (FireDirection.LEFT, true) => IN_SHOOT_LEFT_WARNING,
        (FireDirection.RIGHT, false) => IN_SHOOT_RIGHT,
        (FireDirection.RIGHT, true) => IN_SHOOT_RIGHT_WARNING,
        (_, false) => IN_SHOOT_CENTER,
        (_, true) => IN_SHOOT_CENTER_WARNING,
    });

    /// <summary>Once; afterwards it stands and waits again.</summary>
    public void Gesture(string state)
    {
        // Pose goes first: it stops the previous Rest, and the new one checks that this state is
        // playing.
        Pose(state);
        _rest = Util.Run(Rest(state));
    }

    /// <summary>A hop for what went well.</summary>
    public void Rejoice() => Gesture(IN_HAPPY);

    private static void PlayVoice() => SoundManager.PlaySfx($"{Game.Character.GetGroupId()}_in_start");

    private void ComeIn()
    {
        PlayVoice();
        // Where no entrance is played, EndStart finds no In_Start clip and ends the phase without
        // a delay.
        if (Game.Character.StartInsideView || !_shooter.Exists()) return;
        _shooter.Active();
        Gesture(IN_START);
    }

    /// <summary>The first turn begins when the visitor has nearly come in.</summary>
    private void EndStart()
    {
        if (_shooter.Exists() && _shooter.IsCurrentAnimationName(IN_START))
            EndCycleWithDelay(_shooter.GetCurrentAnimationRemainTime() - ComingInEnd);
        else EndMyCycle();
    }

    private void PlayChange() => Gesture(IsWorried ? IN_BALL_CHANGE_WARNING : IN_BALL_CHANGE);

    /// <summary>Stays until something else is played.</summary>
    private void Pose(string state)
    {
        Util.Stop(_rest);
        _shooter?.PlayAnimation(state);
    }

    private IEnumerator Rest(string state)
    {
        if (!_shooter.Exists() || !_shooter.IsCurrentAnimationName(state)) yield break;
        yield return Util.WaitForSeconds(_shooter.GetCurrentAnimationRemainTime());
        // Asked again after the wait, because another animation may have begun or the visitor may
        // be gone.
        if (!_shooter.Exists() || !_shooter.IsCurrentAnimationName(state)) yield break;
        // Rejoice starts a new Rest, so the winner hops again and again until a Pose such as
        // In_Win takes over.
        if (_hasWon) Rejoice();
        // While its ball does its work it can enjoy the sight.
        else if (_shootBubble.Exists() || IsWorried) PlayIdle();
        else Pose(IN_IDLE_NO_BALL);
    }

    private void StartBoringWait()
    {
        // Stopping the old routine first starts the ten seconds afresh and keeps two from running
        // side by side.
        CancelBoringWait();
        _boredChcker = Util.Run(BoringChecker());
    }

    private void CancelBoringWait() => Util.Stop(_boredChcker);

    private IEnumerator BoringChecker()
    {
        yield return Util.WaitForSeconds(BORING_TIME);
        while (_shooter.Exists() && _shooter.GetCurrentAnimationNormalizedTime() < AlmostOver) yield return null;
        // A clip that is playing gets to 95 percent before this, so boredom doesn't cut it short.
        // A worried visitor doesn't get bored.
        if (!IsWorried) Gesture(IN_BORED);
    }
}
