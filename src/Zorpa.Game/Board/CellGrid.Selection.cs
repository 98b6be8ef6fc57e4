/*
 * Takes the calls for selection, tutorial emphasis and cell colours with empty bodies, so they
 * return at once and can come in any order, with or without their counterparts.
 */
namespace Zorpa;

public partial class Cell
{
    public partial class CellGrid
    {
        public void PullUpToSelectLayer(SkillTargetType targetType) { }

        public void ResetSelectAnimation(SkillTargetType targetType) { }

        public void ResetSelectAnimationExceptFirst(SkillTargetType targetType) { }

        public void ResetSelectLayer() { }

        public void PlaySelectItemAnimation(Pos3 pos) { }

        public void ResetSelectItemLayer(Pos3 pos) { }

        public void ResetSelectItemLayerExceptFirst(Pos3 pos) { }

        public void PullUpToTutorialEmphasis(List<Pos3> pos3List) { }

        public void RestoreTutorialEmphasis(List<Pos3> pos3List) { }

        public void PullUpToTutorialEmphasis() { }

        public void RestoreTutorialEmphasis() { }

        /// <summary>
        /// Doesn't reach Cell.SetCellColor, so the tint of each cell stays as it is.
        /// </summary>
        public void SetCellColor(Colour color) { }

        public void SetCellDefaultColor(Colour color) { }

        public void RestoreCellColor() { }
    }
}
