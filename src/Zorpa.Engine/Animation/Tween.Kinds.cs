/*
 * Makes the tweens for places, sizes, scales, angles, colours and numbers. The methods pack a
 * target, an end value and a way to read and write into an Of, which the constructor of Tween adds
 * to the host's running tweens at once, so nothing more has to be called to start one. Values
 * travel as Vector4, so that one interpolation in Tween serves them all; single numbers fill all
 * four parts and are read back from X. The Property decides which tweens compete: Move and
 * MoveLocal on one transform share Position, so the one that begins later takes over.
 */
using System.Numerics;

namespace Zorpa.Engine;

public partial class Tween
{
    /// <summary>To a place in the world.</summary>
    public static Tween Move(Transform transform, Vector3 to, float seconds) =>
        new Of<Transform>(transform.Object, transform, Property.Position, to.AsVector4(), seconds,
            static t => t.Position.AsVector4(), static (t, value) => t.Position = value.AsVector3());

    /// <summary>To a place in the space of the parent.</summary>
    public static Tween MoveLocal(Transform transform, Vector3 to, float seconds) =>
        new Of<Transform>(transform.Object, transform, Property.Position, to.AsVector4(), seconds,
            static t => t.LocalPosition.AsVector4(), static (t, value) => t.LocalPosition = value.AsVector3());

    /// <summary>To a distance from its anchors.</summary>
    public static Tween Move(Area area, Vector2 to, float seconds) =>
        new Of<Area>(area.Object, area, Property.Position, to.AsVector4(), seconds,
            static a => a.AnchoredPosition.AsVector4(), static (a, value) => a.AnchoredPosition = value.AsVector2());

    /// <summary>Along a way through the world, from its beginning.</summary>
    public static Tween Move(Transform transform, Route along, float seconds) =>
        new Of<Transform>(transform.Object, transform, Property.Position, Vector4.One, seconds,
            static _ => Vector4.Zero, (t, value) => t.Position = along.At(value.X));

    /// <summary>
    /// Size is a Property apart from Position, so an area can be moved and resized at the same
    /// time.
    /// </summary>
    public static Tween Resize(Area area, Vector2 to, float seconds) =>
        new Of<Area>(area.Object, area, Property.Size, to.AsVector4(), seconds,
            static a => a.Size.AsVector4(), static (a, value) => a.Resize(value.AsVector2()));

    /// <summary>
    /// Z goes to 1 whatever it was: with 2, a scale of (1, 1, 3) ends at (2, 2, 1).
    /// </summary>
    public static Tween Scale(Transform transform, float to, float seconds) => Scale(transform, new Vector3(to, to, 1), seconds);

    public static Tween Scale(Transform transform, Vector3 to, float seconds) =>
        new Of<Transform>(transform.Object, transform, Property.Scale, to.AsVector4(), seconds,
            static t => t.LocalScale.AsVector4(), static (t, value) => t.LocalScale = value.AsVector3());

    /// <summary>To an angle against the parent, in degrees. From 0 to 720 it turns twice.</summary>
    public static Tween Turn(Transform transform, float to, float seconds) =>
        new Of<Transform>(transform.Object, transform, Property.Angle, new Vector4(to), seconds,
            static t => new Vector4(t.LocalAngle), static (t, value) => t.LocalAngle = value.X);

    /// <summary>
    /// Alpha goes along with the colour: from alpha 0.5 to a colour with alpha 1, it is 0.75 at an
    /// eased share of 0.5.
    /// </summary>
    public static Tween Tint(Drawable drawable, Colour to, float seconds) =>
        new Of<Drawable>(drawable.Object, drawable, Property.Colour, new Vector4(to.R, to.G, to.B, to.A), seconds,
            static d => new Vector4(d.Tint.R, d.Tint.G, d.Tint.B, d.Tint.A),
            static (d, value) => d.Tint = new Colour(value.X, value.Y, value.Z, value.W));

    public static Tween Tint(Group group, Colour to, float seconds) =>
        new Of<Group>(group.Object, group, Property.Colour, new Vector4(to.R, to.G, to.B, to.A), seconds,
            static g => new Vector4(g.Tint.R, g.Tint.G, g.Tint.B, g.Tint.A),
            static (g, value) => g.Tint = new Colour(value.X, value.Y, value.Z, value.W));

    /// <summary>
    /// Each write takes the tint as it is at that moment and replaces only its alpha, so changes to
    /// the colour meanwhile are kept.
    /// </summary>
    public static Tween Fade(Drawable drawable, float to, float seconds) =>
        new Of<Drawable>(drawable.Object, drawable, Property.Alpha, new Vector4(to), seconds,
            static d => new Vector4(d.Tint.A), static (d, value) => d.Tint = d.Tint.WithAlpha(value.X));

    public static Tween Fade(Group group, float to, float seconds) =>
        new Of<Group>(group.Object, group, Property.Alpha, new Vector4(to), seconds,
            static g => new Vector4(g.Alpha), static (g, value) => g.Alpha = value.X);

    /// <summary>Counts from one number to another, as long as the owner's object is there.</summary>
    public static Tween Number(Component owner, float from, float to, float seconds, Action<float> show) =>
        new Of<Action<float>>(owner.Object, show, Property.Number, new Vector4(to), seconds,
            _ => new Vector4(from), static (show, value) => show(value.X));

    /// <summary>
    /// T must be a class because Subject compares targets by reference; a boxed struct would never
    /// equal another.
    /// </summary>
    private sealed class Of<T>(
        SceneObject owner, T target, Property property, Vector4 to, float seconds, Func<T, Vector4> read, Action<T, Vector4> write)
        : Tween(owner, to, seconds) where T : class
    {
        /// <summary>
        /// For Number the target is the delegate itself, so two counts compete only when they were
        /// given the same delegate instance.
        /// </summary>
        private protected override (object, Property) Subject => (target, property);

        private protected override Vector4 Value
        {
            // Asked once, after the delay, when the tween begins; loops start again from that same
            // value.
            get => read(target);
            // An exception from here, such as one thrown by the action of Number, is caught in
            // Advance, which stops the tween and logs it.
            set => write(target, value);
        }
    }
}
