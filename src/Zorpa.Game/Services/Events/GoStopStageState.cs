namespace Zorpa;

/// <summary>How the player's climb of a ladder of stages stands. One that nobody ended is in progress.</summary>
public enum GoStopStageState { PROGRESS, STOP, FAIL }
