namespace Zorpa.Sdk;

/// <summary>An answer on a <see cref="Sheet"/>: a button with words, or a row with somebody's picture.</summary>
internal sealed record SheetChoice(string Text, string Picture = "")
{
    public static implicit operator SheetChoice(string text) => new(text);
}
