namespace Zorpa;

public partial class Cell
{
    /// <summary>The board of a bingo. After each pop it looks for lines of lit marks.</summary>
    public class BingoCellGrid : CellGrid
    {
        public override void OnPostPop()
        {
            List<BingoCell> marks = [.. CellMap.Values.Select(cell => cell.GetBingoCell()).OfType<BingoCell>()];
            foreach (var mark in marks) mark.CheckCollect(marks);
            foreach (var axis in BingoCell.Axes) SweepLines(marks, axis);
            foreach (var mark in marks) mark.CollectBingo();
            EndMyCycle();
        }

        /// <summary>A light runs along each line that is complete.</summary>
        private static void SweepLines(List<BingoCell> marks, Pos3Direction axis)
        {
            foreach (var line in marks.GroupBy(mark => mark.Pos3.LineAlong(axis)))
            {
                if (!line.All(mark => mark.IsActive)) continue;
                List<Pos3> places = [.. line.Select(mark => mark.Pos3).OrderBy(place => (place.x, place.z))];
                SoundManager.PlaySfx("bubble_bingo");
                PopManager.PlayTrail(EffectIdentifier.BINGO_TRAIL, places[0], places[^1], delay: 0);
            }
        }
    }
}
