namespace Zorpa;

/// <summary>The board of a stage in which a boss creeps towards a flower pot, and has to be beaten before it is there.</summary>
public class SnakeStageManager : MainGameStageManager
{
    /// <summary>Two cells to creep over, and one for the pot.</summary>
    private const int ShortestWay = 3;

    /// <summary>Seconds from one piece of the shown way to the next, when it goes again.</summary>
    private const float FadeInterval = 0.1f;

    private Snake _snake = null!;

    public SnakeBalance Balance { get; private set; } = new();

    /// <summary>How much stronger every hit is, while a skill makes it so.</summary>
    public float DamageMultiplier { get; set; } = 1;

    public override void OnReadyToStart()
    {
        base.OnReadyToStart();
        Balance = SnakeBalance.Read(Game.StageBalanceInfo.StageBalance.SnakeValues);
        SpawnSnake();
        FillInvisibleBubble();
    }

    public override void OnGameStart() => DrawSnakePath();

    public override void AddBallCount(int count)
    {
        base.AddBallCount(count);
        _snake.AddBallCount(count);
    }

    public override void OnGameLose() => _snake.OnGameLose();

    public override void OnGameForceLose() => _snake.OnGameLose();

    public override void OnGamePause() => _snake.GamePause();

    public override void OnGameResume() => _snake.GameResume();

    public override void OnGameContinue()
    {
        UIManager.ShowUI<InGameBossContinueFx>()?.PlayContinueEffect(_lastContinueCount);
        _snake.OnGameContinue();
    }

    public override bool IsWaitForStageObject() => _snake.IsContinue;

    public void SpawnSnake()
    {
        if (Snake.Way is not { Count: >= ShortestWay } way || way.Exists(place => !Game.Grid.GetCell(place).Exists()))
            throw new InvalidDataException($"The boss needs a way of at least {ShortestWay} cells that begins at an {Cell.CellType.INVISIBLE} one.");
        _snake = QuentaResources.OnCellObject(OnCellObjectType.Boss, $"{OnCellObjectType.Boss}")!.Need<Snake>();
        Game.InGameTutorial.SetBoss(_snake);
    }

    /// <summary>The way of the boss feels what pops.</summary>
    public void FillInvisibleBubble()
    {
        foreach (var cell in Game.Grid.GetAllCellsByType(Cell.CellType.INVISIBLE))
            cell.PushBubble(Game.BubbleFactory.BuildBubble(BubbleType.SnakePopTrigger));
    }

    /// <summary>Shows once where the boss will creep. The game begins when all of its way has been seen.</summary>
    public void DrawSnakePath()
    {
        var view = new PathView(Snake.Way!, Snake.Way![0]);
        var pieces = view.Pieces.Count;
        Util.DelayedAction(() =>
        {
            EndMyCycle();
            for (var i = 1; i <= pieces; i++) Util.DelayedAction(view.FadeFirst, i * FadeInterval);
        }, view.Reveal());
    }
}
