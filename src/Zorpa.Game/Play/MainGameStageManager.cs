namespace Zorpa;

/// <summary>Holds the stage's map and builds the board from it.</summary>
public class MainGameStageManager : BaseActor
{
    public const int MIN_BUBBLE_TYPE_COUNT = 5;
    public const int MAX_BUBBLE_TYPE_COUNT = 8;

    public static int MaxType => Game.Stage.StageBubbleTypeCount;

    public QuentaStage? Stage { get; set; }

    /// <summary>Colours in play.</summary>
    public int StageBubbleTypeCount { get; set; }
}
