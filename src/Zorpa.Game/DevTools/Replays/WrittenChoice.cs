namespace Zorpa;

/// <summary>Something that the player has decided, and when: so many seconds of game time into a phase.</summary>
/// <param name="Turn">For people who read it.</param>
public sealed record WrittenChoice(int Turn, int Phase, double Seconds, ChoiceType Type, string Of);
