using System.Collections;

namespace Zorpa;

/// <summary>The next notes that a music box sends out go there.</summary>
public sealed class MusicNoteArrangeTutorialComponent : OnCellObjectReArrangeTutorialComponent
{
    public override IEnumerator DoAction(Pos3? touched)
    {
        LifeGenerateBubble.ReservedPos.AddRange(ArrangePosList);
        yield return null;
    }
}
