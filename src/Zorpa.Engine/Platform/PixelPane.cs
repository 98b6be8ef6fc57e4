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

    public override void Show(Host host)
    {
        // It is made anew by the system whenever the size changes.
        var inside = SDL_GetWindowSurface(Window);
        if (inside is null) return;
        if (_picture is null || _picture->w != inside->w || _picture->h != inside->h)
        {
            SDL_DestroySurface(_picture);
            _picture = SDL_CreateSurface(inside->w, inside->h, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        }
        _target.Draw(host, _picture->pixels, _picture->w, _picture->h, _picture->pitch);
        SDL_BlitSurface(_picture, null, inside, null);
        SDL_UpdateWindowSurface(Window);
    }

    public override void Dispose()
    {
        SDL_DestroySurface(_picture);
        _target.Dispose();
        base.Dispose();
    }
}
