namespace Zorpa;

/// <summary>How letters look. Their face is that of the player's language.</summary>
public sealed class Font
{
    [Authored] public bool IsBold { get; set; }
}
