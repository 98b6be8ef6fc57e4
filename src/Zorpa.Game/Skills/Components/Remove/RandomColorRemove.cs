namespace Zorpa;

/// <summary>Removes all friends of one colour, whichever it is.</summary>
public sealed class RandomColorRemove : BaseRemoveSkillComponent
{
    public override void DoAction(ISkillCaster caster, params object?[] args)
    {
        var friends = Game.Grid.AllBubbles.Where(bubble => bubble.BubbleType == BubbleType.Normal);
        if (friends.Select(bubble => bubble.ID).Distinct().Draw(1) is [var colour]) PlayRemove(caster, Game.Grid.CellsOfColor(colour));
    }
}
