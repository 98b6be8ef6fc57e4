using System.Collections;

namespace Zorpa;

/// <summary>There are no rainbows in this stage.</summary>
public sealed class RainbowHiderComponent : TutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        Game.Pops.RainbowCount = int.MinValue;
        PopManager.RainbowGauge?.Object.IsActive = false;
        yield return null;
    }
}
