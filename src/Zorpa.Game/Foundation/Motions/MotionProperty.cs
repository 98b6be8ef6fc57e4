/*
 * Pairs a getter with a setter, so that Motion can run one loop for place, size and angles alike.
 * The pairs hold no thing of their own, so motions share them.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>What of a thing can be on its way.</summary>
internal sealed record MotionProperty(Func<Transform, Vector3> Get, Action<Transform, Vector3> Set)
{
    public static readonly MotionProperty Scale = new(t => t.LocalScale, (t, scale) => t.LocalScale = scale);

    private static readonly MotionProperty WorldPosition = new(t => t.Position, (t, place) => t.Position = place);
    private static readonly MotionProperty LocalPosition = new(t => t.LocalPosition, (t, place) => t.LocalPosition = place);
    /// <summary>
    /// Motion blends angles axis by axis, not by the shortest turn: from 350 to 10 degrees it
    /// passes 180 halfway.
    /// </summary>
    private static readonly MotionProperty WorldAngles = new(t => t.EulerAngles, (t, angles) => t.EulerAngles = angles);
    private static readonly MotionProperty LocalAngles = new(t => t.LocalEulerAngles, (t, angles) => t.LocalEulerAngles = angles);

    public static MotionProperty Position(bool isLocal) => isLocal ? LocalPosition : WorldPosition;

    public static MotionProperty Angles(bool isLocal) => isLocal ? LocalAngles : WorldAngles;
}
