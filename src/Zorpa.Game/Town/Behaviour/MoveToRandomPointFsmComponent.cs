/*
 * Picks a destination, walks there one step per frame, and calls StartMoveAction on arrival.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Strolls to another place.</summary>
public sealed class MoveToRandomPointFsmComponent : BasePatternFsmComponent
{
    private const float MIN_MOVE_TIME = 1;

    /// <summary>How often it would like some company.</summary>
    private const float ShareOfVisits = 0.3f;

    public override string State => FsmState.MOVE_TO_RANDOM_POINT;
    public override bool FixedPosition => false;
    protected override int Frequency => 50;

    public override IEnumerator DoFsm()
    {
        // Ends before any step. Desire is 0 by now and that of idling at least 100, so idling
        // comes next.
        if (Home.SuddenlyTutorial?.IsMissionTutorial() ?? false) yield break;
        var start = Character.Host.Clock.GameTime;
        if (Character.Host.Random.NextSingle() < ShareOfVisits) Character.SetDestinationToSomebody();
        // Also covers a visit that led to no destination.
        if (!Character.IsMoving) Character.SetRandomDestination();
        while (Character.IsMoving)
        {
            Character.PlayAnimationUpdate(WalkAnimation);
            yield return null;
            Character.UpdateMove();
        }
        // Nobody marches on the spot.
        Character.PlayAnimationUpdate(IdleAnimation);
        // A walk of 0.3 seconds is followed by 0.7 of standing; without any destination it stands
        // for the whole second.
        var rest = MIN_MOVE_TIME - (float)(Character.Host.Clock.GameTime - start);
        if (rest > 0) yield return Util.WaitForSeconds(rest);
        Character.StartMoveAction();
    }
}
