/*
 * Builds the controls of an overlay as components on the object of an OverlayPart, with further
 * areas hung below it through OverlayPart.NewArea. Each public method returns the component that
 * makes up the control. Label, Button and Toggle also leave their text in part.Words, which
 * OverlayPart.Says writes to; the others leave it unset, so Says is not for them. What the user
 * does reaches part.TellNews, which only raises a flag that TakeNews collects later. The part's
 * object is inactive from its constructor on, and nothing here switches it on.
 */
namespace Zorpa.Engine;

/// <summary>Makes the controls of overlays from those of every other screen.</summary>
internal static class OverlayMaker
{
    private const int Margin = 10;
    private const int OptionHeight = 40;
    private const int ArrowWidth = 30;

    /// <summary>Marks what opens below.</summary>
    private static readonly Outline Arrow = new(new(-24, 6), new(-8, 6), new(-16, -5));

    private static readonly Colour Ink = Colour.Parse("#3B2E4A");
    private static readonly Colour White = Colour.Parse("#FFFDF8");
    private static readonly Colour Edge = Colour.Parse("#D2AC76");
    private static readonly Colour Bright = Colour.Parse("#2FB7B0");
    private static readonly Colour Pale = Colour.Parse("#BFE9E6");

    public static Shape Sheet(OverlayPart part, Colour colour) => Fill(part.Area.Object, colour, Colour.Clear);

    public static Text Label(OverlayPart part)
    {
        part.Words = Write(part.Area.Object, TextAlign.Left);
        part.Words.VerticalAlign = TextVerticalAlign.Top;
        return part.Words;
    }

    public static Button Button(OverlayPart part)
    {
        // The plate lies on the part's own object, which also takes the tap; the words get a
        // smaller area below it.
        Fill(part.Area.Object, Bright, Colour.Clear);
        part.Words = Write(Within(part.Area, Margin), TextAlign.Center);
        part.Words.Colour = White;
        return Tappable(part.Area.Object, part.TellNews);
    }

    /// <summary>
    /// Everything follows from the height: at 40 the box is 30 wide and starts at 5, the mark in it
    /// is 18 wide with 6 free on each side, and the words begin at 40.
    /// </summary>
    public static Toggle Toggle(OverlayPart part)
    {
        var (thing, size) = (part.Area.Object, (int)part.Area.Size.Y);
        var box = OverlayPart.NewArea(thing, new PixelRect(Margin / 2, Margin / 2, size - Margin, size - Margin));
        Fill(box.Object, White, Edge).IsTouchable = false;
        var mark = OverlayPart.NewArea(box.Object, new PixelRect(6, 6, size - Margin - 12, size - Margin - 12)).Object;
        Fill(mark, Bright, Colour.Clear).IsTouchable = false;
        part.Words = Write(OverlayPart.NewArea(thing, new PixelRect(size, 0, (int)part.Area.Size.X - size, size)).Object, TextAlign.Left);
        // News comes from the tap on the whole row, words included, not from the toggle.
        Tappable(thing, part.TellNews);
        var toggle = thing.Add<Toggle>();
        toggle.OnObject = mark;
        return toggle;
    }

    /// <summary>
    /// The areas are nested: a masked window in the frame, a line that fills it, and in the line
    /// the words and the three marks, which thus share one set of coordinates.
    /// </summary>
    public static InputField Field(OverlayPart part)
    {
        var thing = part.Area.Object;
        Fill(thing, White, Edge);
        var window = Within(part.Area, Margin);
        window.Add<Mask>();
        var line = Within(window.Area!, 0);
        // A part 40 high leaves a line of 30, which the marks fill; a lower part gets lower marks,
        // a higher one keeps them at 30.
        var height = Math.Min(30, (int)line.Area!.Size.Y);
        var field = thing.Add<InputField>();
        field.Line = line.Area;
        field.Selection = Mark(line, Pale, height);
        field.Words = Write(Within(line.Area, 0), TextAlign.Left);
        (field.Words.Wraps, field.Words.Overflow) = (false, TextOverflow.Run);
        field.Underline = Mark(line, Bright, 3);
        field.Caret = Mark(line, Bright, height);
        field.Ended += part.TellNews;
        return field;
    }

