/*
 * Stops the visitor, lets it speak one fixed line, holds that for InteractionTime seconds and then
 * ends, which leaves the next choice to MainFsm.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Finds a decoration closed.</summary>
public sealed class CloseDecoFsmComponent : BaseFsmComponent
{
    private const string ANIM_NAME = "Bad", MESSAGE_KEY = "#deco_close";

    public override string State => FsmState.CLOSE_DECO;

    public override IEnumerator DoFsm()
    {
        StandStill();
        Speak(ANIM_NAME, MESSAGE_KEY);
        yield return Util.WaitForSeconds(InteractionTime);
        Character.ShowMissionEmotion();
    }
}
