namespace Zorpa;

/// <summary>How the stage stands.</summary>
public enum GAME_STATE { GAME_READY, GAME_PLAY, GAME_WIN, GAME_LOSE, GAME_FORCE_LOSE, GAME_CONTINUE, GAME_END, GAME_GIVE_UP }
