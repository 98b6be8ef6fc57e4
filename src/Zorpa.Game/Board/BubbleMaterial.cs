namespace Zorpa;

/// <summary>How bubbles of one kind behave.</summary>
[Later("flags and reactions")]
public class BubbleMaterial;
