/*
 * Rebuilds the units of the first template in the present form and passes them to QuentaStage_R6
 * with the colours.
 */
namespace Zorpa;

/// <summary>Objects lie over cells, and the map tells how it is played.</summary>
public sealed class QuentaStage_R5 : QuentaDataRevision, IQuentaStageConverter
{
    public int StageBubbleTypeCount { get; set; }

    /// <summary>
    /// Stays behind in the conversion, since QuentaStage_R6 has no place for it.
    /// </summary>
    public GameMode StageGameMode { get; set; }

    /// <summary>
    /// With none, the result still has one template, without units.
    /// </summary>
    public List<Template_R5> Templates { get; set; } = [];

    public MapEditor_BubbleColor FirstSelectColor { get; set; }

    public MapEditor_BubbleColor SecondSelectColor { get; set; }

    public QuentaStage ToQuentaStage() => new QuentaStage_R6
    {
        Revision = Revision,
        StageBubbleTypeCount = StageBubbleTypeCount,
        Templates = [new Template { Units = Templates.FirstOrDefault()?.Units.ConvertAll(unit => unit.ToUnit()) ?? [] }],
        FirstSelectColor = FirstSelectColor,
        SecondSelectColor = SecondSelectColor,
    }.ToQuentaStage();

    public void Clear() => StageBubbleTypeCount = 0;
}
