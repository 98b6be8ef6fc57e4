namespace Zorpa;

/// <summary>Blasts along the line to which the bomb is turned just now. Between two lines it fizzles out.</summary>
public sealed class RotatingLinePopByAngle : LinePop
{
    protected override Pos3Direction AxisOf(Bubble bomb) => Pos3Helper.ToPos3Axis(((bomb.Transform.LocalAngle % 360) + 360) % 360);
}
