using System.Collections;

namespace Zorpa;

/// <summary>The path-walker goes back over these cells, which are seen again one by one.</summary>
public class ReturnPackManPreviewComponent : SkillPreviewComponent
{
    /// <summary>Seconds for the whole way.</summary>
    private const float RETURN_TIME = 1;

    [Authored] private List<Pos3> _vomitPosList = [];

    public override IEnumerator DoAction(ISkillCaster caster, params object?[] args)
    {
        if (_vomitPosList.Count == 0 || Eater is not { } eater || Board is not { } board) yield break;
        foreach (var place in _vomitPosList)
        {
            var cell = Game.Grid.GetCell(place)!;
            cell.Object.IsActive = true;
            eater.Bubble!.Transform.Position = cell.Transform.Position;
            SoundManager.PlaySfx("sk_gavri_cough");
            yield return Util.WaitForSeconds(RETURN_TIME / _vomitPosList.Count);
        }
        board.RedrawEaterPath(_vomitPosList[^1]);
    }
}
