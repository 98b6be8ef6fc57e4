namespace Zorpa;

/// <summary>The picture of one place of a loop that wheels travel along. It is no place for bubbles.</summary>
public class WheelsRopeCell : Cell
{
    public const string ANIM_RIGHT = "R1";

    /// <summary>Its picture leads down; here it follows the loop.</summary>
    public void SetRopeMoveInfo(BubbleMoveType moveDirection) =>
        Transform.LocalAngle = (moveDirection - BubbleMoveType.DOWN) * 60;

    public void PlayRopeAnim() => PlayAnimation(ANIM_RIGHT);

    /// <summary>It keeps its own colours.</summary>
    public override void SetDefaultColor(Colour color) { }
}
