using System.Numerics;

namespace Zorpa.Engine;

/// <summary>A control of an overlay, and what it has to tell at the next drawing.</summary>
internal sealed class OverlayPart
{
    private readonly Area _around;
    private readonly PixelRect _place;
    private string? _words;
    private bool _hasNews;

    /// <summary>It comes to life when it has all its parts.</summary>
    public OverlayPart(Area around, PixelRect place, object? form)
    {
        (_around, _place, Form) = (around, place, form);
        Area = NewArea(around.Object, place);
        Area.Object.IsActive = false;
    }

    public Area Area { get; }

    /// <summary>What else it is made of.</summary>
    public object? Form { get; }

    public Component Control { get; set; } = null!;
    public Text? Words { get; set; }

    /// <summary>How far down a column was seen.</summary>
    public float Position { get; set; }

    public static Area NewArea(SceneObject around, PixelRect place)
    {
        var area = new SceneObject("Part", around).Add<Area>();
        area.AnchorMin = area.AnchorMax = area.Pivot = new Vector2(0, 1);
        area.SizeDelta = new Vector2(place.Width, place.Height);
        area.AnchoredPosition = new Vector2(place.X, -place.Y);
        return area;
    }

    public bool Is<T>(Area around, PixelRect place, object? form) =>
        Control is T && Control.Exists() && around == _around && place == _place && Equals(form, Form);

    public void TellNews() => _hasNews = true;

    public bool TakeNews()
    {
        var hadNews = _hasNews;
        _hasNews = false;
        return hadNews;
    }

    /// <returns>Whether it said something else before.</returns>
    public bool Says(string words)
    {
        if (words == _words) return false;
        _words = words;
        // Faces have no sign for a tab.
        Words!.Value = words.Replace("\t", "    ", StringComparison.Ordinal);
        return true;
    }
}
