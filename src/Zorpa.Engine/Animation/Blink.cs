using System.Collections;
using System.Numerics;

namespace Zorpa.Engine;

/// <summary>
/// Closes the eyes of a figure for a moment, now and then. It only ever touches the picture of the open eyes,
/// so it can't be seen while a clip shows other ones.
/// </summary>
public sealed class Blink : Component
{
    private static readonly Vector3 HalfShut = new(1.04f, 0.5f, 1);

    /// <summary>Name of the part below this object that blinks.</summary>
    [Authored] public string Open { get; set; } = "eyes_open";

    /// <summary>Name of the part whose picture shows them closed; both have the same joint.</summary>
    [Authored] public string Closed { get; set; } = "eyes_closed";

    protected override void OnEnabled()
    {
        if (ImageOf(Open) is { Sprite: { } open } eyes && ImageOf(Closed) is { Sprite: { } closed }) Run(NowAndThen(eyes, open, closed));
    }

    /// <summary>A statue looks straight ahead.</summary>
    protected override void OnDisabled() => StopRoutines();

    private IEnumerator NowAndThen(Image eyes, Sprite open, Sprite closed)
    {
        try
        {
            while (true)
            {
                yield return Wait.Seconds(NextPause());
                Show(open, HalfShut);
                yield return Wait.Seconds(0.03f);
                Show(closed, Vector3.One);
                yield return Wait.Seconds(0.08f);
                Show(open, HalfShut);
                yield return Wait.Seconds(0.03f);
                Show(open, Vector3.One);
            }
        }
        finally
        {
            Show(open, Vector3.One);
        }

        void Show(Sprite sprite, Vector3 scale) => (eyes.Sprite, eyes.Transform.LocalScale) = (sprite, scale);
    }

    /// <summary>Some seconds, and sometimes twice in a row, as people do.</summary>
    private float NextPause() => Host.Random.NextSingle() < 0.2f ? 0.12f : 1.6f + 3.4f * Host.Random.NextSingle();

    private Image? ImageOf(string part) => Object.FindNamed(part, withInactive: true)?.Get<Image>();
}
