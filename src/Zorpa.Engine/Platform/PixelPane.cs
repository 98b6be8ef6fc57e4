using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>A window whose picture is drawn in memory and copied: for machines without OpenGL.</summary>
internal sealed unsafe class PixelPane : Pane
{
    private readonly PixelTarget _target = new();
    private SDL_Surface* _picture;

    public PixelPane(WindowSettings settings) : base(settings, 0)
    {
        // Otherwise the copying would go through the very drivers that are missing here.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
    }

    public override Graphics Graphics => Graphics.Memory;

    public override void Show(Host host)
    {
        // It is made anew by the system whenever the size changes.
        var inside = SDL_GetWindowSurface(Window);
        if (inside is null) return;
        var height = Math.Min(inside->h, host.Painter.Quality.MostRows);
        var width = Math.Max(1, (int)((long)inside->w * height / inside->h));
        if (_picture is null || _picture->w != width || _picture->h != height)
        {
            SDL_DestroySurface(_picture);
            _picture = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        }
        _target.Draw(host, _picture->pixels, width, height, _picture->pitch);
        if (height == inside->h) SDL_BlitSurface(_picture, null, inside, null);
        else SDL_BlitSurfaceScaled(_picture, null, inside, null, SDL_ScaleMode.SDL_SCALEMODE_LINEAR);
        SDL_UpdateWindowSurface(Window);
    }

    public override void Dispose()
    {
        SDL_DestroySurface(_picture);
        _target.Dispose();
        base.Dispose();
    }
}
