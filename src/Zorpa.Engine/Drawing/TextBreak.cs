namespace Zorpa.Engine;

/// <summary>How willingly a line ends before a letter.</summary>
internal enum TextBreak : byte
{
    Never,

    /// <summary>Only where a single word is too long for a line.</summary>
    Letter,

    /// <summary>Inside a word of a script that writes words together.</summary>
    Cluster,

    /// <summary>There too, but surely between two syllables, or between Japanese or Chinese signs.</summary>
    Syllable,
    Word,

    /// <summary>In any case: here the text begins a new line.</summary>
    Line,
}
