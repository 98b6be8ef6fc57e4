using System.Collections;

namespace Zorpa;

/// <summary>Knows the board on which a visitor shows its skill.</summary>
public class SkillPreviewGameStageManager : MainGameStageManager
{
    private PathView? _path;

    public override IEnumerator GetMapData()
    {
        var map = QuentaResources.SkillPreviewMap(SkillPreviewGame.CharacterId) ?? throw new InvalidOperationException(
            "There is no board for previews; add skill_preview_map_01 to content/previews.");
        Stage = PBParser.ToQuentaStage(ObjectMapper.Read<StageMapData>(map)!.MapRawData);
        EndMyCycle();
        yield return null;
    }

    public override void OnGameStart() => EndMyCycle();

    /// <summary>Shows where a path-walker goes from there: the first way of the board, whoever walks.</summary>
    public void RedrawEaterPath(Pos3 start)
    {
        _path?.Remove();
        _path = new PathView(Game.Grid.GetFirstBubbleMovePath() ?? [], start);
        _path.Show();
    }

    public sealed class StageMapData
    {
        public string MapRawData { get; set; } = "";
    }
}
