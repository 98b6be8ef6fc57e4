/*
 * Gives the loudness factor at any moment of a stroke, scaled by its force. The constructor takes
 * its numbers from Hold, and fails if there is neither a hold of four nor a shape. Where a layer
 * has both, Length and At follow the shape.
 */
namespace Zorpa.ContentBuild;

/// <summary>Loudness over time: a drawn shape with its own length, or a note held as long as one likes.</summary>
internal sealed class Envelope
{
    private const double Silence = 0.001;

    private readonly Stroke _stroke;
    private readonly Contour? _shape;
    private readonly double _attack, _settle, _sustain, _release;

    public Envelope(Layer layer, Stroke stroke)
    {
        (_shape, _stroke) = (layer.Shape, stroke);
        if (layer.Hold is [var attack, var settle, var sustain, var release])
            (_attack, _settle, _sustain, _release) = (attack, settle, Acoustics.Gain(sustain), release);
        else if (_shape is null)
            throw new FormatException($"A layer made as {layer.Make} needs a shape, or a hold of four numbers.");
    }

    public double Length => _shape?.Length ?? _stroke.Length + _release;

    /// <summary>
    /// Subtracting Silence lets a shape at -60 dB reach true zero while 0 dB stays 1. A hold sinks
    /// from full towards sustain, and its release starts when the stroke's length is over.
    /// </summary>
    public double At(double time) => _stroke.Force * (_shape is not null
        ? Math.Max(0, (Acoustics.Gain(_shape.At(time)) - Silence) / (1 - Silence))
        : Acoustics.Rise(time / _attack) * (_sustain + (1 - _sustain) * Math.Exp(-time / _settle))
            * Acoustics.Fall((time - _stroke.Length) / _release));
}
