namespace Zorpa;

/// <summary>The picture of one place of a loop that wheels travel along. It is no place for bubbles.</summary>
public class WheelsRopeCell : Cell
{
    public const string ANIM_RIGHT = "R1";
}
