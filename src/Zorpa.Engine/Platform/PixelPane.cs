using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>A window whose picture is drawn in memory and copied: for machines without OpenGL.</summary>
internal sealed unsafe class PixelPane : Pane
{
    public PixelPane(WindowSettings settings) : base(settings, 0)
    {
        // Otherwise the copying would be done through the very drivers that are missing here.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
    }

    public override void Show(Painter painter)
    {
        var surface = SDL_GetWindowSurface(Window);
        if (surface is null) return;
        SDL_ClearSurface(surface, 0.5f, 0.8f, 1, 1);
        SDL_UpdateWindowSurface(Window);
    }
}
