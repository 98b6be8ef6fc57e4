using System.Collections;

namespace Zorpa;

/// <summary>
/// Keeps balloons over those who speak. It comes last in a step: somebody may have walked, and the camera may have taken
/// the canvas along.
/// </summary>
public sealed class HomeSpeechBalloonUpdater : Component
{
    protected override void OnEnabled() => Run(Follow());

    private static IEnumerator Follow()
    {
        while (true)
        {
            yield return Wait.EndOfStep;
            UIManager.RepositionBalloons();
        }
    }
}
