using System.Collections;

namespace Zorpa;

/// <summary>Holds the stage's map, builds the board from it, and sees to it that there is always a useful shot.</summary>
public partial class MainGameStageManager : BaseActor
{
    public const int MIN_BUBBLE_TYPE_COUNT = 5;
    public const int MAX_BUBBLE_TYPE_COUNT = 8;

    /// <summary>Ways to lose, of which only some modes have any.</summary>
    protected readonly List<GameConditionComponent> _loseCondition = [];

    public static int MaxType => Game.Stage.StageBubbleTypeCount;

    /// <summary>Null until the map has arrived, and when none comes.</summary>
    public QuentaStage? Stage { get; set; }

    /// <summary>Colours in play.</summary>
    public int StageBubbleTypeCount { get; set; }

    public void IncreaseMaxType() => StageBubbleTypeCount++;

    /// <summary>Fetches the stage's map. There is none either for a stage that can't be played.</summary>
    public virtual IEnumerator GetMapData()
    {
        if (Game.Shooter is not InfinityShooter && Game.StageBalanceInfo.StageBalance.BallCount <= 0)
        {
            Debug.LogError(StageManager.GetStageApi(), "has no balls; its balance needs a ball_count above 0.");
            yield break;
        }
        var isAnswered = false;
        StageManager.RequestMapRawData(map => (Stage, isAnswered) = (map, true));
        while (!isAnswered) yield return null;
        EndMyCycle();
    }

    public override void OnReadyToStart()
    {
        BuildBoard(Stage!);
        EndMyCycle();
    }

    public override void OnReady() => EndMyCycle();

    public override void OnWaitForFire()
    {
        if (EnableShootableCells() && _loseCondition.Exists(condition => condition.IsConditionSatisfied())) LoseGoal();
        EndMyCycle();
    }
}
