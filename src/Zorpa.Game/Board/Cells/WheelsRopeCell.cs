namespace Zorpa;

/// <summary>The picture of one place of a loop that wheels travel along. It is no place for bubbles.</summary>
public class WheelsRopeCell : Cell
{
    public const string ANIM_RIGHT = "R1";

    private const string ANIM_GAP = "Default";

    /// <summary>Its picture leads down; here it follows the loop.</summary>
    public void SetRopeMoveInfo(BubbleMoveType moveDirection) =>
        Transform.LocalAngle = (moveDirection - BubbleMoveType.DOWN) * 60;

    public void PlayRopeAnim() => PlayAnimation(ANIM_RIGHT);

    /// <summary>The loop has a gap behind this place, also after the board was hidden for a while.</summary>
    public void EndRope()
    {
        if (_animator.Exists()) _animator.FirstState = ANIM_GAP;
        PlayAnimation(ANIM_GAP);
    }

    /// <summary>It keeps its own colours.</summary>
    public override void SetDefaultColor(Colour color) { }
}
