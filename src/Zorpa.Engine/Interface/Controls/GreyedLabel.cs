/*
 * Greys the drawables of a label and undoes that, both through Show. Take notes what it changes in
 * two lists: texts get other colours and no outline, with loans for the former values, while other
 * drawables get the grey flag. GiveBack goes by these lists and not by the tree, so it touches
 * only what Take has changed.
 */
namespace Zorpa.Engine;

/// <summary>Takes the colours from all that stands on a disabled button, and gives them back.</summary>
internal sealed class GreyedLabel
{
    private static readonly Colour Ink = Colour.Parse("#8E80A3");

    private readonly List<GreyedText> _texts = [];
    private readonly List<Drawable> _others = [];
    private bool _isGrey;

    public void Show(SceneObject label, bool isGrey)
    {
        // Each refresh of the button comes through here; without this check a repeated grey would
        // list the same texts twice.
        if (isGrey == _isGrey) return;
        _isGrey = isGrey;
        if (isGrey) Take(label);
        else GiveBack();
    }

    private void Take(SceneObject label)
    {
        foreach (var drawable in label.FindAll<Drawable>(withInactive: true))
        {
            // What is grey already stays off the list, or GiveBack would clear a grey that was not
            // set here.
            if (drawable is Text text) _texts.Add(new GreyedText(text));
            else if (!drawable.IsGrey) _others.Add(drawable);
        }
        foreach (var other in _others) other.IsGrey = true;
    }

    private void GiveBack()
    {
        foreach (var text in _texts) text.GiveBack();
        foreach (var other in _others) other.IsGrey = false;
        _texts.Clear();
        _others.Clear();
    }

    /// <summary>Pale letters on a pale button need no outline.</summary>
    private sealed class GreyedText
    {
        private readonly Text _text;
        private Loan<Colour> _colour;
        private Loan<Colour> _shadow;
        private Loan<float> _outline;

        public GreyedText(Text text)
        {
            _text = text;
            text.Colour = _colour.Take(text.Colour, Ink);
            text.ShadowColour = _shadow.Take(text.ShadowColour, Colour.Clear);
            text.OutlineWidth = _outline.Take(text.OutlineWidth, 0);
        }

        public void GiveBack()
        {
            _text.Colour = _colour.End(_text.Colour);
            _text.ShadowColour = _shadow.End(_text.ShadowColour);
            _text.OutlineWidth = _outline.End(_text.OutlineWidth);
        }
    }
}
