using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Shows one thing of the content alone: a scene as it is, a screen on a canvas, anything else of the world
/// as large as the picture allows.
/// </summary>
public sealed class Showcase
{
    /// <summary>How much of the picture a thing of the world fills.</summary>
    private const float Filled = 0.85f;

    /// <summary>What an effect gets, whose parts may fly anywhere.</summary>
    private static readonly Bounds RoomForEffects = Bounds.Around(Vector2.Zero, new Vector2(4));

    /// <summary>Neither white paper nor dark ink gets lost on it.</summary>
    private static readonly Colour Cloth = Colour.Parse("#A9BFD3");

    private readonly Host _host;
    private readonly Camera? _camera;

    private Showcase(Host host, string name)
    {
        _host = host;
        var fullName = name.Contains('/') ? name : Find(name);
        // Loaded here, because what is wrong with it should reach whoever wants to see it.
        var template = host.Assets.Load<ObjectTemplate>(fullName);
        if (fullName.StartsWith(SceneLoading.Bundle, StringComparison.OrdinalIgnoreCase))
        {
            var loading = host.Scenes.Load(fullName[SceneLoading.Bundle.Length..]);
            host.StepUntil(() => loading.IsDone);
            return;
        }
        host.Painter.Background = Cloth;
        _camera = new SceneObject("Camera").Add<Camera>();
        Thing = Put(template);
        host.Step();
        Focus();
    }

    private Showcase(Host host, SceneObject thing) => (_host, Thing) = (host, thing);

    /// <summary>What was put up; null for a scene.</summary>
    public SceneObject? Thing { get; }

    /// <param name="host">One without a game in it.</param>
    /// <param name="name">Of a template or scene, with its bundle or alone.</param>
    public static Showcase Open(Host host, string name) => new(host, name);

    /// <summary>For what stands in its place already, and stays there.</summary>
    public static Showcase Of(SceneObject thing) => new(thing.Host, thing);

    /// <summary>Follows a thing that grew, shrank or moved.</summary>
    public void Focus()
    {
        if (_camera is null || Thing is not { Area: null } || Seen() is not { Width: > 0, Height: > 0 } seen) return;
        var screen = _host.Display.Size;
        _camera.Transform.Position = new Vector3(seen.Center, 0);
        _camera.Size = Math.Max(seen.Height, seen.Width * screen.Y / screen.X) / 2 / Filled;
    }

    /// <summary>The bundle can be left out.</summary>
    private string Find(string name)
    {
        var names = _host.Assets.NamesOf(typeof(ObjectTemplate)).ToArray();
        return Array.Find(names, full => full.EndsWith($"/{name}", StringComparison.OrdinalIgnoreCase))
            ?? throw new FileNotFoundException($"Nothing in the content is called \"{name}\"; {Nearest.Hint(name, names)}");
    }

    private static SceneObject Put(ObjectTemplate template)
    {
        if (template.Prototype.Area is null || template.Prototype.Get<Canvas>() is not null) return template.Instantiate();
        return template.Instantiate(new SceneObject("Canvas").Add<Canvas>().Object);
    }

    /// <summary>The part of the world that is covered by what can be seen now.</summary>
    private Bounds? Seen()
    {
        Bounds? all = null;
        foreach (var drawable in Thing!.FindAll<Drawable>())
        {
            var part = drawable.Extent == View.Everywhere ? RoomForEffects : drawable.Bounds;
            all = all?.Including(part) ?? part;
        }
        return all;
    }
}
