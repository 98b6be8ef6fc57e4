namespace Zorpa;

/// <summary>Something that the player has decided in a stage.</summary>
/// <param name="Of">The place of a cell, an item, a colour, or a number of balls.</param>
public sealed record PlayerChoice(ChoiceType Type, string Of = "");
