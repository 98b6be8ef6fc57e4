using System.Collections;

namespace Zorpa;

/// <summary>The order of a stage's phases, from the ready board to its end.</summary>
public partial class MainGameManager : BaseGameManager
{
    /// <summary>Seconds between the game's end and what follows, so that the last move is seen.</summary>
    private const float EndDelay = 0.3f;

    private bool _hasBegunTurns;

    /// <summary>The start is over, and the player may pause.</summary>
    public static bool HasBegunTurns => Game.HasInstance() && Game.Cycle._hasBegunTurns;

    /// <summary>In the order in which they hear of each phase.</summary>
    public virtual void RegistActors()
    {
        foreach (var actor in Game.PreLoadedActorList) AddActor(actor);
        AddActor(Game.Grid);
        AddActor(Game.Stage);
        AddActor(Game.StageClear);
        AddActor(Game.UI);
        AddActor(Game.Pops);
        if (Game.InGameTutorial.Exists() && Game.InGameTutorial.HasTutorial()) AddActor(Game.InGameTutorial);
        AddActor(Game.Shooter);
        AddActor(Game.Character);
        AddActor(Game.IngameItem);
    }

    /// <summary>The phases that can be skipped by name.</summary>
    public virtual void RegistCycles()
    {
        AddCycle(Ready);
        AddCycle(WaitForFire);
        AddCycle(Fire);
        AddCycle(ArriveBubble);
        AddCycle(CheckSkill);
        AddCycle(ReadyToNextTurn);
        AddCycle(EndTurn);
        AddCycle(CheckClear);
        AddCycle(Pop);
        AddCycle(PostPop);
        AddCycle(ArrangeBubble);
    }

    /// <summary>The whole game.</summary>
    public override IEnumerator DoGameCycle()
    {
        _hasBegunTurns = false;
        yield return Do(ReadyToGameStart);
        yield return Do(GameStart);
        yield return DoCheckSkill();
        _hasBegunTurns = true;
        yield return DoTurns();
    }

    /// <summary>The stage is seen again. Its phases only rested, and go on by themselves.</summary>
    public void ResumeCycle() => Game.Shooter.OnResumeCycle();

    /// <summary>Out of balls: the player may buy some, and plays on or has lost.</summary>
    public virtual IEnumerator DoContinueCycle()
    {
        if (!IsContinue()) yield break;
        yield return Do(WaitForContinue);
        if (IsUnderPlay()) yield return Do(Continue);
    }

    protected override void OnCreated() => SoundManager.PlayBgm("bgm_mission");

    protected override void OnStarted()
    {
        RegistActors();
        RegistCycles();
        Util.Run(PrepareGame());
    }

    private IEnumerator PrepareGame()
    {
        StageManager.ResetPreviousStageInfo();
        yield return Util.Run(Game.Stage.GetMapData());
        // An error in the first phase ends the game before anything of it is seen.
        if (Game.Stage.Stage is null || StartCycle() is not { IsRunning: true }) LeaveUnplayable();
    }

    private IEnumerator DoTurns()
    {
        while (IsUnderPlay())
        {
            yield return DoTurnCycle();
            if (IsContinue()) yield return DoContinueCycle();
        }
        GameEnd();
    }

    private void GameEnd()
    {
        if (IsWin()) Util.DelayedAction(GameWin, EndDelay);
        else if (IsLose()) Util.DelayedAction(GameLose, EndDelay);
        _gameState = GAME_STATE.GAME_END;
    }

    /// <summary>There is nothing to play. The player hears so over the cover that still hides the scene, and goes home.</summary>
    private static void LeaveUnplayable()
    {
        if (!Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.BadNews("#ui_ingame_no_stage"), GoHome, GoHome).Exists()) GoHome();

        static void GoHome() => SceneManager.LoadHomeScene(LoadingManager.LoadingFlag.DEFAULT);
    }
}
