/*
 * Switches highlights and colours for many cells at once by passing each call on to the cells
 * concerned. Item highlights go only to cells that are skill targets, tutorial highlights to
 * listed places or to the whole board without builders, and colours to every cell. Nothing is
 * remembered here about which cells were changed, so each restoring call selects its cells anew.
 */
namespace Zorpa;

public partial class Cell
{
    // Board-wide highlights: what an item can hit, what a tutorial speaks of, and the cells' colour.
    public partial class CellGrid
    {
        /// <summary>
        /// Evaluated afresh on each use: a cell that stopped being a target after it was pulled up
        /// is not reached by the later reset.
        /// </summary>
        private IEnumerable<Cell> SkillTargets => CellMap.Values.Where(cell => cell.IsSkillTarget());

        public void PullUpToSelectLayer(SkillTargetType targetType)
        {
            foreach (var cell in SkillTargets) cell.PullUpToSelectLayer();
        }

        public void ResetSelectAnimation(SkillTargetType targetType)
        {
            foreach (var cell in SkillTargets) cell.RestoreDefaultAnim();
        }

        public void ResetSelectAnimationExceptFirst(SkillTargetType targetType)
        {
            foreach (var cell in SkillTargets) cell.RestoreDefaultAnimExceptFirst();
        }

        public void ResetSelectLayer()
        {
            foreach (var cell in SkillTargets) cell.ResetSelectLayer();
        }

        /// <summary>Marks the cell that an item would hit.</summary>
        public void PlaySelectItemAnimation(Pos3 pos) => GetSkillTarget(pos)?.PlaySelectItemAnim();

        /// <summary>
        /// Needs the same place that was marked, since the marked cell isn't stored.
        /// </summary>
        public void ResetSelectItemLayer(Pos3 pos) => GetSkillTarget(pos)?.RestoreDefaultAnimTutorial();

        public void ResetSelectItemLayerExceptFirst(Pos3 pos) => GetSkillTarget(pos)?.RestoreDefaultAnimExceptFirst();

        public void PullUpToTutorialEmphasis(List<Pos3> pos3List)
        {
            // Places outside the board are skipped.
            foreach (var pos in pos3List) GetCell(pos)?.PullUpToTutorial();
        }

        public void RestoreTutorialEmphasis(List<Pos3> pos3List)
        {
            // Takes the same list that was pulled up; a place left out of it keeps its emphasis.
            foreach (var pos in pos3List) GetCell(pos)?.RestoreTutorial();
        }

        /// <summary>The whole board without its builders.</summary>
        public void PullUpToTutorialEmphasis()
        {
            foreach (var cell in CellMap.Values)
            {
                // The restoring counterpart leaves out builders by the same test, so both must
                // change together.
                if (!cell.IsBuilder()) cell.PullUpToTutorial();
            }
        }

        public void RestoreTutorialEmphasis()
        {
            foreach (var cell in CellMap.Values)
            {
                if (!cell.IsBuilder()) cell.RestoreTutorial();
            }
        }

        /// <summary>For a while.</summary>
        public void SetCellColor(Colour color)
        {
            foreach (var cell in CellMap.Values) cell.SetCellColor(color);
        }

        public void SetCellDefaultColor(Colour color)
        {
            // Sets the colour kept as the cell's default, apart from the passing one of
            // SetCellColor.
            foreach (var cell in CellMap.Values) cell.SetDefaultColor(color);
        }

        public void RestoreCellColor()
        {
            foreach (var cell in CellMap.Values) cell.RestoreColor();
        }

        /// <summary>
        /// Null both for a place without a cell and for a cell that is no target, so the callers
        /// above then do nothing.
        /// </summary>
        private Cell? GetSkillTarget(Pos3 pos) => GetCell(pos) is { } cell && cell.IsSkillTarget() ? cell : null;
    }
}
