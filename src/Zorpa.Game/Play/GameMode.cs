namespace Zorpa;

/// <summary>How a stage is played. Its balance holds these numbers; <see cref="PlayMode"/> knows what each means.</summary>
public enum GameMode { MAIN, PACKMAN, TUTORIAL_COIN, BOSS, TUTORIAL_PLAY, BINGO }
