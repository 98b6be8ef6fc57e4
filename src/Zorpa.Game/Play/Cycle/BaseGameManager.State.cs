/*
 * Holds how the stage stands and lets a decision end the running phase. Go refuses once the stage
 * is won or lost; otherwise it sets the state and, if asked, calls QuitGameCycle, so Do stops
 * waiting for actors. GoForceLose sets its state without that check.
 */
namespace Zorpa;

public partial class BaseGameManager
{
    protected GAME_STATE _gameState = GAME_STATE.GAME_PLAY;

    /// <summary>
    /// GAME_CONTINUE counts too, so DoTurns stays in its loop while DoContinueCycle runs.
    /// </summary>
    public bool IsUnderPlay() => _gameState is GAME_STATE.GAME_PLAY or GAME_STATE.GAME_CONTINUE;

    public bool IsGameStatePlay() => _gameState == GAME_STATE.GAME_PLAY;

    public bool IsWin() => _gameState == GAME_STATE.GAME_WIN;

    public bool IsLose() => _gameState is GAME_STATE.GAME_LOSE or GAME_STATE.GAME_FORCE_LOSE;

    public bool IsContinue() => _gameState == GAME_STATE.GAME_CONTINUE;

    /// <summary>A stage that was won or lost stays so.</summary>
    public bool CanChangeGameState() => !IsWin() && !IsLose();

    public void GoPlay() => Go(GAME_STATE.GAME_PLAY, endsPhase: false);

    public void GoWin() => Go(GAME_STATE.GAME_WIN);

    public void GoLose() => Go(GAME_STATE.GAME_LOSE);

    public void GoContinue() => Go(GAME_STATE.GAME_CONTINUE);

    public void GoGiveUp() => Go(GAME_STATE.GAME_GIVE_UP, endsPhase: false);

    public void GoForceLose()
    {
        _gameState = GAME_STATE.GAME_FORCE_LOSE;
        Game.Cycle.QuitGameCycle();
    }

    private void Go(GAME_STATE state, bool endsPhase = true)
    {
        if (!CanChangeGameState()) return;
        _gameState = state;
        // END_GAME lasts until Do begins the next phase, so the turn still runs through.
        if (endsPhase) Game.Cycle.QuitGameCycle();
    }
}
