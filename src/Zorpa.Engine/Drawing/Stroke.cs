using System.Numerics;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>What one drawable puts into a picture: cutouts of atlases, or a figure.</summary>
/// <param name="Stencil">Index of the mask that it is seen through.</param>
/// <param name="Seen">The pixels that it may lie on.</param>
internal readonly record struct Stroke(
    Drawable Source, int Stencil, Look Look, Colour Tint, Matrix3x2 ToPixels, Figure? Figure, Range Cutouts, Bounds Seen);

/// <summary>How a mask lies in a picture.</summary>
/// <param name="Outer">Index of the next one further out.</param>
/// <param name="Path">Its edge when a shape gives it its form, in the same units as the rectangle that it has otherwise.</param>
/// <param name="Cutouts">Of the image that gives it its form; null without any.</param>
/// <param name="Seen">The pixels that show through at most.</param>
internal readonly record struct Stencil(
    Mask Mask, int Outer, Matrix3x2 ToPixels, SKPath? Path, Bounds? Rect, Range? Cutouts, Bounds Seen);

/// <summary>A convex cutout of an atlas.</summary>
internal readonly record struct Cutout(Texture Texture, Range Corners);

/// <summary>A corner of a cutout, in pixels of the picture.</summary>
internal readonly record struct Corner(Vector2 Place, Vector2 Texel, SKColor Colour);
