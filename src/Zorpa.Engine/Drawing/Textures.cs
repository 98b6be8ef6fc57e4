using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// The pictures that one target draws from, each decoded and handed to the graphics card when it is first needed, and
/// let go when a new scene doesn't show it or nobody has seen it for long. Things drawn much smaller than they are come
/// from a halved copy, so that they don't flicker.
/// </summary>
/// <param name="card">The graphics card; null draws from memory.</param>
internal sealed class Textures(GRContext? card) : IDisposable
{
    /// <summary>Pictures for which an atlas is kept though nothing of it is seen: some minutes.</summary>
    internal const int Patience = 20_000;

    /// <summary>Steps in which a new scene shows what it is made of: ten seconds, in which few pictures may be drawn.</summary>
    private const int Arrival = 10 * Clock.StepsPerSecond;

    private const int Halvings = 3;

    private readonly Dictionary<Atlas, Sizes> _textures = [];
    private int _picture;
    private LoadedScene? _scene;
    private int _firstOfScene;
    private long _arrived;

    /// <param name="scale">Target pixels of one atlas pixel.</param>
    public Texture Get(Atlas atlas, float scale)
    {
        if (!_textures.TryGetValue(atlas, out var sizes)) _textures.Add(atlas, sizes = new Sizes());
        sizes.LastPicture = _picture;
        var halvings = 0;
        for (; scale < 0.505f && halvings < Halvings; scale *= 2) halvings++;
        return sizes.Halved[halvings] ?? Make(atlas, sizes.Halved, halvings);
    }

    /// <summary>The next picture begins.</summary>
    public void Tidy()
    {
        _picture++;
        var (scene, step) = (Host.Current.Scenes.Active, Host.Current.Clock.Step);
        if (scene != _scene) (_scene, _firstOfScene, _arrived) = (scene, _picture, step + Arrival);
        var hasArrived = step >= _arrived;
        foreach (var (atlas, sizes) in _textures)
        {
            if (_picture - sizes.LastPicture <= Patience && (!hasArrived || sizes.LastPicture >= _firstOfScene)) continue;
            _textures.Remove(atlas);
            atlas.GiveBack();
            sizes.Dispose();
        }
        if (!hasArrived) return;
        _arrived = long.MaxValue;
        card?.PurgeUnlockedResources(scratchResourcesOnly: false);
        Host.Current.Service<SceneAtlases>().Note(scene.Name, _textures.Keys);
    }

    public void Dispose()
    {
        foreach (var sizes in _textures.Values) sizes.Dispose();
        _textures.Clear();
    }

    private Texture Make(Atlas atlas, Texture?[] halved, int halvings)
    {
        halved[0] ??= new Texture(Load(atlas), 1);
        for (var i = 1; i <= halvings; i++) halved[i] ??= new Texture(Halve(halved[i - 1]!.Image), 1f / (1 << i));
        return halved[halvings]!;
    }

    private SKImage Load(Atlas atlas)
    {
        var image = atlas.Take();
        if (card is null) return image;
        using (image) return image.ToTextureImage(card, mipmapped: false);
    }

    private SKImage Halve(SKImage image)
    {
        var info = new SKImageInfo((image.Width + 1) / 2, (image.Height + 1) / 2, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var surface = card is null ? SKSurface.Create(info) : SKSurface.Create(card, budgeted: true, info);
        surface.Canvas.Scale(0.5f);
        surface.Canvas.DrawImage(image, 0, 0, Texture.Smooth);
        return surface.Snapshot();
    }

    private sealed class Sizes : IDisposable
    {
        /// <summary>In full size, in half of it, and so on, as far as somebody needed them.</summary>
        public Texture?[] Halved { get; } = new Texture?[Halvings + 1];

        /// <summary>The last one in which something of it was drawn.</summary>
        public int LastPicture { get; set; }

        public void Dispose()
        {
            foreach (var texture in Halved) texture?.Dispose();
        }
    }
}
