/*
 * Opens an SDL window on the offscreen driver with an OpenGL context, for drawing and reading back
 * pixels without a screen. The constructor throws where a needed part of that is missing, and one
 * static method turns this into null for callers that can do without. OpenGL functions are looked
 * up by name, which needs the context to exist and to be current.
 */
using SDL;

namespace Zorpa.Bench;

/// <summary>An OpenGL context that nobody sees.</summary>
public sealed unsafe class HiddenWindow : IDisposable
{
    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;

    private readonly int _width;
    private readonly int _height;

    public HiddenWindow(int width, int height)
    {
        (_width, _height) = (width, height);
        // SDL picks its video driver during initialisation, so the hint has to come first.
        SDL3.SDL_SetHint(SDL3.SDL_HINT_VIDEO_DRIVER, "offscreen");
        Check(SDL3.SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO));
        // Has to be set before the window is created, because SDL chooses the window's pixel
        // format from it.
        SDL3.SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        _window = SDL3.SDL_CreateWindow("", width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL);
        Check(_window is not null);
        // SDL also makes the new context current on this thread, which the calls by function
        // pointer rely on.
        _context = SDL3.SDL_GL_CreateContext(_window);
        Check(_context is not null);
    }

    /// <summary>Null where there is no OpenGL.</summary>
    public static HiddenWindow? TryOpen(int width, int height)
    {
        try
        {
            return new HiddenWindow(width, height);
        }
        catch (NotSupportedException)
        {
            return null;
        }
    }

    public static nint FindProcedure(string name) => SDL3.SDL_GL_GetProcAddress(name);

    /// <summary>Waits until everything is drawn.</summary>
    public void Finish() => ((delegate* unmanaged<void>)FindProcedure("glFinish"))();

    /// <summary>What was drawn, from the upper left corner, as blue, green, red and opacity.</summary>
    public uint[] ReadPixels()
    {
        const int Bgra = 0x80E1;
        const int UnsignedByte = 0x1401;
        var pixels = new uint[_width * _height];
        var read = (delegate* unmanaged<int, int, int, int, int, int, uint*, void>)FindProcedure("glReadPixels");
        // OpenGL counts rows from the bottom. Reading them singly from the last one down turns the
        // picture over: in a height of 100, y = 0 reads row 99.
        for (var y = 0; y < _height; y++)
            fixed (uint* row = &pixels[y * _width]) read(0, _height - 1 - y, _width, 1, Bgra, UnsignedByte, row);
        return pixels;
    }

    public void Dispose()
    {
        // The context goes before its window, and SDL itself last, since quitting ends it for the
        // whole process.
        SDL3.SDL_GL_DestroyContext(_context);
        SDL3.SDL_DestroyWindow(_window);
        SDL3.SDL_Quit();
    }

    private static void Check(bool isDone)
    {
        if (!isDone) throw new NotSupportedException($"There is no OpenGL here: {SDL3.SDL_GetError()}");
    }
}
