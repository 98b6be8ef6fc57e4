namespace Zorpa;

/// <summary>Where a visitor stands to cheer when something new is there.</summary>
public sealed class CongratulateSpot : Component;
