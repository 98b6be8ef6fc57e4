namespace Zorpa;

/// <summary>Too few notes are left, and no music box that would play more.</summary>
public sealed class MusicNoteCheckerComponent : GameConditionComponent
{
    public override bool IsConditionSatisfied(params object[] values) =>
        Game.Grid.GetObjectCount(BubbleType.Music) == 0 && IsOutOfReach(Game.Grid.GetObjectCount(BubbleType.MusicNote));
}
