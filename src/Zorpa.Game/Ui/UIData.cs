namespace Zorpa;

/// <summary>What a screen wants back when a snapshot with it is restored.</summary>
public class UIData;
