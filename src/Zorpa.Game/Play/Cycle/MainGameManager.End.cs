using PB.Stage;

namespace Zorpa;

// The game is decided: the server is asked, the stage's parts hear of it, and a win gets its bonus.
public partial class MainGameManager
{
    /// <summary>Seconds in which a win is celebrated before its bonus begins.</summary>
    public const float CLEAR_ANI_TIME = 1.6f;

    /// <summary>Seconds before a stage without a bonus shows its result.</summary>
    private const float ResultDelay = 0.5f;

    private List<IGameEventListener> _gameEventListeners = [];

    public virtual void GameWin()
    {
        StageManager.WinCurrent();
        foreach (var listener in _gameEventListeners) listener.OnGameWin();
        Util.DelayedAction(PlayClearBonus, CLEAR_ANI_TIME);
    }

    public virtual void GameLose()
    {
        StageManager.LoseCurrent();
        foreach (var listener in _gameEventListeners) listener.OnGameLose();
    }

    public void GameForceLose()
    {
        StageManager.LoseCurrent();
        foreach (var listener in _gameEventListeners) listener.OnGameForceLose();
    }

    public void GamePause()
    {
        foreach (var listener in _gameEventListeners) listener.OnGamePause();
    }

    public void GameResume()
    {
        foreach (var listener in _gameEventListeners) listener.OnGameResume();
    }

    public void GameContinue()
    {
        foreach (var listener in _gameEventListeners) listener.OnGameContinue();
    }

    /// <summary>What is left of a won stage and brings a bonus: the bombs by kind, then the balls.</summary>
    public virtual List<PBBubbleBonus> GetClearBubbleMap()
    {
        var bonuses = new List<PBBubbleBonus>();
        foreach (var cell in Game.Grid.GetCellList())
        {
            if (cell.Bubble is not { } bubble || !bubble.IsSpecialBomb()) continue;
            var name = bubble.BubbleType.ToString().ToLowerInvariant();
            if (bonuses.Find(bonus => bonus.BubbleType == name) is { } known) known.Count++;
            else bonuses.Add(new PBBubbleBonus { BubbleType = name, Count = 1 });
        }
        Game.Shooter.AddShootingBubbleMapData(bonuses);
        return bonuses;
    }

    private void PlayClearBonus()
    {
        RegistClearActor(Game.Grid);
        RegistClearActor(Game.Pops);
        RegistClearActor(Game.Character);
        RegistClearActor(Game.Shooter);
        RegistClearActor(Game.StageClear);
        RegistClearActor(Game.UI);
        SoundManager.PlaySfx("ui_clearbonus");
        if (!StageManager.Kind.HasBonus)
        {
            Util.DelayedAction(() => Util.Run(EndClear()), ResultDelay);
            return;
        }
        Util.Run(DoClearCycle());
        SoundManager.PlaySfx("vc_ui_clearbonus");
    }
}
