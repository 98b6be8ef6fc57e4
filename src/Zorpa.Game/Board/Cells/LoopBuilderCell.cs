/*
 * Walks its unit's list with the inherited index, and leaves the choice to Cell when the list is
 * empty.
 */
namespace Zorpa;

/// <summary>Makes the bubbles of its list over and over.</summary>
public class LoopBuilderCell : ScriptedBuilderCell
{
    public override bool Makes(BubbleType type) => MakeUnit?.Bubbles?.Exists(bubble => bubble.BubbleType == type) ?? false;

    public override void GenerateBubble(Cell target, CellGrid.ReserveType reserveType)
    {
        if (MakeUnit?.Bubbles is not { Count: > 0 } bubbles)
        {
            base.GenerateBubble(target, reserveType);
            return;
        }
        // BuildNext leaves the index past the entry it used: 3 after the last of three, so it
        // wraps here.
        if (_makeCount >= bubbles.Count) _makeCount = 0;
        ReserveBubble(BuildNext(target, reserveType), target);
    }
}
