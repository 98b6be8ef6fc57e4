/*
 * Draws the world on the processor into a picture of its own and brings that to the window's
 * surface. Show fits the picture to the window, lets the target draw into it and report what
 * changed, then either copies just those parts or stretches the whole picture.
 */
using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>A window whose picture is drawn in memory and copied: for machines without a graphics card.</summary>
internal sealed unsafe class PixelPane : Pane
{
    private readonly PixelTarget _target = new();
    private SDL_Surface* _picture;

    public PixelPane(WindowSettings settings) : base(settings, 0)
    {
        // Otherwise the copying would go through the very drivers that are missing here.
        SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
    }

    public override Graphics Graphics => Graphics.Processor;

    public override bool Show(Host host, bool keepsTime)
    {
        // It is made anew by the system whenever the size changes.
        var inside = SDL_GetWindowSurface(Window);
        if (inside is null) return false;
        var height = Math.Min(inside->h, host.Painter.Quality.MostRows);
        // Keeps the window's proportions, in long so that the product can't overflow. With 720
        // rows at most, a 1920 by 1080 window gets 1920 * 720 / 1080 = 1280 columns.
        var width = Math.Max(1, (int)((long)inside->w * height / inside->h));
        if (_picture is null || _picture->w != width || _picture->h != height)
        {
            SDL_DestroySurface(_picture);
            _picture = SDL_CreateSurface(width, height, SDL_PixelFormat.SDL_PIXELFORMAT_XRGB8888);
        }
        var changes = _target.Draw(host, _picture->pixels, width, height, _picture->pitch);
        // The window keeps its last picture, and the caller's pace learns that nothing was shown.
        if (changes.IsEmpty) return false;
        // With equal heights the widths are equal too, so pixels match one to one and the changed
        // parts suffice. Stretching blends neighbouring pixels, so there the whole picture is
        // brought over.
        if (height == inside->h)
        {
            Copy(changes, inside);
            return true;
        }
        SDL_BlitSurfaceScaled(_picture, null, inside, null, SDL_ScaleMode.SDL_SCALEMODE_LINEAR);
        SDL_UpdateWindowSurface(Window);
        return true;
    }

    public override void Forget() => _target.Forget();

    public override void Dispose()
    {
        SDL_DestroySurface(_picture);
        _target.Dispose();
        base.Dispose();
    }

    /// <summary>
    /// One rectangle serves as source and target, which holds only while picture and surface have
    /// the same size.
    /// </summary>
    private void Copy(ReadOnlySpan<Bounds> changes, SDL_Surface* inside)
    {
        var parts = stackalloc SDL_Rect[changes.Length];
        for (var i = 0; i < changes.Length; i++)
        {
            var (corner, size) = (changes[i].Min, changes[i].Size);
            parts[i] = new SDL_Rect { x = (int)corner.X, y = (int)corner.Y, w = (int)size.X, h = (int)size.Y };
            SDL_BlitSurface(_picture, &parts[i], inside, &parts[i]);
        }
        SDL_UpdateWindowSurfaceRects(Window, parts, changes.Length);
    }
}
