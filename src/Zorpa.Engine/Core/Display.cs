using System.Numerics;

namespace Zorpa.Engine;

/// <summary>The screen as the game knows it, in pixels from the lower left corner.</summary>
public sealed class Display(Vector2 size, Log log)
{
    private Bounds? _safeArea;

    public event Action? Resized;

    public Vector2 Size { get; private set; } = size;

    /// <summary>The part free of notches and rounded corners.</summary>
    public Bounds SafeArea
    {
        get => _safeArea ?? new Bounds(Vector2.Zero, Size);
        set
        {
            _safeArea = value;
            log.Tell(null, Resized);
        }
    }

    /// <summary>While false the device may dim its screen.</summary>
    public bool StaysAwake { get; set; }

    /// <summary>So many pictures a second are enough. The game's steps don't change.</summary>
    public int FrameRate { get; set; } = Clock.StepsPerSecond;

    public void Resize(Vector2 size)
    {
        if (size == Size) return;
        Size = size;
        _safeArea = null;
        log.Tell(null, Resized);
    }
}
