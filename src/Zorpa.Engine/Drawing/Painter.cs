namespace Zorpa.Engine;

/// <summary>Draws the world of a host in its one order, as the main camera sees it.</summary>
public sealed class Painter : IDisposable
{
    private readonly Host _host;
    private readonly DrawingList _list;
    private Easel? _memory;
    private bool _isShown;

    internal Painter(Host host)
    {
        _host = host;
        _list = new DrawingList(host);
        Dice = new Random(host.Settings.Seed);
    }

    /// <summary>What is seen where nothing is.</summary>
    public Colour Background { get; set; } = Colour.Black;

    public Quality Quality { get; set; } = Quality.Levels[^1];

    /// <summary>Chance for what is only seen. A picture must never change how the rules roll.</summary>
    public Random Dice { get; }

    /// <summary>Draws the world as it is now, in the size of the screen.</summary>
    public Picture Draw()
    {
        var picture = new Picture((int)_host.Display.Size.X, (int)_host.Display.Size.Y);
        _memory ??= new Easel(card: null);
        _memory.Forget();
        Sketch(picture.Width, picture.Height, _memory);
        picture.Paint(_memory.Paint);
        if (_isShown) Dispose();
        return picture;
    }

    /// <summary>
    /// Decodes what is in the world now on other threads, also what a cover hides, so that a window shows it without a pause.
    /// Where there is no window nobody waits for that.
    /// </summary>
    public Task Prepare()
    {
        if (!_isShown) return Task.CompletedTask;
        _list.Refresh();
        return Prepare(AtlasesOf(_list.Drawables.ToArray().OfType<Image>()));
    }

    /// <summary>The same for a scene that isn't there yet, with what it showed the last time.</summary>
    internal Task Prepare(string scene, SceneObject things)
    {
        if (!_isShown) return Task.CompletedTask;
        return Prepare(AtlasesOf(things.FindAll<Image>(withInactive: true)).Concat(_host.Service<SceneAtlases>().Of(scene)));
    }

    public void Dispose()
    {
        _memory?.Dispose();
        _memory = null;
    }

    /// <summary>Where something is drawn, later ones on top; touches ask this to find what lies in front.</summary>
    internal DrawingOrder OrderOf(Drawable drawable) => _list.PlaceOf(drawable);

    /// <summary>Where something would be drawn that had the form of a shape.</summary>
    internal DrawingOrder OrderOf(TouchShape shape) => _list.PlaceOf(shape);

    /// <summary>Lets an easel find out what the world looks like now. It then has to be painted where it changed.</summary>
    internal void Sketch(int width, int height, Easel easel)
    {
        // A window has textures of its own; then those of a picture made beside it are not worth their memory.
        _isShown |= easel != _memory;
        _list.Refresh();
        var view = new View(_host.MainCamera, width, height);
        easel.Begin(view, Background, _list.Effects);
        foreach (var drawable in SeenIn(view)) Draw(drawable, easel);
        easel.Compare();
    }

    private Task Prepare(IEnumerable<Atlas> atlases)
    {
        var preparation = _host.Service<SceneAtlases>().Prepare(atlases);
        _host.Track(preparation);
        return preparation;
    }

    private IEnumerable<Atlas> AtlasesOf(IEnumerable<Image> images) =>
        images.Select(image => image.Sprite?.For(_host.Display.Size).Atlas).OfType<Atlas>();

    /// <summary>Whatever lies behind something that fills the whole picture is left out, such as the town behind a screen.</summary>
    private ReadOnlySpan<Drawable> SeenIn(in View view)
    {
        var all = _list.Drawables;
        if (_list.Effects.Count > 0) return all;
        for (var i = all.Length - 1; i > 0; i--)
            if (view.IsFilledBy(all[i])) return all[i..];
        return all;
    }

    /// <summary>What can't be drawn is reported once and left out, so that the rest of the picture lives on.</summary>
    private void Draw(Drawable drawable, Easel easel)
    {
        try
        {
            easel.Draw(drawable);
        }
        catch (Exception error)
        {
            _host.Log.Error(drawable, error);
            drawable.IsEnabled = false;
        }
    }
}
