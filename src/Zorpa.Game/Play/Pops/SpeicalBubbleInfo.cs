namespace Zorpa;

/// <summary>A bomb that is about to be made: where, which, and from which colour.</summary>
public readonly record struct SpeicalBubbleInfo(Pos3 Pos3, BubbleType BubbleType, BubbleID? BubbleHash);
