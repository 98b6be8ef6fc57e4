using System.Collections;

namespace Zorpa.Engine;

/// <summary>
/// A scene on its way in. Scenes are templates of the bundle "scenes"; the objects in them become the topmost ones.
/// When its content is broken the log says why, and whoever goes on asking for its progress gets an error, too.
/// </summary>
public sealed class SceneLoading
{
    /// <summary>What the full names of scenes begin with.</summary>
    internal const string Bundle = "scenes/";

    private const float ReadShare = 0.9f;

    /// <summary>Few enough for a loading cover to go on moving.</summary>
    private const int TemplatesPerStep = 8;

    private readonly Host _host;
    private readonly Routine _routine;
    private float _progress;

    internal SceneLoading(Host host, string name, bool adding)
    {
        (_host, Name) = (host, name);
        if (host.Assets.Find<TemplateUses>(Bundle + name) is null)
        {
            var scenes = host.Assets.NamesOf(typeof(ObjectTemplate)).Where(other => other.StartsWith(Bundle));
            throw new FileNotFoundException($"There is no scene \"{name}\", which would be the template "
                + $"{Bundle}{name}; {Nearest.Hint(name, scenes.Select(other => other[Bundle.Length..]))}");
        }
        _routine = host.Run(Load(Bundle + name, adding));
    }

    public string Name { get; }

    /// <summary>From 0 to 0.9 while reading, 1 when the scene is there.</summary>
    public float Progress => _routine.IsRunning || _progress == 1
        ? _progress
        : throw new InvalidOperationException($"The scene \"{Name}\" could not be loaded; the log says why.");

    /// <summary>While false the scene waits, read but not there.</summary>
    public bool MayActivate { get; set; } = true;

    public bool IsDone => Progress == 1;

    private IEnumerator Load(string name, bool adding)
    {
        yield return null;
        var names = TemplateUses.AllOf(name, _host.Assets);
        for (var i = 0; i < names.Count; i++)
        {
            _host.Assets.Load<ObjectTemplate>(names[i]);
            _progress = ReadShare * ((i + 1f) / names.Count);
            if ((i + 1) % TemplatesPerStep == 0) yield return null;
        }
        var scene = _host.Assets.Load<ObjectTemplate>(name);
        var pictures = _host.Painter.Prepare(Name, scene.Prototype);
        while (!MayActivate || !pictures.IsCompleted) yield return null;

        _host.Scenes.Enter(Name, scene.Make(_host, Name).Children, adding);
        _progress = 1;
    }
}