    public static DropDown DropDown(OverlayPart part)
    {
        var (thing, width, height) = (part.Area.Object, (int)part.Area.Size.X, (int)part.Area.Size.Y);
        // The form has to be a list of strings; the cast fails for anything else.
        var options = (IReadOnlyList<string>)part.Form!;
        Fill(thing, White, Edge);
        // The area has no size and sits halfway down the right edge. The corners of the arrow lie
        // 24 to 8 to the left of it, within the ArrowWidth that the words leave free.
        var arrow = Fill(OverlayPart.NewArea(thing, new PixelRect(width, height / 2, 0, 0)).Object, Edge, Colour.Clear);
        (arrow.Form, arrow.Outline, arrow.IsTouchable) = (ShapeForm.Polygon, Arrow, false);
        // Opening the list changes no value, so this tap tells nothing; news comes from the list's
        // Changed below.
        Tappable(thing, () => { });
        var dropDown = thing.Add<DropDown>();
        var words = OverlayPart.NewArea(thing, new PixelRect(Margin, Margin / 2, width - Margin - ArrowWidth, height - Margin));
        dropDown.Words = Write(words.Object, TextAlign.Left);
        // Hangs directly under the control, outside its rectangle: three options make it 120 high.
        // It starts out closed.
        var list = OverlayPart.NewArea(thing, new PixelRect(0, height, width, options.Count * OptionHeight)).Object;
        list.IsActive = false;
        list.Add<SortingGroup>().Order = 1;
        Fill(list, White, Bright);
        dropDown.List = list.Add<Choice>();
        dropDown.List.Changed += _ => part.TellNews();
        for (var i = 0; i < options.Count; i++)
        {
            var option = OverlayPart.NewArea(list, new PixelRect(0, i * OptionHeight, width, OptionHeight));
            Write(Within(option, Margin), TextAlign.Left).Value = options[i];
            Tappable(option.Object, () => { });
            option.Object.Add<Toggle>();
        }
        return dropDown;
    }

    public static ScrollView Scroll(OverlayPart part)
    {
        var thing = part.Area.Object;
        thing.Add<Mask>();
        var view = thing.Add<ScrollView>();
        // The window is read from the content's parent, so the content must hang directly below
        // this object. Its height of 0 leaves nothing to scroll until it is given more, and as its
        // pivot is at the top, it then grows downwards.
        view.Content = OverlayPart.NewArea(thing, new PixelRect(0, 0, (int)part.Area.Size.X, 0));
        return view;
    }

    /// <summary>
    /// Leaves the margin at the sides but half of it above and below: 300 by 40 with a margin of 10
    /// becomes 280 by 30, starting at (10, 5).
    /// </summary>
    private static SceneObject Within(Area area, int margin) => OverlayPart.NewArea(
        area.Object, new PixelRect(margin, margin / 2, (int)area.Size.X - 2 * margin, (int)area.Size.Y - margin)).Object;

    /// <summary>The field moves it along the line.</summary>
    private static Area Mark(SceneObject line, Colour colour, int height)
    {
        // Centred in the height of the line: a mark of 30 in a line of 50 starts at 10.
        var mark = OverlayPart.NewArea(line, new PixelRect(0, ((int)line.Area!.Size.Y - height) / 2, 3, height));
        Fill(mark.Object, colour, Colour.Clear).IsTouchable = false;
        return mark;
    }

    /// <summary>
    /// Callers without an edge pass a clear one, as the stroke is 3 wide either way.
    /// </summary>
    private static Shape Fill(SceneObject thing, Colour fill, Colour edge)
    {
        var shape = thing.Add<Shape>();
        (shape.Fill, shape.Stroke, shape.StrokeWidth, shape.Roundness) = (fill, edge, 3, 8);
        return shape;
    }

    /// <summary>
    /// Words shrink to fit unless the caller changes that, as Field does.
    /// </summary>
    private static Text Write(SceneObject thing, TextAlign align)
    {
        var text = thing.Add<Text>();
        (text.Size, text.Colour, text.Align, text.IsPlain, text.Overflow) = (22, Ink, align, true, TextOverflow.Shrink);
        return text;
    }

    private static Button Tappable(SceneObject thing, Action clicked)
    {
        var button = thing.Add<Button>();
        button.Clicked += clicked;
        return button;
    }
}
