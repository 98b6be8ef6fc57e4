using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>The window a game is played in. It runs a host: sixty steps a second, one picture a frame.</summary>
public sealed unsafe class Window : IDisposable
{
    private readonly Pane _pane;
    private Pace _pace;

    public Window(WindowSettings settings)
    {
        // A finger is a finger and the mouse is the mouse: without this each would be reported as both.
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0"u8);
        if (!SDL_InitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO)) throw new WindowException("There is no screen for a window");
        _pane = Open(settings);
        _pace = NewPace();
    }

    /// <summary>Told once, when the first picture is there.</summary>
    public event Action? Appeared;

    /// <summary>Size of the inside in pixels.</summary>
    public Vector2 Size => _pane.Size;

    public Graphics Graphics => _pane.Graphics;

    /// <summary>Other windows lie over all of it. The game goes on, as it may be heard.</summary>
    private bool IsCovered => SDL_GetWindowFlags(_pane.Window).HasFlag(SDL_WindowFlags.SDL_WINDOW_OCCLUDED);

    /// <summary>Plays a host until it quits.</summary>
    public void Run(Host host)
    {
        host.Web.Shown += address => SDL_OpenURL(address.AbsoluteUri);
        host.Clipboard.Connect(() => SDL_GetClipboardText() ?? "", ClipboardOffer.Make);
        var events = new WindowEvents(_pane, host);
        events.DisplayChanged += () => _pace = NewPace();
        events.Measure();
        // The first picture takes a while, and until then players would see a black window.
        Frame(host);
        SDL_ShowWindow(_pane.Window);
        _pane.Forget();
        _pane.Show(host, _pace.IsHeldBack);
        host.Log.Tell(null, Appeared);
        while (events.Read()) Frame(host);
    }

    /// <summary>Ends the game as the window's own close button does. Any thread may call this.</summary>
    public void Close()
    {
        var quit = new SDL_Event { type = (uint)SDL_EventType.SDL_EVENT_QUIT };
        SDL_PushEvent(&quit);
    }

    public void Dispose()
    {
        _pane.Dispose();
        SDL_QuitSubSystem(SDL_InitFlags.SDL_INIT_VIDEO);
    }

    private void Frame(Host host)
    {
        host.Step(_pace.BeginFrame() * host.Clock.Haste);
        var isShown = !IsCovered && _pane.Show(host, _pace.IsHeldBack);
        host.Clock.Seen();
        if (SDL_ScreenSaverEnabled() == host.Display.StaysAwake) LetSleep(!host.Display.StaysAwake);
        host.Rest(_pace.Rest(isShown, host.Display.FrameRate));
    }

    private static void LetSleep(bool may) => _ = may ? SDL_EnableScreenSaver() : SDL_DisableScreenSaver();

    private Pace NewPace()
    {
        var mode = SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_pane.Window));
        return new Pace(TimeProvider.System, mode is null ? 0 : mode->refresh_rate, _pane.IsHeldBack);
    }

    private static Pane Open(WindowSettings settings)
    {
        if (settings.Drawing == WindowDrawing.Memory || settings.Drawing == WindowDrawing.Best && !GraphicsCard.MayBeThere)
            return new PixelPane(settings);
        try
        {
            var pane = new GlPane(settings);
            if (settings.Drawing == WindowDrawing.OpenGl || pane.Graphics == Graphics.Card) return pane;
            pane.Dispose();
        }
        catch (Exception error) when (error is WindowException or NotSupportedException && settings.Drawing == WindowDrawing.Best) { }
        return new PixelPane(settings);
    }
}
