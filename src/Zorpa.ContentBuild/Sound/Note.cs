namespace Zorpa.ContentBuild;

/// <summary>One note of a piece, ready to be played.</summary>
/// <param name="Turn">Number of the note, which tells those apart that are otherwise the same.</param>
/// <param name="Start">In seconds.</param>
/// <param name="Pitch">MIDI number; null for the instrument's own note.</param>
internal readonly record struct Note(Part Part, int Turn, double Start, double Length, int? Pitch, double Force);
