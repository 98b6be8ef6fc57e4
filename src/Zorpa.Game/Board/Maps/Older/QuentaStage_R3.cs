/*
 * Wraps its units in a single template and hands them to QuentaStage_R4, which continues the
 * conversion.
 */
namespace Zorpa;

/// <summary>Every cell has its bubbles. There is only one grid.</summary>
public sealed class QuentaStage_R3 : QuentaDataRevision, IQuentaStageConverter
{
    public int StageBubbleTypeCount { get; set; }

    public List<Unit_R3> Units { get; set; } = [];

    /// <summary>
    /// This is the unit's own list, not a copy, so callers can fill it; null when no unit lies
    /// there. The first unit counts if several share a position.
    /// </summary>
    public List<QuentaStage_Bubble_R3>? GetBubbles(Pos3 position) => Units.Find(unit => unit.Pos == position)?.Bubbles;

    /// <summary>
    /// True for a unit without bubbles too.
    /// </summary>
    public bool HasBubble(Pos3 position) => Units.Exists(unit => unit.Pos == position);

    public QuentaStage ToQuentaStage() => new QuentaStage_R4
    {
        Revision = Revision,
        StageBubbleTypeCount = StageBubbleTypeCount,
        Templates = [new Template { Units = Units.ConvertAll(unit => unit.ToUnit()) }],
    }.ToQuentaStage();

    public void Clear()
    {
        StageBubbleTypeCount = 0;
        foreach (var unit in Units) unit.Clear();
        Units.Clear();
    }
}
