namespace Zorpa.Engine;

/// <summary>
/// Shows only the part of everything below its object that lies inside its form: that of the shape or image on the same
/// object, which may be switched off so that it is a form and nothing else, or of the object's area.
/// </summary>
public sealed class Mask : Component
{
    /// <summary>The image that gives it its form.</summary>
    internal Image? Image =>
        Object.Get<Shape>() is null && Object.Get<Image>() is { Sprite.Atlas.IsGone: false } image ? image : null;

    internal Surroundings Around { get; set; } = Surroundings.None;

    /// <summary>The next mask further out.</summary>
    internal Mask? Outer => Around.Mask;

    internal bool IsWithin(Mask other)
    {
        for (var mask = this; mask is not null; mask = mask.Outer)
            if (ReferenceEquals(mask, other)) return true;
        return false;
    }
}
