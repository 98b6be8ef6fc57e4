namespace Zorpa;

/// <summary>Stages and their balance hold these numbers.</summary>
public enum GameDifficulty { NORMAL, HARD, VERYHARD }
