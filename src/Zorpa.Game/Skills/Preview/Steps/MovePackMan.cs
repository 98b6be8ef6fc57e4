namespace Zorpa;

/// <summary>The path-walker is seen there. For the board it stays where it was.</summary>
public class MovePackMan : SkillPreviewComponent
{
    [Authored] private Pos3 _destPos;

    protected override void Act()
    {
        if (Eater is not { } eater || Game.Grid.GetCell(_destPos) is not { } goal) return;
        eater.Bubble!.Transform.Position = goal.Transform.Position;
        Board?.RedrawEaterPath(_destPos);
    }
}
