using System.Collections;
using System.Numerics;

namespace Zorpa;

public sealed partial class Move
{
    public static void Shake(float time, float radius, SceneObject thing) => Util.Run(ShakeTransform(time, radius, thing.Transform));

    /// <summary>
    /// Throws a thing about its place and puts it back. It may move meanwhile: the shaking comes on top.
    /// </summary>
    public static IEnumerator ShakeTransform(float time, float radius, Transform transform)
    {
        var dice = Host.Current.Random;
        var offset = Vector3.Zero;
        for (var steps = (int)MathF.Round(time * Clock.StepsPerSecond); steps > 0 && transform.Object.Exists(); steps--)
        {
            var (y, x) = MathF.SinCos(dice.NextSingle() * MathF.Tau);
            var next = new Vector3(x, y, 0) * (dice.NextSingle() * radius);
            transform.Position += next - offset;
            offset = next;
            yield return null;
        }
        if (!transform.Object.Exists()) yield break;
        transform.Position -= offset;
        yield return null;
    }
}
