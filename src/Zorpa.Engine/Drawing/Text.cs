namespace Zorpa.Engine;

/// <summary>Words on the screen.</summary>
public sealed class Text : Drawable
{
    [Authored("text")] public string Value { get; set; } = "";
    [Authored] public float Size { get; set; } = 32;

    /// <summary>Width of the longest line when nothing is wrapped.</summary>
    public float PreferredWidth => 0;

    /// <summary>Height that the text needs in the width of its area.</summary>
    public float PreferredHeight => 0;

    internal override Bounds Extent => Object.Area?.Rect ?? default;

    internal override void Draw(Brush brush) { }
}
