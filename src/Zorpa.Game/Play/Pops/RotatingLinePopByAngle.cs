namespace Zorpa;

/// <summary>Blasts along the line to which the bomb has turned. Between two lines it fizzles out.</summary>
public sealed class RotatingLinePopByAngle : LinePop
{
    /// <summary>A quick shot finds it still swinging.</summary>
    public override void Bomb(Bubble bubble, float delay)
    {
        bubble.ComeToRest();
        base.Bomb(bubble, delay);
    }

    protected override Pos3Direction AxisOf(Bubble bomb) => Pos3Helper.ToPos3Axis(((bomb.AngleAtRest % 360) + 360) % 360);
}
