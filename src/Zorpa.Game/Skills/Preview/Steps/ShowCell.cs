/*
 * Switches the objects of the listed cells on, or off where HideCell overrides IsShown; places
 * without a cell are skipped.
 */
namespace Zorpa;

public class ShowCell : SkillPreviewComponent
{
    [Authored] private List<Pos3> _targetPosList = [];

    protected virtual bool IsShown => true;

    protected override void Act()
    {
        if (Game.Instance is not SkillPreviewGame) return;
        foreach (var place in _targetPosList) Game.Grid.GetCell(place)?.Object.IsActive = IsShown;
    }
}
