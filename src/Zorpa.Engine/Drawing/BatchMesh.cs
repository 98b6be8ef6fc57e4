using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// The triangles of a batch, made anew only when they differ from those of the last picture. Skia takes whole arrays,
/// so they have some room, or a crowd that changes its number would need new ones for every picture.
/// </summary>
internal sealed class BatchMesh : IDisposable
{
    private SKPoint[] _places = [];
    private SKPoint[] _texels = [];
    private SKColor[] _colours = [];
    private ushort[] _indices = [];
    private (int Corners, int Indices) _used;
    private SKVertices? _vertices;

    public SKVertices Update(
        ReadOnlySpan<SKPoint> places, ReadOnlySpan<SKPoint> texels, ReadOnlySpan<SKColor> colours, ReadOnlySpan<ushort> indices)
    {
        if (_vertices is not null
            && places.SequenceEqual(_places.AsSpan(0, _used.Corners)) && texels.SequenceEqual(_texels.AsSpan(0, _used.Corners))
            && colours.SequenceEqual(_colours.AsSpan(0, _used.Corners))
            && indices.SequenceEqual(_indices.AsSpan(0, _used.Indices))) return _vertices;

        _used = (places.Length, indices.Length);
        Copy(places, ref _places, places[0]);
        Copy(texels, ref _texels, default);
        Copy(colours, ref _colours, default);
        // Triangles in the room that is left have all corners in one point.
        Copy(indices, ref _indices, default);
        _vertices?.Dispose();
        return _vertices = SKVertices.CreateCopy(SKVertexMode.Triangles, _places, _texels, _colours, _indices);
    }

    public void Dispose() => _vertices?.Dispose();

    private static void Copy<T>(ReadOnlySpan<T> from, ref T[] to, T rest)
    {
        // Skia may draw several meshes in one go, so each has to end with a whole triangle.
        if (to.Length < from.Length || to.Length / 2 > from.Length) to = new T[from.Length + from.Length / 24 * 3];
        from.CopyTo(to);
        to.AsSpan(from.Length).Fill(rest);
    }
}
