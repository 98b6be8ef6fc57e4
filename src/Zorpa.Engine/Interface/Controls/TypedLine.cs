using System.Globalization;

namespace Zorpa.Engine;

/// <summary>
/// A line while somebody types it. Places are those between its letters; one letter can be several signs of the text, such
/// as a vowel with its mark.
/// </summary>
internal sealed class TypedLine
{
    private string _text = "";
    private string _composed = "";
    private Range _clause;

    /// <summary>The most letters there may be.</summary>
    public int Limit { get; set; } = int.MaxValue;

    /// <summary>What has been typed so far. What is still being composed doesn't belong to it.</summary>
    public string Text
    {
        get => _text;
        set
        {
            (_text, _composed, Caret, IsAllSelected) = ("", "", 0, false);
            Type(value);
        }
    }

    public bool IsAllSelected { get; private set; }

    public bool IsComposing => _composed != "";

    /// <summary>The text with what is being composed in its place. The following places are meant in this.</summary>
    public string Shown => _text.Insert(Caret, _composed);

    public (int Start, int End) Composed => (Caret, Caret + _composed.Length);

    public (int Start, int End) Selected => IsAllSelected ? (0, _text.Length) : (Caret + _clause.Start.GetOffset(_composed.Length), ShownCaret);

    public int ShownCaret => Caret + _clause.End.GetOffset(_composed.Length);

    private int Caret { get; set; }

    /// <summary>Of a longer text, the beginning.</summary>
    public void Type(string text)
    {
        Compose("", default);
        var letters = string.Concat(text.Where(letter => !char.IsControl(letter)));
        if (letters != "") TakeSelected();
        var excess = LettersIn(_text.Insert(Caret, letters)) - Limit;
        if (excess > 0) letters = Beginning(letters, LettersIn(letters) - excess);
        _text = _text.Insert(Caret, letters);
        Caret += letters.Length;
    }

    public void Compose(string text, Range clause)
    {
        if (text != "") TakeSelected();
        (_composed, _clause) = (text, text == "" ? default : clause);
    }

    /// <summary>Whoever leaves in the middle of composing meant what he saw.</summary>
    public void Settle()
    {
        if (IsComposing) Type(_composed);
        IsAllSelected = false;
    }

    public void Press(EditingKey key)
    {
        switch (key)
        {
            case EditingKey.Left: MoveTo(IsAllSelected ? 0 : Before(Caret)); break;
            case EditingKey.Right: MoveTo(IsAllSelected ? _text.Length : After(Caret)); break;
            case EditingKey.Home: MoveTo(0); break;
            case EditingKey.End: MoveTo(_text.Length); break;
            case EditingKey.Backspace: Take(Before(Caret), Caret); break;
            case EditingKey.Delete: Take(Caret, After(Caret)); break;
            case EditingKey.SelectAll: (Caret, IsAllSelected) = (_text.Length, _text != ""); break;
        }
    }

    /// <summary>Puts the caret between the letters where a measure is least.</summary>
    public void MoveToNearest(Func<int, float> distance)
    {
        var nearest = 0;
        for (var place = 0; place < _text.Length;)
        {
            place = After(place);
            if (distance(place) < distance(nearest)) nearest = place;
        }
        MoveTo(nearest);
    }

    private void MoveTo(int place) => (Caret, IsAllSelected) = (place, false);

    private void Take(int start, int end)
    {
        if (IsAllSelected) (start, end) = (0, _text.Length);
        _text = _text.Remove(start, end - start);
        MoveTo(start);
    }

    private void TakeSelected()
    {
        if (IsAllSelected) Take(0, 0);
    }

    private int Before(int place)
    {
        var before = 0;
        for (var next = 0; next < place; next = After(next)) before = next;
        return before;
    }

    private int After(int place) => place + StringInfo.GetNextTextElementLength(_text, place);

    private static string Beginning(string text, int letters)
    {
        var end = 0;
        for (; letters > 0; letters--) end += StringInfo.GetNextTextElementLength(text, end);
        return text[..end];
    }

    private static int LettersIn(string text) => new StringInfo(text).LengthInTextElements;
}
