/*
 * Shakes the grid's object, not a camera, once the delay from the arguments plus its own Delay has
 * passed.
 */
namespace Zorpa;

/// <summary>The whole board shakes.</summary>
public sealed class ShakeCamera : BaseBubbleComponent
{
    [Authored] public float Delay;
    [Authored] public float Duration;
    [Authored] public float Range;

    public override void DoAction(Bubble bubble, object?[] args) =>
        Util.DelayedAction(() => Move.Shake(Duration, Range, Game.Grid.Object), DelayOf(args) + Delay);
}
