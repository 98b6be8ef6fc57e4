namespace Zorpa.Engine;

public abstract partial class Overlay
{
    /// <summary>Words as they are. With a height of 0 they take what they need.</summary>
    protected void Label(PixelRect place, string words)
    {
        var part = Next(place, OverlayMaker.Label);
        if (!part.Says(words)) return;
        if (place.Height == 0) part.Area.SizeDelta = part.Area.SizeDelta with { Y = part.Words!.PreferredHeight };
    }

    /// <returns>Whether it was tapped.</returns>
    protected bool Button(PixelRect place, string words)
    {
        var part = Next(place, OverlayMaker.Button);
        // Who tapped another word than now stands there didn't mean this.
        return part.TakeNews() & !part.Says(words);
    }

    /// <returns>Whether it is on now.</returns>
    protected bool Toggle(PixelRect place, string words, bool isOn)
    {
        var part = Next(place, OverlayMaker.Toggle);
        part.Says(words);
        var toggle = (Toggle)part.Control;
        if (!part.TakeNews()) toggle.IsOn = isOn;
        return toggle.IsOn;
    }

    /// <param name="isMasked">Shows nobody what it says.</param>
    /// <returns>What it says now. While somebody types there, that is theirs, whatever is made of it.</returns>
    protected string Field(PixelRect place, string text, bool isMasked = false)
    {
        var part = Next(place, OverlayMaker.Field);
        var field = (InputField)part.Control;
        field.IsMasked = isMasked;
        if (part.TakeNews() | field.IsEdited) return field.Value;
        if (field.Value != text) field.Value = text;
        return text;
    }

    /// <param name="options">The same list in every step.</param>
    /// <returns>Which option is picked now, from 0.</returns>
    protected int DropDown(PixelRect place, int picked, IReadOnlyList<string> options)
    {
        var part = Next(place, OverlayMaker.DropDown, options);
        var dropDown = (DropDown)part.Control;
        if (part.TakeNews()) return dropDown.Value;
        dropDown.Value = picked;
        part.TakeNews();
        return picked;
    }
}
