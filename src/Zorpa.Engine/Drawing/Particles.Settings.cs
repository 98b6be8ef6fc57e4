using System.Numerics;

namespace Zorpa.Engine;

// What content says about particles. Lengths are reference pixels, times seconds, angles degrees counter-clockwise.
public sealed partial class Particles
{
    /// <summary>Each particle takes one of them.</summary>
    [Authored] public Sprite[] Sprites { get; set; } = null!;

    /// <summary>How many come at once, at the beginning of every round.</summary>
    [Authored] public NumberRange Burst { get; set; }

    /// <summary>How many come in a second, one by one.</summary>
    [Authored] public float Rate { get; set; }

    /// <summary>Seconds from its beginning until no more come, or of one round. What is in the air may fly on longer.</summary>
    [Authored] public float Duration { get; set; } = 1;

    [Authored] public bool IsLooping { get; set; }

    /// <summary>Seconds from its beginning until the first one comes.</summary>
    [Authored] public float Delay { get; set; }

    /// <summary>Looks from the first moment on as if it had been running for long.</summary>
    [Authored] public bool IsPrewarmed { get; set; }

    /// <summary>False: waits for <see cref="Play"/> instead of beginning when its object comes to life.</summary>
    [Authored] public bool PlaysByItself { get; set; } = true;

    /// <summary>Flies on while the game stands still.</summary>
    [Authored] public bool IsRealTime { get; set; }

    /// <summary>What was emitted flies its own way when the object moves or turns, and falls down, not along with it.</summary>
    [Authored] public bool IsFree { get; set; }

    /// <summary>What still flies is left behind when the object is deactivated or destroyed.</summary>
    [Authored] public bool Lingers { get; set; }

    [Authored] public EmissionForm Form { get; set; }

    /// <summary>Width and height of the form.</summary>
    [Authored] public Vector2 FormSize { get; set; }

    /// <summary>Where they fly: 0 is right, or outward from circles and rings; 90 is up.</summary>
    [Authored] public float Direction { get; set; }

    /// <summary>The angle within which their directions lie. 360 is all around, 0 all the same way.</summary>
    [Authored] public float Spread { get; set; } = 360;

    /// <summary>Pixels in a second, at first.</summary>
    [Authored] public NumberRange Speed { get; set; }

    /// <summary>Speed that a second of falling adds; below 0 they rise.</summary>
    [Authored] public float Gravity { get; set; }

    /// <summary>How hard the air brakes: after 1 / drag seconds a third of the speed is left.</summary>
    [Authored] public float Drag { get; set; }

    /// <summary>Radius of circles that they fly around their way.</summary>
    [Authored] public NumberRange Swirl { get; set; }

    /// <summary>Seconds for one such circle.</summary>
    [Authored] public float SwirlTime { get; set; } = 1;

    /// <summary>Seconds that each is seen.</summary>
    [Authored] public NumberRange Life { get; set; } = 1;

    /// <summary>1 is the sprite's own size.</summary>
    [Authored] public NumberRange Scale { get; set; } = 1;

    /// <summary>Multiplies the scale, from birth (0) to end (1).</summary>
    [Authored] public Curve? ScaleOverLife { get; set; }

    [Authored] public NumberRange Angle { get; set; }

    /// <summary>How far each turns over its life.</summary>
    [Authored] public NumberRange Spin { get; set; }

    /// <summary>Which share of the spin is done when; evenly unless given.</summary>
    [Authored] public Curve? SpinOverLife { get; set; }

    /// <summary>Their right side points where they fly.</summary>
    [Authored] public bool FollowsFlight { get; set; }

    /// <summary>How often in a second they tip over, like paper in the air.</summary>
    [Authored] public float Tumble { get; set; }

    /// <summary>Each particle takes one of them.</summary>
    [Authored] public Colour[] Colours { get; set; } = [Colour.White];

    /// <summary>Multiplies the colour, from birth to end.</summary>
    [Authored] public Gradient? ColourOverLife { get; set; }

    [Authored] public Curve? AlphaOverLife { get; set; }
}
