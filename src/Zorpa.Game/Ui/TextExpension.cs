namespace Zorpa;

/// <summary>
/// A text whose letters look different in each language, as one of the sets in Font/FontData says, and that can cut short what
/// is too long.
/// </summary>
public sealed class TextExpension : Text
{
    /// <summary>Without a set it looks as its template says.</summary>
    [Authored] private string _tempDataSetKey = "";

    [Authored] private bool _useShortListWord;
    [Authored] private int _limitedCharacterCount;

    public string TempDataSetKey { get => _tempDataSetKey; set => _tempDataSetKey = value; }

    public override string Value
    {
        get => base.Value;
        set => base.Value = _useShortListWord ? value.LimitWithElipses(_limitedCharacterCount) : value;
    }

    /// <summary>English stands in for a language that the set doesn't name.</summary>
    public void SetLocaleTo(string language)
    {
        if (_tempDataSetKey == "" || QuentaResources.FontDataSet(_tempDataSetKey) is not { Datas: var looks }) return;
        SetDataTo(looks.FirstOrDefault(look => look.Language == language)
            ?? looks.FirstOrDefault(look => look.Language == Setting.Languages.ENGLISH));
    }

    public void SetDataTo(FontDataObject.FontData? look)
    {
        if (look is null) return;
        if (QuentaResources.Font(look.FontName) is { } font) (Face, IsBold) = (font.Face, font.IsBold);
        (Size, LineSpacing, LetterSpacing) = (look.FontSize, look.LineSpacing, look.LetterSpacing);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Wraps = true;
        // What may be set smaller needs no cutting.
        if (Overflow == TextOverflow.Run) Overflow = TextOverflow.Cut;
        // The template may have given the words before their limit.
        Value = Value;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetLocaleTo(Setting.Language);
    }
}
