namespace Zorpa;

/// <summary>Whether a phase may end, or the game has ended during it.</summary>
public enum CYCLE_STATE { IN_CYCLE, END_CYCLE, END_GAME }
