using PB.Stage;

namespace Zorpa;

/// <summary>For stages that end in another way than by the last ball.</summary>
public class InfinityShooter : Shooter
{
    public override void AddBallCount() { }

    public override void AddBallCount(int count) { }

    public override void AddShootingBubbleMapData(IList<PBBubbleBonus> bonuses) { }

    public override void OnClearShootingBubbles() => EndClearCycle();

    protected override bool HasBalls(int number) => true;

    protected override void ConsumeBall() { }

    protected override void InitCountObj() => ShowUnlimited();
}
