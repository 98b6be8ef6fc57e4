using SDL;
using static SDL.SDL3;

namespace Zorpa.Engine;

/// <summary>A window that is drawn through OpenGL.</summary>
internal sealed unsafe class GlPane : Pane
{
    /// <summary>How drivers call themselves that do without a card.</summary>
    private static readonly string[] NamesWithoutCard =
        ["llvmpipe", "softpipe", "SwiftShader", "Software", "GDI Generic", "Basic Render"];

    /// <summary>
    /// Frames for which a picture is shown again although nothing moves: a display waits only for those who show every frame,
    /// and many show more of them than the game makes steps.
    /// </summary>
    private const int Patience = 10;

    private readonly SDL_GLContextState* _context;
    private readonly GlTarget? _target;
    private int _still;

    public GlPane(WindowSettings settings) : base(settings, Flags())
    {
        try
        {
            _context = SDL_GL_CreateContext(Window);
            if (_context is null) throw new WindowException("OpenGL does not start");
            _target = new GlTarget(Find);
            IsHeldBack = SDL_GL_SetSwapInterval(1);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public override Graphics Graphics =>
        NamesWithoutCard.Any(name => _target!.CardName.Contains(name, StringComparison.OrdinalIgnoreCase))
            ? Graphics.Processor
            : Graphics.Card;

    public override bool Show(Host host, bool keepsTime)
    {
        var size = Size;
        _still = _target!.Draw(host, (int)size.X, (int)size.Y) ? 0 : _still + 1;
        if (_still > (keepsTime ? Patience : 0)) return false;
        _target.Copy();
        SDL_GL_SwapWindow(Window);
        return true;
    }

    public override void Forget() => _target!.Forget();

    public override void Dispose()
    {
        _target?.Dispose();
        if (_context is not null) SDL_GL_DestroyContext(_context);
        base.Dispose();
    }

    /// <summary>Under X11 the answer for EGL, which is another way to the same card, is an address that leads nowhere.</summary>
    private static nint Find(string name) => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name);

    private static SDL_WindowFlags Flags()
    {
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 2);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        return SDL_WindowFlags.SDL_WINDOW_OPENGL;
    }
}
