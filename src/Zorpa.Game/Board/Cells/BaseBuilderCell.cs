namespace Zorpa;

/// <summary>Makes the bubbles of its list once, then bubbles of any colour.</summary>
public class BaseBuilderCell : ScriptedBuilderCell
{
    public override bool IsSpecialPatternMakeBuilder() => true;

    public override void GenerateBubble(Cell target, CellGrid.ReserveType reserveType)
    {
        if (_makeCount < (MakeUnit?.Bubbles?.Count ?? 0))
        {
            var bubble = BuildNext(target, reserveType);
            bubble.RestoreHigherOrder();
            ReserveBubble(bubble, target);
            return;
        }
        MakeUnit = null;
        base.GenerateBubble(target, reserveType);
    }
}
