namespace Zorpa.ContentBuild.Sound;

/// <summary>One note of a piece, ready to be played.</summary>
/// <param name="Start">In seconds.</param>
/// <param name="Pitch">MIDI number; null for the instrument's own note.</param>
internal readonly record struct Note(Part Part, double Start, double Length, int? Pitch, double Force);
