namespace Zorpa;

/// <summary>A part of the stage that wants to know how the game goes, or some of it. All are found when it starts.</summary>
public interface IGameEventListener
{
    void OnGameWin() { }
    void OnGameLose() { }
    void OnGameForceLose() { }
    void OnGamePause() { }
    void OnGameResume() { }
    void OnGameContinue() { }
}
