namespace Zorpa.Engine;

/// <summary>
/// A ribbon along the way that its object came, as it was seen. It fades from its end, also when the object stands
/// still. Lengths are reference pixels of the world, whatever the size of the object.
/// </summary>
public sealed class Trail : Drawable
{
    private TrailLine _line;

    public Trail() => _line = new TrailLine(this);

    /// <summary>Seconds until the object's way is forgotten.</summary>
    [Authored] public float Life { get; set; } = 0.3f;

    [Authored] public float Width { get; set; } = 20;

    /// <summary>Multiplies the width, from the object (0) to the end (1).</summary>
    [Authored] public Curve WidthOverLength { get; set; } = new((0, 1), (1, 0.2f));

    /// <summary>From the object to the end.</summary>
    [Authored] public Gradient ColourOverLength { get; set; } = new(Colour.White, Colour.Clear);

    /// <summary>Lies stretched along the trail, its right side at the object.</summary>
    [Authored] public Sprite? Sprite { get; set; }

    /// <summary>Fades where it is when the object is deactivated or destroyed.</summary>
    [Authored] public bool Lingers { get; set; }

    internal override bool StaysInWorld => true;
    internal override Bounds Extent => View.Everywhere;

    internal double Now => Host.Clock.GameTime;

    /// <summary>Forgets the way so far: for an object that is put somewhere else and flies from there.</summary>
    public void Clear() => _line.Clear();

    /// <summary>Lets go of what is seen, which fades where it is, and begins a new trail.</summary>
    public void LeaveBehind()
    {
        Leftover.Leave(this, _line);
        _line = new TrailLine(this);
    }

    internal override void Draw(Brush brush)
    {
        Follow();
        _line.Draw(brush);
    }

    protected override void OnLateUpdate() => Follow();

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (Lingers && !_line.IsOver) LeaveBehind();
        else Clear();
    }

    private void Follow() => _line.Follow(View.InWorld(Object).Translation);
}
