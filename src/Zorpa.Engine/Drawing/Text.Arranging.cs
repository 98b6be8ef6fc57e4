/*
 * Puts off the work on a text until its result is asked for. Setters only raise one of two flags:
 * new words are shaped into glyphs, which forces arranging too, while a new look repeats the
 * arranging alone. Extent and drawing both go through Layout, which catches up first.
 */
using System.Numerics;

namespace Zorpa.Engine;

public partial class Text
{
    private readonly TextLayout _layout;
    private readonly TextDrawing _drawing = new();
    private bool _areWordsNew = true;
    private bool _isLookNew = true;
    private string _shapedFor = "";
    private Bounds _arrangedIn;

    public Text() => _layout = new TextLayout(this);

    internal string UsedLanguage => Language == "" ? Host.Language : Language;

    /// <summary>Where its letters stand now. Worked out again only when something changed.</summary>
    internal TextLayout Layout
    {
        get
        {
            // Must precede the check below, because shaping raises _isLookNew.
            Shape();
            var area = Object.Area?.Rect ?? default;
            if (!_isLookNew && area == _arrangedIn) return _layout;
            (_isLookNew, _arrangedIn) = (false, area);
            _layout.Arrange();
            _drawing.Clear();
            return _layout;
        }
    }

    internal override Bounds Extent => Layout.Extent;

    internal override void Draw(Brush brush) => _drawing.Draw(this, brush);

    protected override void OnDisabled()
    {
        base.OnDisabled();
        _drawing.Clear();
    }

    /// <summary>
    /// The operator |= runs Change even when the flag is already up; a short-circuiting || would
    /// drop the second of two new values.
    /// </summary>
    private void ChangeWords<T>(ref T field, T value) => _areWordsNew |= Change(ref field, value);

    private void ChangeLook<T>(ref T field, T value) => _isLookNew |= Change(ref field, value);

    private static bool Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return false;
        field = value;
        return true;
    }

    private void Shape()
    {
        // The host's language can change without any setter here running, so it is compared on
        // each call.
        if (!_areWordsNew && _shapedFor == UsedLanguage) return;
        (_areWordsNew, _isLookNew, _shapedFor) = (false, true, UsedLanguage);
        Host.Service<TextShaper>().Shape(this, _layout.Glyphs);
    }

    private Vector2 Measure(float width)
    {
        // Leaves _isLookNew raised, so the next Layout still arranges.
        Shape();
        return _layout.Measure(width);
    }
}
