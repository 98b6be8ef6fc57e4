/*
 * Turns leaf cells into plain cells with a leaf object over them, then converts on through
 * QuentaStage_R5. Only the units of the first template go on; without a template the result has
 * one empty grid.
 */
namespace Zorpa;

/// <summary>Leaves were a kind of cell.</summary>
public sealed class QuentaStage_R4 : QuentaDataRevision, IQuentaStageConverter
{
    /// <summary>
    /// Compared by number, as the maps of this revision store it.
    /// </summary>
    private const Cell.CellType Leaf = (Cell.CellType)2;

    public int StageBubbleTypeCount { get; set; }

    public List<Template> Templates { get; set; } = [];

    public MapEditor_BubbleColor FirstSelectColor { get; set; }

    public MapEditor_BubbleColor SecondSelectColor { get; set; }

    public QuentaStage ToQuentaStage() => new QuentaStage_R5
    {
        Revision = Revision,
        StageBubbleTypeCount = StageBubbleTypeCount,
        Templates = [new Template_R5 { Units = Templates.FirstOrDefault()?.Units.ConvertAll(Next) ?? [] }],
        FirstSelectColor = FirstSelectColor,
        SecondSelectColor = SecondSelectColor,
    }.ToQuentaStage();

    public void Clear() => StageBubbleTypeCount = 0;

    /// <summary>
    /// A unit of kind 2 becomes a NONE cell with one Leaf of Value 1; other units keep their kind
    /// and get no object.
    /// </summary>
    private static Unit_R5 Next(Unit unit) => new()
    {
        Pos = unit.Pos,
        CellType = unit.CellType == Leaf ? Cell.CellType.NONE : unit.CellType,
        Bubbles = [.. (unit.Bubbles ?? []).Select(bubble => new QuentaStage_Bubble(bubble))],
        OverCellObjects = unit.CellType == Leaf ? [new QuentaStage_OverCellObject_R5 { OverCellObjectType = OverCellObjectType.Leaf }] : [],
    };
}
