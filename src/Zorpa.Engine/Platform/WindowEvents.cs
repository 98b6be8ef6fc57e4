using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>Hands on to a host what happens to its window: fingers, keys, size, being looked at or not.</summary>
internal sealed unsafe class WindowEvents(Pane pane, Host host)
{
    private const int Mouse = 0;

    /// <summary>Milliseconds between two looks whether there is something to call the player for.</summary>
    private const int Nap = 1000;

    private readonly WindowCall _call = new(pane, host.Reminders);
    private readonly WindowKeyboard _keyboard = new(pane, host);
    private bool _isAway;

    /// <summary>The window is on another display now, or the display shows another number of frames.</summary>
    public event Action? DisplayChanged;

    /// <summary>
    /// Reads all that waits. While nobody can see the window the game is paused, and this waits too.
    /// False once the game is over.
    /// </summary>
    public bool Read()
    {
        SDL_Event one;
        _keyboard.Follow();
        while (SDL_PollEvent(&one)) Handle(one);
        _call.CallIfDue();
        while (_isAway && !host.IsQuitting)
        {
            if (SDL_WaitEventTimeout(&one, Nap)) Handle(one);
            _call.CallIfDue();
        }
        return !host.IsQuitting;
    }

    private void Handle(in SDL_Event one)
    {
        switch ((SDL_EventType)one.type)
        {
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when one.button.button == SDL_BUTTON_LEFT:
                host.Touches.Press(Mouse, FromWindow(one.button.x, one.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when one.button.button == SDL_BUTTON_LEFT:
                host.Touches.Release(Mouse);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION when one.motion.state.HasFlag(SDL_MouseButtonFlags.SDL_BUTTON_LMASK):
                host.Touches.Move(Mouse, FromWindow(one.motion.x, one.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                host.Touches.Pinch(FromWindow(one.wheel.mouse_x, one.wheel.mouse_y), one.wheel.y);
                break;

            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                host.Touches.Press(Finger(one.tfinger), FromShares(one.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                host.Touches.Move(Finger(one.tfinger), FromShares(one.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                host.Touches.Release(Finger(one.tfinger));
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                host.Touches.Cancel(Finger(one.tfinger));
                break;

            case SDL_EventType.SDL_EVENT_KEY_DOWN or SDL_EventType.SDL_EVENT_KEY_UP when IsBack(one.key):
                host.Touches.HoldBack(one.key.down);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN: _keyboard.Press(one.key); break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT: _keyboard.Type(one.text); break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING: _keyboard.Compose(one.edit); break;

            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                Measure();
                pane.Forget();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_SAFE_AREA_CHANGED: Measure(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED: pane.Forget(); break;
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
            case SDL_EventType.SDL_EVENT_DISPLAY_CURRENT_MODE_CHANGED:
                DisplayChanged?.Invoke();
                break;

            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: Look(true); break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: Look(false); break;

            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
            case SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
            case SDL_EventType.SDL_EVENT_DID_ENTER_BACKGROUND:
                Leave(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
            case SDL_EventType.SDL_EVENT_DID_ENTER_FOREGROUND:
                Leave(false);
                break;

            case SDL_EventType.SDL_EVENT_QUIT: host.Quit(); break;
        }
    }

    /// <summary>Tells the host how large its screen is, and how much of it is free of notches.</summary>
    public void Measure()
    {
        // Put away, a window may have no size at all. Nothing should lose its place for that.
        if (pane.Size is not { X: > 0, Y: > 0 } size) return;
        host.Display.Resize(size);

        SDL_Rect free;
        if (!SDL_GetWindowSafeArea(pane.Window, &free)) return;
        var safe = new Bounds(FromWindow(free.x, free.y + free.h), FromWindow(free.x + free.w, free.y));
        if (safe != host.Display.SafeArea) host.Display.SafeArea = safe;
    }

    private void Look(bool isLookedAt)
    {
        _call.Look(isLookedAt);
        host.ChangeFocus(isLookedAt);
    }

    private void Leave(bool away)
    {
        if (_isAway == away) return;
        _isAway = away;
        if (away) host.Pause();
        else host.Resume();
    }

    /// <summary>From the window's own units, y down, to pixels, y up.</summary>
    private Vector2 FromWindow(float x, float y)
    {
        var pixels = new Vector2(x, y) * SDL_GetWindowPixelDensity(pane.Window);
        return pixels with { Y = host.Display.Size.Y - pixels.Y };
    }

    private Vector2 FromShares(in SDL_TouchFingerEvent touch) => new Vector2(touch.x, 1 - touch.y) * host.Display.Size;

    /// <summary>From 1 up, whatever number the system gives a finger.</summary>
    private static int Finger(in SDL_TouchFingerEvent touch) => (int)((ulong)touch.fingerID % int.MaxValue) + 1;

    private static bool IsBack(in SDL_KeyboardEvent key) =>
        !key.repeat && key.scancode is SDL_Scancode.SDL_SCANCODE_ESCAPE or SDL_Scancode.SDL_SCANCODE_AC_BACK;
}
