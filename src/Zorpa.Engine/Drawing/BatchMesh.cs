using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>The triangles of a batch, made anew only when they differ from those of the last picture.</summary>
internal sealed class BatchMesh : IDisposable
{
    private SKPoint[] _places = [];
    private SKPoint[] _texels = [];
    private SKColor[]? _colours;
    private ushort[] _indices = [];
    private SKVertices? _vertices;

    /// <param name="colours">Empty where nothing is tinted, which is faster to draw.</param>
    public SKVertices Update(
        ReadOnlySpan<SKPoint> places, ReadOnlySpan<SKPoint> texels, ReadOnlySpan<SKColor> colours, ReadOnlySpan<ushort> indices)
    {
        if (_vertices is not null && places.SequenceEqual(_places) && texels.SequenceEqual(_texels)
            && colours.SequenceEqual(_colours) && indices.SequenceEqual(_indices)) return _vertices;

        Copy(places, ref _places);
        Copy(texels, ref _texels);
        Copy(indices, ref _indices);
        if (colours.IsEmpty) _colours = null;
        else Copy(colours, ref _colours);
        _vertices?.Dispose();
        return _vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, _places, _texels, _colours, _indices);
    }

    public void Dispose() => _vertices?.Dispose();

    private static void Copy<T>(ReadOnlySpan<T> from, [System.Diagnostics.CodeAnalysis.NotNull] ref T[]? to)
    {
        if (to is null || to.Length != from.Length) to = new T[from.Length];
        from.CopyTo(to);
    }
}
