using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// Collects neighbours in the drawing order that come from one atlas and draws them together, which is what makes
/// a full board cheap. Where a batch is the same as at this point of the last picture, its mesh is used again.
/// </summary>
internal sealed class SpriteBatch : IDisposable
{
    /// <summary>Corners are counted with 16 bits.</summary>
    private const int MostCorners = ushort.MaxValue - 16;

    private readonly List<BatchMesh> _meshes = [];
    private readonly SKPaint _paint = new();
    private SKPoint[] _places = new SKPoint[256];
    private SKPoint[] _texels = new SKPoint[256];
    private SKColor[] _colours = new SKColor[256];
    private ushort[] _indices = new ushort[384];
    private int _corners;
    private int _indexCount;
    private int _drawn;

    public Texture? Texture { get; private set; }
    public Look Look { get; private set; }

    /// <summary>The next picture begins.</summary>
    public void Restart() => (_drawn, _corners, _indexCount) = (0, 0, 0);

    /// <summary>Whether the next thing can be drawn together with those that wait.</summary>
    public bool Fits(Texture texture, Look look) =>
        _corners == 0 || _corners < MostCorners && ReferenceEquals(Texture, texture) && Look == look;

    public void Add(Texture texture, Look look, ReadOnlySpan<Corner> cutout)
    {
        (Texture, Look) = (texture, look);
        Reserve(cutout.Length);
        for (var i = 2; i < cutout.Length; i++)
        {
            _indices[_indexCount++] = (ushort)_corners;
            _indices[_indexCount++] = (ushort)(_corners + i - 1);
            _indices[_indexCount++] = (ushort)(_corners + i);
        }
        foreach (ref readonly var corner in cutout)
        {
            _places[_corners] = new SKPoint(corner.Place.X, corner.Place.Y);
            _texels[_corners] = new SKPoint(corner.Texel.X, corner.Texel.Y);
            _colours[_corners++] = corner.Colour;
        }
    }

    public void Draw(SKCanvas canvas, SKColorFilter? filter)
    {
        if (_corners == 0) return;
        if (_drawn == _meshes.Count) _meshes.Add(new BatchMesh());
        var mesh = _meshes[_drawn++].Update(
            _places.AsSpan(0, _corners), _texels.AsSpan(0, _corners), _colours.AsSpan(0, _corners), _indices.AsSpan(0, _indexCount));
        _paint.Shader = Texture!.Shader;
        _paint.ColorFilter = filter;
        _paint.BlendMode = Look.Blend;
        canvas.ResetMatrix();
        canvas.DrawVertices(mesh, SKBlendMode.Modulate, _paint);
        (_corners, _indexCount) = (0, 0);
    }

    public void Dispose()
    {
        foreach (var mesh in _meshes) mesh.Dispose();
        _paint.Dispose();
    }

    private void Reserve(int corners)
    {
        if (_corners + corners > _places.Length)
        {
            var size = _places.Length * 2;
            Array.Resize(ref _places, size);
            Array.Resize(ref _texels, size);
            Array.Resize(ref _colours, size);
        }
        if (_indexCount + corners * 3 > _indices.Length) Array.Resize(ref _indices, _indices.Length * 2);
    }
}
