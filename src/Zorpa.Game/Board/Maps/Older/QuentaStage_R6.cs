/*
 * Makes the present QuentaStage from the first template, giving paths their names and joining the
 * two colours into one list. Earlier revisions end their conversion here.
 */
namespace Zorpa;

/// <summary>Paths were known by their place in the list, and the first two balls had members of their own.</summary>
public class QuentaStage_R6 : QuentaDataRevision, IQuentaStageConverter
{
    private static readonly string[] PathKeys = ["Cyan", "Magenta", "Green", "Red", "Blue"];

    /// <summary>
    /// Stays 0 for maps that come from R5, which has no number to pass on.
    /// </summary>
    public int StageId { get; set; }

    public int StageBubbleTypeCount { get; set; }

    public List<Template> Templates { get; set; } = [];

    public MapEditor_BubbleColor FirstSelectColor { get; set; }

    public MapEditor_BubbleColor SecondSelectColor { get; set; }

    public QuentaStage ToQuentaStage()
    {
        var first = Templates.FirstOrDefault() ?? new Template();
        // Zip stops at the shorter side: three paths become Cyan, Magenta and Green, and a sixth
        // keeps the key it has. The names are written into this map's own path objects, which the
        // new stage shares.
        foreach (var (path, key) in first.CellPathList.Zip(PathKeys)) path.PathKey = key;
        var stage = new QuentaStage
        {
            Revision = Revision,
            StageNo = StageId,
            StageBubbleTypeCount = StageBubbleTypeCount,
            Templates = [new Template { Units = [.. first.Units], CellPathList = [.. first.CellPathList] }],
            SelectedColor = [FirstSelectColor, SecondSelectColor],
        };
        // Needs the templates in place, as it counts their units.
        stage.UpdateTypeCount();
        return stage;
    }

    public void Clear()
    {
        StageBubbleTypeCount = 0;
        foreach (var template in Templates) template.Clear();
        Templates.Clear();
    }
}
