/*
 * Turns each line bomb on the grid to local angle zero when the step acts, then waits one frame.
 */
using System.Collections;

namespace Zorpa;

/// <summary>All line bombs point the same way.</summary>
public sealed class LineBombDirectionSetterComponent : TutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        foreach (var bomb in Game.Grid.GetBubbleByType(BubbleType.LineBomb).OfType<Bubble>()) bomb.Transform.LocalAngle = 0;
        yield return null;
    }
}
