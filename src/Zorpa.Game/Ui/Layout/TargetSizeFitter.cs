/*
 * Copies the target's SizeDelta, plus the two offsets, onto its own rectangle when UpdateSize is
 * called.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>Becomes as large as another element, and a little more.</summary>
public sealed class TargetSizeFitter : Component
{
    [Authored] private Area? _target;
    [Authored] private float _widthOffset;
    [Authored] private float _heightOffset;

    public void UpdateSize()
    {
        if (Object.Area is not { } area || !_target.Exists()) return;
        // A target that fits its content is rebuilt first, or an outdated size could be copied.
        if (_target.Object.Get<FitContent>().Exists()) _target.Rebuild();
        area.SizeDelta = _target.SizeDelta + new Vector2(_widthOffset, _heightOffset);
    }
}
