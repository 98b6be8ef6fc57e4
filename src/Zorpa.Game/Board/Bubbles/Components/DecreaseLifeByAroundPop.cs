namespace Zorpa;

/// <summary>A pop beside the bubble takes a life.</summary>
public sealed class DecreaseLifeByAroundPop : AroundPopComponent;
