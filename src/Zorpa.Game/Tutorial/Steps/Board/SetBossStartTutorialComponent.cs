using System.Collections;

namespace Zorpa;

/// <summary>The boss looks out of its hole.</summary>
public sealed class SetBossStartTutorialComponent : TutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        Game.InGameTutorial.Boss?.MoveToNextCellImmediately();
        yield return null;
    }
}
