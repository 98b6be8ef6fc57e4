namespace Zorpa.Bench;

/// <summary>What a step took: milliseconds of its thread, bytes for the collector, and milliseconds on the clock when a stage opened in it.</summary>
public readonly record struct StepNote(double Time, long Bytes, double Opening);
