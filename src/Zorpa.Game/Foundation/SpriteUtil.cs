/*
 * Swaps one sprite for another in a routine, which does nothing until something runs it.
 */
using System.Collections;
using System.Numerics;

namespace Zorpa;

public static class SpriteUtil
{
    /// <summary>One thing takes the place of another after a time.</summary>
    public static IEnumerator ChangeTo(ChangeInfo info)
    {
        info.To.Deactive();
        yield return Util.WaitForSeconds(info.TimeToChange);
        // Read after the wait, so the new sprite appears where the old one is by then.
        var place = info.From.Transform.Position;
        info.From.Deactive();
        info.To.Active();
        if (info.From.Object.Parent is { } parent) info.To.Attach(parent);
        info.To.Transform.Position = place;
        info.To.Transform.LocalScale = Vector3.One;
    }

    public readonly record struct ChangeInfo(BaseAnimatingSprite From, BaseAnimatingSprite To, float TimeToChange);
}
