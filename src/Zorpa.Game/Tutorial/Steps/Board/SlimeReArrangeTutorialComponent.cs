/*
 * Builds one slime of the authored type and makes the listed cells its parents.
 */
using System.Collections;

namespace Zorpa;

/// <summary>A slime lies over these cells.</summary>
public sealed class SlimeReArrangeTutorialComponent : OnCellObjectReArrangeTutorialComponent
{
    [Authored] public SLIME_TYPE SlimeType { get; set; }

    public override IEnumerator DoAction(Pos3? touched)
    {
        // Without a slime nothing changes; OfType drops positions where GetCell gives null.
        if (SlimeBuilder.BuildSlime(SlimeType) is { } slime)
            foreach (var cell in ArrangePosList.Select(Game.Grid.GetCell).OfType<Cell>()) slime.AddParent(cell);
        yield return null;
    }
}
