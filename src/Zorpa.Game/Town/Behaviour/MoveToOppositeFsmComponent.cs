using System.Collections;

namespace Zorpa;

/// <summary>Walks away from somebody into whom it has run.</summary>
public sealed class MoveToOppositeFsmComponent : BaseFsmComponent
{
    private const int Tries = 20;

    /// <summary>Seconds until it has made up its mind.</summary>
    private const float Surprise = 0.6f;

    public override string State => FsmState.MOVE_TO_OPPOSITE;
    public override bool FixedPosition => false;

    public override IEnumerator DoFsm()
    {
        Character.Stop();
        Character.PlayAnimationUpdate(IdleAnimation);
        yield return Util.WaitForSeconds(Surprise);
        if (!FindWayOut()) yield break;
        while (Character.IsMoving)
        {
            Character.PlayAnimationUpdate(WalkAnimation);
            yield return null;
            Character.UpdateMove();
        }
        Character.StartMoveAction();
    }

    /// <summary>Chosen before the first step, or it would turn here and there on the spot.</summary>
    private bool FindWayOut()
    {
        for (var tries = Tries; tries > 0; tries--)
        {
            Character.SetRandomDestination();
            if (Character.IsMoving && Character.IsValidOppositeDirection) return true;
        }
        Character.Stop();
        return false;
    }
}
