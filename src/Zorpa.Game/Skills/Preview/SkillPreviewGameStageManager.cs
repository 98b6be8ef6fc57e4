using System.Collections;

namespace Zorpa;

/// <summary>Knows the board on which a visitor shows its skill.</summary>
public class SkillPreviewGameStageManager : MainGameStageManager
{
    /// <summary>Steps for which a boss that was hit is left to itself.</summary>
    private const int HitSteps = 20;

    private PathView? _path;
    private Snake? _snake;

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

    /// <summary>A boss comes, who only moves when it is told to.</summary>
    public void SpawnSnake()
    {
        _snake = QuentaResources.OnCellObject(OnCellObjectType.Boss, $"{OnCellObjectType.Boss}")!.Need<Snake>();
        _snake.GamePause();
    }

    public void SnakeDown()
    {
        _snake?.MoveToNextCellImmediately();
        _snake?.MoveToNextCellImmediately();
    }

    public void SnakeDamage()
    {
        if (_snake is not { } snake) return;
        snake.MoveToPrevCellImmediately();
        snake.MoveToPrevCellImmediately();
        snake.GameResume();
        snake.MoveBackInPreview();
        snake.TakeDamageAnimation();
        Util.DelayedAction(snake.GamePause, HitSteps * Clock.StepSeconds);
    }

    public void SnakeRecover() => SnakeDown();

    public sealed class StageMapData
    {
        public string MapRawData { get; set; } = "";
    }
}
