namespace Zorpa;

/// <summary>How a stage can be paused: in all ways, by its button alone, or not at all.</summary>
public enum PauseRule { Free, ByButton, Never }
