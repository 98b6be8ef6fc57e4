namespace Zorpa;

/// <summary>For stages that end in another way than by the last ball.</summary>
public class AutoInfinityShooter : AutoShooter
{
    protected override bool HasBalls(int number) => true;

    protected override void ConsumeBall() { }

    protected override void InitCountObj() => ShowUnlimited();
}
