/*
 * Puts together a list of at most TypeCount colours, and starts the removal of each at its own
 * share of one second.
 */
namespace Zorpa;

/// <summary>Removes some colours one after another within a second, that of the loaded ball first.</summary>
public sealed class BubbleTypeRemove : BaseRemoveSkillComponent
{
    [SkillKeyProperty] public int TypeCount;

    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        var count = GetIntKey(caster, nameof(TypeCount));
        var present = Game.Grid.GetBubbleNormalIdsOnGrid();
        if (count < 1 || present.Count == 0) return;

        var loaded = Game.Shooter.ShootBubbleId;
        // The loaded colour takes one of the places even if none of it is on the board.
        List<BubbleID?> colours = [loaded, .. present.Where(colour => colour != loaded).Draw(count - 1)];
        // Three colours start at 0, 0.5 and 1 second. A single one would divide zero by zero
        // without Max.
        for (var i = 0; i < colours.Count; i++)
            PlayRemoveDelay([.. Game.Grid.CellsOfColor(colours[i])], (float)i / Math.Max(colours.Count - 1, 1));
    }

    public override bool IsException(ISkillCaster caster) => !Game.Grid.GetRandomCellsHasNormalBubble(1).Any();
}
