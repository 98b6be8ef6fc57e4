namespace Zorpa;

/// <summary>Remembers the board the first time, and brings it back whenever it comes again.</summary>
public class RestoreGrid : SkillPreviewComponent
{
    private List<RestoreInfo> _restoreInfos = [];

    public override void Init() => _restoreInfos = [];

    protected override void Act()
    {
        if (Game.Grid is Cell.SkillPreviewCellGrid grid)
        {
            if (_restoreInfos.Count == 0) _restoreInfos = grid.GetGridInfos();
            else _restoreInfos.ForEach(grid.Restore);
        }
        UIManager.ShowUI<CharacterSkillGauge>();
    }
}
