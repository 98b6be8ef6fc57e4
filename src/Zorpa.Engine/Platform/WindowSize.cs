using System.Numerics;
using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>How large a window should be at first.</summary>
internal static unsafe class WindowSize
{
    /// <summary>What panels, title bar and the player's other windows leave of a display's height.</summary>
    private const float Share = 0.92f;

    public static Vector2 On(SDL_DisplayID display)
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(display, &room)) return Canvas.Reference;
        return For(new Vector2(room.w, room.h), Math.Max(1, SDL_GetDisplayContentScale(display)));
    }

    /// <summary>The reference size at the scale that the player reads at, or as much of it as there is room for.</summary>
    public static Vector2 For(Vector2 room, float scale)
    {
        var fitting = room * Share / Canvas.Reference;
        var size = Canvas.Reference * Math.Min(scale, Math.Min(fitting.X, fitting.Y));
        return new Vector2(MathF.Round(size.X), MathF.Round(size.Y));
    }
}
