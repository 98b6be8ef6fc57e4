namespace Zorpa.ContentBuild.Sound;

/// <summary>Loudness over time: a drawn shape with its own length, or a note held as long as one likes.</summary>
internal readonly struct Envelope
{
    private readonly Contour? _shape;
    private readonly double[]? _hold;
    private readonly Stroke _stroke;

    public Envelope(Layer layer, Stroke stroke)
    {
        _shape = layer.Shape;
        _hold = layer.Hold;
        _stroke = stroke;
        if (_shape is null && _hold is null) throw new FormatException($"A layer made as {layer.Make} needs a shape or a hold.");
    }

    public double Length => _shape?.Length ?? _stroke.Length + _hold![3];

    public double At(double time)
    {
        if (_shape is not null) return _stroke.Force * Math.Max(0, (Acoustics.Gain(_shape.At(time)) - 0.001) / 0.999);
        var (attack, settle, release) = (_hold![0], _hold[1], _hold[3]);
        var sustain = Acoustics.Gain(_hold[2]);
        return _stroke.Force * Acoustics.Rise(time / attack) * (sustain + (1 - sustain) * Math.Exp(-time / settle))
            * Acoustics.Fall((time - _stroke.Length) / release);
    }
}
