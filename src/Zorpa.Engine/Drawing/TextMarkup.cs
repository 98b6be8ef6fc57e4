using System.Runtime.InteropServices;

namespace Zorpa.Engine;

/// <summary>
/// Reads a value as authors write it: colour tags, and backslash-n for a new line. What is no such tag is shown.
/// </summary>
internal sealed class TextMarkup
{
    private const string Opening = "<color=";
    private const string Closing = "</color>";

    private readonly List<char> _letters = [];
    private readonly List<Colour?> _colours = [];
    private readonly Stack<Colour?> _open = [];

    public ReadOnlySpan<char> Letters => CollectionsMarshal.AsSpan(_letters);

    /// <summary>What a tag says about a letter; null outside of all tags.</summary>
    public Colour? ColourOf(int letter) => _colours[letter];

    public void Read(ReadOnlySpan<char> value)
    {
        _letters.Clear();
        _colours.Clear();
        _open.Clear();
        while (!value.IsEmpty) value = value[ReadNext(value)..];
    }

    /// <returns>How many letters of the value that was.</returns>
    private int ReadNext(ReadOnlySpan<char> value)
    {
        if (value[0] == '<')
        {
            if (value.StartsWith(Closing) && _open.TryPop(out _)) return Closing.Length;
            var end = value.IndexOf('>');
            if (end > 0 && value.StartsWith(Opening) && TextColours.Find(value[Opening.Length..end]) is { } colour)
            {
                _open.Push(colour);
                return end + 1;
            }
        }
        if (value[0] == '\r') return 1;
        var isNewLine = value.StartsWith("\\n");
        _letters.Add(isNewLine ? '\n' : value[0]);
        _colours.Add(_open.TryPeek(out var current) ? current : null);
        return isNewLine ? 2 : 1;
    }
}
