using System.Runtime.InteropServices;

namespace Zorpa.Engine;

/// <summary>
/// Reads a value as authors write it: colour tags, and backslash-n for a new line. What is no such tag is shown.
/// </summary>
internal sealed class TextMarkup
{
    /// <summary>Between its letters a tag is none. Nobody sees it.</summary>
    public const char Joiner = '\u2060';

    private const string Opening = "<color=";
    private const string Closing = "</color>";

    private readonly List<char> _letters = [];
    private readonly List<Colour?> _colours = [];
    private readonly Stack<Colour?> _open = [];

    public ReadOnlySpan<char> Letters => CollectionsMarshal.AsSpan(_letters);

    /// <summary>What a tag says about a letter; null outside of all tags.</summary>
    public Colour? ColourOf(int letter) => _colours[letter];

    /// <param name="isPlain">Every letter stands for itself.</param>
    public void Read(ReadOnlySpan<char> value, bool isPlain)
    {
        _letters.Clear();
        _colours.Clear();
        _open.Clear();
        while (!value.IsEmpty) value = value[(isPlain ? Add(value[0]) : ReadNext(value))..];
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
        if (value[0] is '\r' or Joiner) return 1;
        return value.StartsWith("\\n") ? Add('\n') + 1 : Add(value[0]);
    }

    private int Add(char letter)
    {
        _letters.Add(letter);
        _colours.Add(_open.TryPeek(out var current) ? current : null);
        return 1;
    }
}
