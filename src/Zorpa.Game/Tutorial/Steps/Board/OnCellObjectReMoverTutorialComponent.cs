using System.Collections;

namespace Zorpa;

/// <summary>Takes things of some kinds off the board. Nobody has collected them.</summary>
public sealed class OnCellObjectReMoverTutorialComponent : TutorialComponent
{
    [Authored] public List<OnCellObjectType> ObjectTypes { get; set; } = [];

    public override IEnumerator DoAction(Pos3? touched)
    {
        foreach (var thing in ObjectTypes.SelectMany(Game.Grid.GetAllOnCellObject).ToList())
        {
            foreach (var cell in thing.ParentCells) cell.PopCellObject(thing);
            thing.RemoveSelfWithoutMissionUpdate(0);
        }
        yield return null;
    }
}
