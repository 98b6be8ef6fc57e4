/*
 * Holds the drag pose with the mission emotion shown; the steps never end by themselves, so
 * letting go has to ask for another state.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Dangles from a finger.</summary>
public sealed class DragFsmComponent : BaseFsmComponent
{
    private const string DragAnimation = "Drag";

    public override string State => FsmState.DRAG;

    public override IEnumerator DoFsm()
    {
        StandStill();
        Character.PlayAnimation(DragAnimation);
        Character.ShowMissionEmotion();
        yield return Forever;
    }
}
