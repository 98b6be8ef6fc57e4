using System.Runtime.InteropServices;
using SkiaSharp;

namespace Zorpa.Engine;

/// <summary>
/// Draws hosts through OpenGL. Make, use and dispose it while its context is current on the thread.
/// </summary>
public sealed unsafe class GlTarget : IDisposable
{
    private const int Renderer = 0x1F01;
    private const int Framebuffer = 0x8D40;
    private const int FramebufferBinding = 0x8CA6;
    private const int StencilOfWindow = 0x1802;
    private const int StencilAttachment = 0x8D20;
    private const int StencilBits = 0x8217;
    private const uint Rgba8 = 0x8058;

    /// <summary>Enough for all atlases of a stage and its interface; what lies above is dropped and made again.</summary>
    private const long CacheBytes = 512L << 20;

    private readonly GRGlInterface _functions;
    private readonly GRContext _card;
    private readonly Easel _easel;
    private readonly SKPaint _copy = new() { BlendMode = SKBlendMode.Src };
    private readonly int _framebuffer;
    private readonly int _stencilBits;
    private (int Width, int Height) _size;
    private GRBackendRenderTarget? _target;
    private SKSurface? _window;

    /// <summary>Here pictures grow, one out of the other: nobody knows what a window holds when its buffers were swapped.</summary>
    private SKSurface? _picture;

    /// <param name="findProcedure">Gives the address of an OpenGL function, or zero.</param>
    public GlTarget(Func<string, nint> findProcedure)
    {
        _functions = GRGlInterface.Create(name => findProcedure(name))
            ?? throw new NotSupportedException("This OpenGL lacks functions that drawing needs; draw with a PixelTarget instead.");
        _card = GRContext.CreateGl(_functions)
            ?? throw new NotSupportedException("Drawing can't start with this OpenGL; draw with a PixelTarget instead.");
        _card.SetResourceCacheLimit(CacheBytes);
        _easel = new Easel(_card);

        CardName = Marshal.PtrToStringUTF8(((delegate* unmanaged<int, nint>)findProcedure("glGetString"))(Renderer)) ?? "";

        // Only now is it sure to be the window's: Skia draws into others too, and may leave one of them bound.
        var readNumber = (delegate* unmanaged<int, int*, void>)findProcedure("glGetIntegerv");
        fixed (int* framebuffer = &_framebuffer) readNumber(FramebufferBinding, framebuffer);
        // Without a stencil, masks are worked out in memory.
        var readAttachment = (delegate* unmanaged<int, int, int, int*, void>)findProcedure("glGetFramebufferAttachmentParameteriv");
        fixed (int* bits = &_stencilBits)
            readAttachment(Framebuffer, _framebuffer == 0 ? StencilOfWindow : StencilAttachment, StencilBits, bits);
    }

    /// <summary>As the driver calls it.</summary>
    public string CardName { get; }

    /// <summary>Draws the world as it is now into a picture that is kept from one time to the next.</summary>
    /// <returns>False when nothing has changed.</returns>
    public bool Draw(Host host, int width, int height)
    {
        Resize(width, height);
        host.Painter.Sketch(width, height, _easel);
        if (_easel.Changes.Parts.IsEmpty) return false;
        _easel.Paint(_picture!.Canvas);
        return true;
    }

    /// <summary>
    /// Brings the picture into the framebuffer that was current at the beginning. Swapping buffers is left to the window.
    /// </summary>
    public void Copy()
    {
        _window!.Canvas.DrawSurface(_picture, 0, 0, _copy);
        _card.Flush();
    }

    /// <summary>The window has lost what it showed, so the next picture is drawn as a whole.</summary>
    public void Forget() => _easel.Forget();

    public void Dispose()
    {
        _easel.Dispose();
        DropSurfaces();
        _copy.Dispose();
        _card.Dispose();
        _functions.Dispose();
    }

    private void Resize(int width, int height)
    {
        if (_picture is not null && _size == (width, height)) return;
        _size = (width, height);
        _easel.Forget();
        DropSurfaces();
        _target = new GRBackendRenderTarget(
            width, height, sampleCount: 0, _stencilBits, new GRGlFramebufferInfo((uint)_framebuffer, Rgba8));
        _window = SKSurface.Create(_card, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
        _picture = SKSurface.Create(_card, budgeted: false, new SKImageInfo(width, height, SKColorType.Rgba8888));
        if (_window is null || _picture is null)
            throw new NotSupportedException($"OpenGL gives no surface of {width} × {height} pixels.");
    }

    private void DropSurfaces()
    {
        _picture?.Dispose();
        _window?.Dispose();
        _target?.Dispose();
    }
}
