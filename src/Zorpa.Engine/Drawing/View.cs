using System.Numerics;

namespace Zorpa.Engine;

/// <summary>Where things of the world lie in a picture: seen straight along z, so depth plays no part.</summary>
internal readonly struct View
{
    /// <summary>Reference pixels of one world unit, for things without an area.</summary>
    public const float PixelsPerUnit = 100;

    /// <summary>For what spreads so far and fast that measuring it would cost more than drawing it.</summary>
    public static readonly Bounds Everywhere = Bounds.Around(Vector2.Zero, new Vector2(1e6f));

    private readonly Matrix4x4 _toPixels;

    /// <param name="camera">Null sees nothing.</param>
    public View(Camera? camera, int width, int height)
    {
        All = new Bounds(Vector2.Zero, new Vector2(width, height));
        if (camera is null) return;
        var seen = camera.VisibleSize;
        _toPixels = Matrix4x4.CreateTranslation(-camera.Transform.Position)
            * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(camera.Transform.Rotation))
            * Matrix4x4.CreateScale(width / seen.X, -height / seen.Y, 1)
            * Matrix4x4.CreateTranslation(width / 2f, height / 2f, 0);
    }

    /// <summary>The whole picture, in its pixels.</summary>
    public Bounds All { get; }

    /// <summary>Pixels of the picture for one reference pixel of the world.</summary>
    public float PixelsPerReference => -_toPixels.M22 / PixelsPerUnit;

    /// <summary>From reference pixels around an object's place, y down, to those of the picture.</summary>
    public Matrix3x2 Of(SceneObject thing) =>
        Flatten(thing.Transform.Matrix * _toPixels, thing.Area is null ? 1 / PixelsPerUnit : 1);

    /// <summary>The same from reference pixels around the middle of the world.</summary>
    public Matrix3x2 OfWorld => Flatten(_toPixels, 1 / PixelsPerUnit);

    /// <summary>From reference pixels around an object's place to those around the middle of the world, both y up.</summary>
    public static Matrix3x2 InWorld(SceneObject thing)
    {
        var unit = thing.Area is null ? 1 : PixelsPerUnit;
        var m = thing.Transform.Flat;
        return new Matrix3x2(
            m.M11 * unit, m.M12 * unit, m.M21 * unit, m.M22 * unit, m.M31 * PixelsPerUnit, m.M32 * PixelsPerUnit);
    }

    /// <summary>False for what lies outside of these pixels or is seen exactly from the side.</summary>
    public static bool Shows(Bounds pixels, Bounds extent, in Matrix3x2 toPixels)
    {
        const float Nothing = 0.01f;
        if (MathF.Abs(toPixels.GetDeterminant()) * extent.Width * extent.Height < Nothing) return false;
        return pixels.Overlaps(Around(extent, toPixels));
    }

    /// <summary>True when nothing of the picture can be seen but this, and what lies in front of it.</summary>
    public bool IsFilledBy(Drawable drawable)
    {
        if (!drawable.IsOpaque || drawable.IsAdditive || (drawable.Tint * drawable.Around.Tint).A < 1 || drawable.Around.Mask is not null)
            return false;
        var toPixels = Of(drawable.Object);
        if (toPixels.M12 != 0 || toPixels.M21 != 0) return false;
        var (filled, nearly) = (Around(drawable.Extent, toPixels), new Vector2(0.01f));
        return filled.Contains(All.Min + nearly) && filled.Contains(All.Max - nearly);
    }

    /// <summary>The pixels around an extent, however it is turned.</summary>
    public static Bounds Around(Bounds extent, in Matrix3x2 toPixels)
    {
        var center = Vector2.Transform(extent.Center * new Vector2(1, -1), toPixels);
        var half = extent.Size / 2;
        var reach = new Vector2(
            MathF.Abs(toPixels.M11) * half.X + MathF.Abs(toPixels.M21) * half.Y,
            MathF.Abs(toPixels.M12) * half.X + MathF.Abs(toPixels.M22) * half.Y);
        return new Bounds(center - reach, center + reach);
    }

    private static Matrix3x2 Flatten(in Matrix4x4 m, float unit) =>
        new(m.M11 * unit, m.M12 * unit, -m.M21 * unit, -m.M22 * unit, m.M41, m.M42);
}
