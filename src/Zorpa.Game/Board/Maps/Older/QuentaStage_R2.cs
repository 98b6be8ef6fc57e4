/*
 * Joins the separate lists by position into the units of a QuentaStage_R3, which then takes the
 * map through the later revisions.
 */
namespace Zorpa;

/// <summary>Cells and bubbles lay in lists of their own.</summary>
public sealed class QuentaStage_R2 : QuentaDataRevision, IQuentaStageConverter
{
    public int StageBubbleTypeCount { get; set; }

    public List<QuentaStage_Cell_R2> Cells { get; set; } = [];

    public List<QuentaStage_Layer_R2> Layers { get; set; } = [];

    public QuentaStage ToQuentaStage()
    {
        var next = new QuentaStage_R3
        {
            Revision = Revision,
            StageBubbleTypeCount = StageBubbleTypeCount,
            Units = Cells.ConvertAll(cell => new Unit_R3 { Pos = cell.Pos, CellType = cell.CellType }),
        };
        // GetBubbles hands out the unit's own list, so adding to it fills the unit. A layer where
        // no cell lies gets null and is dropped; two layers at one position are joined in order.
        foreach (var layer in Layers) next.GetBubbles(layer.Pos)?.AddRange(layer.Bubbles.Select(bubble => new QuentaStage_Bubble_R3(bubble)));
        return next.ToQuentaStage();
    }

    public void Clear()
    {
        StageBubbleTypeCount = 0;
        Cells.Clear();
        foreach (var layer in Layers) layer.Bubbles.Clear();
        Layers.Clear();
    }
}
