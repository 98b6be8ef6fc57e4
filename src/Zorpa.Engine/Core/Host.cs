using System.Collections;
using System.Collections.Concurrent;

namespace Zorpa.Engine;

/// <summary>
/// One running game: its scenes, its time and everything that belongs to it alone. Statics of the game are only
/// faces for what hangs here, so several hosts can run side by side, one a thread.
/// </summary>
public sealed partial class Host : IDisposable
{
    [ThreadStatic] private static Host? _current;

    private readonly Dictionary<Type, object> _services = [];
    private readonly ConcurrentQueue<Action> _posted = new();
    private readonly AutoResetEvent _news = new(false);
    private bool _isDisposed;

    public Host(HostSettings settings)
    {
        Enter();
        Settings = settings;
        Clock = new Clock(settings.Time);
        Random = new Random(settings.Seed);
        Reminders = new Reminders(Clock);
        Display = new Display(settings.ScreenSize, Log);
        Layouts = new Layouts(this);
        Language = settings.Language;
        Storage = new Folder(settings.StorageFolder);
        Preferences = new Preferences(this);
        Web = new Web(this);
        Routines = new RoutineRunner(this);
        Scenes = new LoadedScenes(this);
        Assets = new Assets(this);
        Sounds = new Sounds(this);
        Buttons = new Buttons(Sounds);
        Touches = new Touches(this);
        Keyboard = new Keyboard(Touches);
        Painter = new Painter(this);
    }

    /// <summary>The host that runs on this thread.</summary>
    public static Host Current =>
        _current ?? throw new InvalidOperationException("No host runs on this thread. Make one first: new Host(settings).");

    public HostSettings Settings { get; }
    public Clock Clock { get; }
    public Log Log { get; } = new();
    public Display Display { get; }

    /// <summary>The one source of chance, so that a seed repeats a whole game. Whoever repeats a part of it puts new dice there.</summary>
    public Random Random { get; set; }

    /// <summary>"ko", "ja", "tw", "th" or "en": decides on fonts and on variants of assets.</summary>
    public string Language { get; set; }

    /// <summary>Where the program keeps its own files.</summary>
    public Folder Storage { get; }

    public Preferences Preferences { get; }
    public Clipboard Clipboard { get; } = new();
    public Reminders Reminders { get; }
    public Web Web { get; }
    public LoadedScenes Scenes { get; }
    public Assets Assets { get; }
    public Sounds Sounds { get; }
    public Touches Touches { get; }
    public Keyboard Keyboard { get; }
    public Painter Painter { get; }
    public Buttons Buttons { get; }

    /// <summary>The camera that is drawn: the one that was enabled last.</summary>
    public Camera? MainCamera => Cameras.LastOrDefault();

    internal List<Camera> Cameras { get; } = [];
    internal RoutineRunner Routines { get; }
    internal Tweens Tweens { get; } = new();
    internal StepList Steps { get; } = new();
    internal SpareLists<Component> SpareLists { get; } = new();
    internal Graveyard Graveyard { get; } = new();
    internal Animators Animators { get; } = new();
    internal Layouts Layouts { get; }

    /// <summary>Grows with every change of the tree, for those who keep something that follows its order.</summary>
    internal int TreeVersion { get; private set; }

    public event Action? Paused;
    public event Action? Resumed;
    public event Action<bool>? FocusChanged;
    public event Action? Quitting;

    /// <summary>The host's own copy of a service, made when first asked for. This is where the state of statics lives.</summary>
    public T Service<T>() where T : class, new()
    {
        if (_services.TryGetValue(typeof(T), out var service)) return (T)service;
        var made = new T();
        _services.Add(typeof(T), made);
        return made;
    }

    /// <summary>Lets the next user of a service start with a fresh one.</summary>
    public void Forget<T>() where T : class
    {
        if (_services.Remove(typeof(T), out var service)) (service as IDisposable)?.Dispose();
    }

    /// <summary>Starts a routine that belongs to nobody else and outlives scenes.</summary>
    public Routine Run(IEnumerator steps) => Routines.Start(null, steps);

    /// <summary>Runs an action on the main thread before the next step. Any thread may call this.</summary>
    public void Post(Action action)
    {
        _posted.Enqueue(action);
        _news.Set();
    }

    public void Pause() => Log.Tell(null, Paused);
    public void Resume() => Log.Tell(null, Resumed);
    public void ChangeFocus(bool hasFocus) => Log.Tell(null, FocusChanged, listener => listener(hasFocus));

    /// <summary>True once the game is over: nothing moves any more.</summary>
    public bool IsQuitting { get; private set; }

    /// <summary>
    /// At once, or with the end of the step in which somebody asks for it: until then everybody still finds what they look for.
    /// </summary>
    public void Quit()
    {
        if (_isStepping) _isLastStep = true;
        else End();
    }

    public void Dispose()
    {
        if (_isDisposed) return;
        _isDisposed = true;
        var next = _current == this ? null : _current;
        Enter();
        End();
        Scenes.Close();
        Routines.StopAll(null);
        foreach (var service in _services.Values.OfType<IDisposable>().ToArray()) Log.Tell(null, service.Dispose);
        Preferences.Save();
        Web.Dispose();
        Painter.Dispose();
        Assets.Dispose();
        _current = next;
    }

    internal void TreeChanged() => TreeVersion++;

    private void End()
    {
        if (IsQuitting) return;
        IsQuitting = true;
        Log.Tell(null, Quitting);
    }

    private void Enter() => _current = this;
}
