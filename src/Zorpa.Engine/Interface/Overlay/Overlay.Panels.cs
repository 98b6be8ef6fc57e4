using System.Numerics;

namespace Zorpa.Engine;

public abstract partial class Overlay
{
    private static readonly Colour Paper = Colour.Parse("#FFF4DFF0");
    private static readonly Colour Shade = Colour.Parse("#2B1D3AB0");

    /// <summary>A sheet with something on it. Nobody touches what lies behind.</summary>
    protected void Panel(PixelRect place, Action draw) => Sheet(place, Paper, draw);

    /// <summary>A sheet that nothing else can be touched beside. It lasts as long as it is drawn.</summary>
    protected void Window(PixelRect place, string title, Action draw) => Sheet(new PixelRect(0, 0, (int)Size.X, (int)Size.Y), Shade, () => Panel(place, () =>
    {
        Label(new PixelRect(10, 8, place.Width - 20, 34), title);
        draw();
    }));

    /// <summary>A window onto a column that can be longer.</summary>
    /// <param name="position">How far down that is seen; beyond its end is its end.</param>
    /// <returns>How far down it is seen now.</returns>
    protected float Scroll(PixelRect place, float position, Action draw)
    {
        var part = Next(place, OverlayMaker.Scroll);
        var view = (ScrollView)part.Control;
        Inside(view.Content, draw);
        var length = 0f;
        foreach (var child in view.Content.Object.Children)
            if (child.Area is { } area) length = Math.Max(length, area.Size.Y - area.AnchoredPosition.Y);
        view.Content.SizeDelta = view.Content.SizeDelta with { Y = length };
        if (position != part.Position)
        {
            view.Stop();
            view.Content.AnchoredPosition = new Vector2(0, Math.Clamp(position, 0, Math.Max(0, length - place.Height)));
        }
        return part.Position = view.Content.AnchoredPosition.Y;
    }

    private void Sheet(PixelRect place, Colour colour, Action draw) =>
        Inside(Next(place, part => OverlayMaker.Sheet(part, colour), colour).Area, draw);
}
