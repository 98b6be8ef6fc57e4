using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// A ribbon between two ends: a flash of lightning, a beam that pulls. Lengths are reference pixels of the world.
/// </summary>
public sealed class Streak : Drawable
{
    /// <summary>Thinner ones can't be seen, but would consist of countless tiles.</summary>
    private const float LeastWidth = 0.5f;

    private Vector3 _start;
    private Vector3 _end;
    private int _seed;

    /// <summary>The objects that it hangs between. When one is gone its end stays there.</summary>
    [Authored] public SceneObject? From { get; set; }
    [Authored] public SceneObject? To { get; set; }

    /// <summary>Lies from left to right, from the first end to the second.</summary>
    [Authored] public Sprite? Sprite { get; set; }

    [Authored] public float Width { get; set; } = 20;

    /// <summary>Repeats the sprite in its own proportions instead of stretching it.</summary>
    [Authored] public bool IsTiled { get; set; }

    /// <summary>Pixels in a second that the sprite runs towards the second end.</summary>
    [Authored] public float Scroll { get; set; }

    /// <summary>How far it trembles to both sides.</summary>
    [Authored] public float Jitter { get; set; }

    /// <summary>Seconds from one form of the jitter to the next.</summary>
    [Authored] public float JitterTime { get; set; } = 0.05f;

    internal override bool StaysInWorld => true;
    internal override Bounds Extent => View.Everywhere;

    public void Connect(SceneObject from, SceneObject to) => (From, To) = (from, to);

    /// <summary>Between two points of the world.</summary>
    public void Connect(Vector3 from, Vector3 to) => (From, To, _start, _end) = (null, null, from, to);

    internal override void Draw(Brush brush)
    {
        if (From.Exists()) _start = From.Transform.ToWorld(Vector3.Zero);
        if (To.Exists()) _end = To.Transform.ToWorld(Vector3.Zero);
        var way = new Vector2(_end.X - _start.X, _end.Y - _start.Y) * View.PixelsPerUnit;
        var length = way.Length();
        if (length == 0 || Width < LeastWidth) return;

        // Joints stand about as far apart as it is wide.
        var joints = Jitter > 0 ? Math.Max(1, (int)(length / Width)) : 1;
        var tile = IsTiled && Sprite is not null ? Sprite.Size.X * Width / Sprite.Size.Y / length : 1;
        var shift = (float)(Host.Clock.GameTime * Scroll / length % tile);
        if (shift > 0) shift -= tile;
        var ribbon = new Ribbon(brush, Sprite);
        for (; shift < 1; shift += tile)
        {
            // Each tile bends at every joint that lies in it.
            var (from, to) = (Math.Max(shift, 0), Math.Min(shift + tile, 1));
            ribbon.Lift();
            Add(ref ribbon, way, from, joints, (from - shift) / tile);
            for (var joint = (int)(from * joints) + 1; joint < to * joints; joint++)
                Add(ref ribbon, way, (float)joint / joints, joints, ((float)joint / joints - shift) / tile);
            Add(ref ribbon, way, to, joints, (to - shift) / tile);
        }
    }

    protected override void OnCreated() => _seed = Host.Painter.Dice.Next(ushort.MaxValue);

    /// <param name="at">The share of the way.</param>
    /// <param name="share">The share of the sprite that is seen there.</param>
    private void Add(ref Ribbon ribbon, Vector2 way, float at, int joints, float share)
    {
        var start = new Vector2(_start.X, _start.Y) * View.PixelsPerUnit;
        var aside = Vector2.Normalize(new Vector2(-way.Y, way.X));
        ribbon.Add(start + way * at + aside * Tremble(at * joints, joints), aside * Width / 2, share, Colour.White);
    }

    /// <summary>How far it is beside the straight line: at both ends not at all, between joints evenly.</summary>
    private float Tremble(float place, int joints)
    {
        if (Jitter <= 0) return 0;
        var form = (int)(Host.Clock.GameTime / JitterTime);
        var joint = (int)place;
        return Jitter * float.Lerp(AtJoint(joint), AtJoint(joint + 1), place - joint);

        float AtJoint(int index) => index <= 0 || index >= joints ? 0 : Noise(index, form);
    }

    /// <summary>From -1 to 1, and always the same for the same numbers: two pictures of one moment are equal.</summary>
    private float Noise(int joint, int form)
    {
        var bits = (uint)(_seed + joint * 374761393 + form * 668265263);
        bits = (bits ^ bits >> 13) * 1274126177;
        return (bits ^ bits >> 16) / (float)uint.MaxValue * 2 - 1;
    }
}
