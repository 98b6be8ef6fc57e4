using System.Collections;
using System.Numerics;

namespace Zorpa;

// Something on another screen is seen through a hole, and nothing else can be touched.
public sealed partial class TutorialView
{
    /// <summary>How far the hole reaches beyond what is seen through it, in pixels of the interface.</summary>
    private const float Rim = 10;

    [Authored] private Button _mask = null!;
    [Authored] private SceneObject _night = null!;

    private Routine? _following;

    /// <summary>The hole goes along with it. In a step without darkness only its edge is seen.</summary>
    public void ShowThrough(Func<Area?> thing)
    {
        _night.IsActive = _currentComponent is { IsDimmedUse: true };
        _following = Run(Follow(thing));
    }

    private void HideHole()
    {
        _following?.Stop();
        UIManager.FadeAway(_mask.Object);
    }

    /// <summary>From the next step on, when everything has found its place.</summary>
    private IEnumerator Follow(Func<Area?> thing)
    {
        var hole = _mask.Object;
        while (true)
        {
            yield return null;
            // First it grows dark all over.
            if (_dimmed.IsActive && _dimmed.Need<Animator>().Progress < 1 || thing() is not { } seen) continue;
            var (least, most) = (InView(seen, seen.Rect.Min), InView(seen, seen.Rect.Max));
            (_dimmed.IsActive, hole.IsActive) = (false, true);
            hole.Area!.Resize(most - least + new Vector2(2 * Rim));
            hole.Area.AnchoredPosition = (least + most) / 2;
        }
    }

    private Vector2 InView(Area seen, Vector2 point) =>
        _mask.Object.Parent!.Transform.ToLocal(seen.Transform.ToWorld(new Vector3(point, 0))).AsVector2();
}
