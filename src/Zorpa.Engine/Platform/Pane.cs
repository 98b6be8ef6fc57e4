using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>A window of the system, and the way pictures get into it.</summary>
internal abstract unsafe class Pane : IDisposable
{
    protected Pane(WindowSettings settings, SDL_WindowFlags flags)
    {
        var size = settings.Size ?? WindowSize.On(SDL_GetPrimaryDisplay());
        flags |= SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;
        Window = SDL_CreateWindow(settings.Title, (int)size.X, (int)size.Y, flags);
        if (Window is null) throw new WindowException("No window can be opened");
    }

    public SDL_Window* Window { get; }

    /// <summary>Whether <see cref="Show"/> waits for the display, as far as the system says.</summary>
    public bool IsHeldBack { get; protected init; }

    public abstract Graphics Graphics { get; }

    /// <summary>Size of the inside in pixels.</summary>
    public Vector2 Size
    {
        get
        {
            int width, height;
            SDL_GetWindowSizeInPixels(Window, &width, &height);
            return new Vector2(width, height);
        }
    }

    /// <summary>Draws the world as it is now and brings it before the player.</summary>
    /// <param name="keepsTime">Whether showing something waits for the display.</param>
    /// <returns>False when the last picture was still right and stayed.</returns>
    public abstract bool Show(Host host, bool keepsTime);

    /// <summary>The system has lost what the window showed.</summary>
    public abstract void Forget();

    public virtual void Dispose() => SDL_DestroyWindow(Window);
}
