using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// The pictures that one target draws from, each decoded and handed to the graphics card once. Things drawn much
/// smaller than they are come from a halved copy, so that they don't flicker.
/// </summary>
/// <param name="card">The graphics card; null draws from memory.</param>
internal sealed class Textures(GRContext? card) : IDisposable
{
    private const int Halvings = 3;

    private readonly Dictionary<Atlas, Texture?[]> _textures = [];

    /// <param name="scale">Target pixels of one atlas pixel.</param>
    public Texture Get(Atlas atlas, float scale)
    {
        if (!_textures.TryGetValue(atlas, out var sizes)) _textures.Add(atlas, sizes = new Texture?[Halvings + 1]);
        var halvings = 0;
        for (; scale < 0.505f && halvings < Halvings; scale *= 2) halvings++;
        return sizes[halvings] ?? Make(atlas, sizes, halvings);
    }

    /// <summary>Lets go of what was unloaded.</summary>
    public void Tidy()
    {
        foreach (var (atlas, sizes) in _textures)
        {
            if (!atlas.IsGone) continue;
            _textures.Remove(atlas);
            foreach (var texture in sizes) texture?.Dispose();
        }
    }

    public void Dispose()
    {
        foreach (var sizes in _textures.Values)
            foreach (var texture in sizes) texture?.Dispose();
        _textures.Clear();
    }

    private Texture Make(Atlas atlas, Texture?[] sizes, int halvings)
    {
        sizes[0] ??= new Texture(Load(atlas), 1);
        for (var i = 1; i <= halvings; i++) sizes[i] ??= new Texture(Halve(sizes[i - 1]!.Image), 1f / (1 << i));
        return sizes[halvings]!;
    }

    private SKImage Load(Atlas atlas)
    {
        var image = atlas.Take();
        if (card is null) return image;
        using (image) return image.ToTextureImage(card, mipmapped: false);
    }

    private SKImage Halve(SKImage image)
    {
        var info = new SKImageInfo((image.Width + 1) / 2, (image.Height + 1) / 2, SKColorType.Rgba8888, SKAlphaType.Premul);
        using var surface = card is null ? SKSurface.Create(info) : SKSurface.Create(card, budgeted: true, info);
        surface.Canvas.Scale(0.5f);
        surface.Canvas.DrawImage(image, 0, 0, Texture.Smooth);
        return surface.Snapshot();
    }
}
