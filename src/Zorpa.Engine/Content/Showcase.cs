using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Shows one thing of the content alone: a scene as it is, a screen on a canvas, anything else of the world
/// as large as the picture allows.
/// </summary>
public sealed class Showcase
{
    private const string Scenes = "scenes/";

    /// <summary>How much of the picture a thing of the world fills.</summary>
    private const float Filled = 0.85f;

    /// <summary>Neither white paper nor dark ink gets lost on it.</summary>
    private static readonly Colour Cloth = Colour.Parse("#A9BFD3");

    private readonly Host _host;
    private readonly Camera? _camera;

    /// <param name="host">One without a game in it.</param>
    /// <param name="name">Of a template or scene, with its bundle or alone.</param>
    public Showcase(Host host, string name)
    {
        _host = host;
        host.Painter.Background = Cloth;
        var fullName = Find(name);
        if (fullName.StartsWith(Scenes, StringComparison.OrdinalIgnoreCase))
        {
            var loading = host.Scenes.Load(fullName[Scenes.Length..]);
            host.StepUntil(() => loading.IsDone);
        }
        else
        {
            _camera = new SceneObject("Camera").Add<Camera>();
            Thing = Put(host.Assets.Load<ObjectTemplate>(fullName));
            host.Step();
            Focus();
        }
    }

    /// <summary>What was put up; null for a scene.</summary>
    public SceneObject? Thing { get; }

    /// <summary>Follows a thing that grew, shrank or moved.</summary>
    public void Focus()
    {
        if (Thing is not { Area: null } || Seen() is not { Width: > 0, Height: > 0 } seen) return;
        var screen = _host.Display.Size;
        _camera!.Transform.Position = new Vector3(seen.Center, 0);
        _camera.Size = Math.Max(seen.Height, seen.Width * screen.Y / screen.X) / 2 / Filled;
    }

    private string Find(string name)
    {
        var names = _host.Assets.NamesOf(typeof(ObjectTemplate)).ToArray();
        return Array.Find(names, other => Ends(other, name))
            ?? throw new FileNotFoundException($"Nothing in the content is called \"{name}\"; {Nearest.Hint(name, names)}");

        static bool Ends(string name, string end) =>
            name.EndsWith(end, StringComparison.OrdinalIgnoreCase) && (name.Length == end.Length || name[^(end.Length + 1)] == '/');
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
        var screen = _host.Display.Size;
        var view = new View(_camera!, (int)screen.X, (int)screen.Y);
        foreach (var drawable in Thing!.FindAll<Drawable>())
        {
            var toPixels = view.Of(drawable.Object);
            foreach (var corner in (ReadOnlySpan<Vector2>)[new(0, 0), new(0, 1), new(1, 0), new(1, 1)])
            {
                var pixel = Vector2.Transform(drawable.Extent.At(corner) * new Vector2(1, -1), toPixels);
                var world = _camera!.ScreenToWorld(pixel with { Y = screen.Y - pixel.Y });
                var point = new Bounds(new Vector2(world.X, world.Y), new Vector2(world.X, world.Y));
                all = all?.Including(point) ?? point;
            }
        }
        return all;
    }
}
