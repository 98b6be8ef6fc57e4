using System.Collections;

namespace Zorpa;

/// <summary>How the fill of a gauge follows its value: in so many steps, however far they are apart. It rests while the game does.</summary>
internal static class GaugeFill
{
    private const int Steps = 18;

    public static IEnumerator Run(float from, float to, Action<float> show)
    {
        for (var step = 1; step <= Steps; step++)
        {
            show(float.Lerp(from, to, (float)step / Steps));
            do yield return null;
            while (Host.Current.Clock.Scale == 0);
        }
    }
}
