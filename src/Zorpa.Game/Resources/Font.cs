namespace Zorpa;

/// <summary>How letters look.</summary>
public sealed class Font
{
    /// <summary>One of the files in fonts.json; empty for that of the player's language, which also lends it missing letters.</summary>
    [Authored] public string Face { get; set; } = "";

    [Authored] public bool IsBold { get; set; }
}
