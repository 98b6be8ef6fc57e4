/*
 * Applies each value of a running Fade to the alpha or the light of the drawable beside it.
 */
namespace Zorpa;

/// <summary>Leads one number of how its picture looks.</summary>
public sealed class FadeFloat : Fade
{
    public enum Property { Alpha, Light }

    [Authored] private Property _propertyName;

    protected override void Set(float value)
    {
        // Without a drawable the fade runs on and changes nothing.
        if (Object.Get<Drawable>() is not { } picture) return;
        if (_propertyName == Property.Alpha) picture.Tint = picture.Tint.WithAlpha(value);
        else picture.Light = value;
    }
}
