using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Words on the screen, in their area or, without one, around their object's place. They may hold colour tags:
/// <![CDATA["3 of <color=#FFCB3D>5</color>"]]>.
/// </summary>
public partial class Text : Drawable
{
    [Authored("text")]
    public virtual string Value
    {
        get;
        set => ChangeWords(ref field, value);
    } = "";

    /// <summary>Shows tags like all other letters: for what players typed.</summary>
    [Authored]
    public bool IsPlain
    {
        get;
        set => ChangeWords(ref field, value);
    }

    /// <summary>What somebody typed, to be put into a text with tags: nothing in it counts as one.</summary>
    public static string Escape(string words) =>
        words.Replace("<", $"<{TextMarkup.Joiner}", StringComparison.Ordinal).Replace("\\", $"\\{TextMarkup.Joiner}", StringComparison.Ordinal);

    /// <summary>Whose signs and faces it uses; empty follows the game's language.</summary>
    [Authored]
    public string Language
    {
        get;
        set => ChangeWords(ref field, value);
    } = "";

    /// <summary>
    /// A file of fonts.json that it takes its letters from; those of its language lend what is missing. Empty leaves all to them.
    /// </summary>
    public string Face
    {
        get;
        set => ChangeWords(ref field, value);
    } = "";

    /// <summary>Takes the heaviest weight of the faces.</summary>
    [Authored]
    public bool IsBold
    {
        get;
        set => ChangeWords(ref field, value);
    }

    /// <summary>In reference pixels, as is every length here.</summary>
    [Authored]
    public float Size
    {
        get;
        set => ChangeLook(ref field, value);
    } = 32;

    /// <summary>How small it may become to fit its area.</summary>
    [Authored]
    public float MinSize
    {
        get;
        set => ChangeLook(ref field, value);
    } = 12;

    /// <summary>Of the letters alone; <see cref="Drawable.Tint"/> is for outline and shadow too.</summary>
    [Authored]
    public Colour Colour
    {
        get;
        set => ChangeLook(ref field, value);
    } = Colour.White;

    [Authored]
    public TextAlign Align
    {
        get;
        set => ChangeLook(ref field, value);
    } = TextAlign.Center;

    [Authored]
    public TextVerticalAlign VerticalAlign
    {
        get;
        set => ChangeLook(ref field, value);
    } = TextVerticalAlign.Middle;

    /// <summary>False leaves all on one line, except where the text itself begins a new one.</summary>
    [Authored]
    public bool Wraps
    {
        get;
        set => ChangeLook(ref field, value);
    } = true;

    /// <summary>Wrapped lines get about the same length, instead of one word that stands alone at the end.</summary>
    [Authored]
    public bool IsBalanced
    {
        get;
        set => ChangeLook(ref field, value);
    }

    [Authored]
    public TextOverflow Overflow
    {
        get;
        set => ChangeLook(ref field, value);
    }

    /// <summary>How far it reaches out from the letters.</summary>
    [Authored]
    public float OutlineWidth
    {
        get;
        set => ChangeLook(ref field, value);
    }

    [Authored]
    public Colour OutlineColour
    {
        get;
        set => ChangeLook(ref field, value);
    } = Colour.Black;

    /// <summary>The shadow has the shape of the letters with their outline.</summary>
    [Authored]
    public Colour ShadowColour
    {
        get;
        set => ChangeLook(ref field, value);
    } = Colour.Clear;

    [Authored]
    public Vector2 ShadowOffset
    {
        get;
        set => ChangeLook(ref field, value);
    } = new(0, -4);

    /// <summary>Distance of lines as a share of the usual one.</summary>
    [Authored]
    public float LineSpacing
    {
        get;
        set => ChangeLook(ref field, value);
    } = 1;

    /// <summary>Added between letters.</summary>
    [Authored]
    public float LetterSpacing
    {
        get;
        set => ChangeWords(ref field, value);
    }

    /// <summary>Width of the longest line when nothing is wrapped.</summary>
    public float PreferredWidth => Measure(float.PositiveInfinity).X;

    /// <summary>Height that the text needs in the width of its area.</summary>
    public float PreferredHeight => Measure(Wraps && Object.Area is { } area ? area.Size.X : float.PositiveInfinity).Y;
}
