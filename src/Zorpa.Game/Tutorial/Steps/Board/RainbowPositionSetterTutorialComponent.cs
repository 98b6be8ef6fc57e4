using System.Collections;

namespace Zorpa;

/// <summary>The next rainbow comes there.</summary>
public sealed class RainbowPositionSetterTutorialComponent : TutorialComponent
{
    [Authored] public Pos3 RainbowPos { get; set; }

    public override IEnumerator DoAction(Pos3? touched)
    {
        PopManager.ReservedPos.Add(RainbowPos);
        yield return null;
    }
}
