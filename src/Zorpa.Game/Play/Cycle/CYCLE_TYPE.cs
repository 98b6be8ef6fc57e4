namespace Zorpa;

/// <summary>To whom the stage belongs now: the turns, a skill, or the bonus after a win.</summary>
public enum CYCLE_TYPE { GAME, SKILL, CLEAR }
