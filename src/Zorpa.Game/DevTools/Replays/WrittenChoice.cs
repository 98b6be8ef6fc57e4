namespace Zorpa;

/// <summary>Something that the player has decided, and when: so many seconds of game time after a moment.</summary>
/// <param name="Turn">Counted from 1, for people who read it.</param>
public sealed record WrittenChoice(int Turn, int Moment, double Seconds, ChoiceType Type, string Of);
