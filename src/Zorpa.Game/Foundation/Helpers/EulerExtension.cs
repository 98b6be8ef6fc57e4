/*
 * Lets a Transform's world and local rotation be read and set in degrees, by converting to and
 * from its quaternion at each access.
 */
using System.Numerics;

namespace Zorpa;

/// <summary>Rotations as degrees about each axis: z first, then x, then y.</summary>
public static class EulerExtension
{
    extension(Transform t)
    {
        public Vector3 EulerAngles
        {
            get => t.Rotation.ToEulerAngles();
            set => t.Rotation = value.ToRotation();
        }

        public Vector3 LocalEulerAngles
        {
            get => t.LocalRotation.ToEulerAngles();
            set => t.LocalRotation = value.ToRotation();
        }
    }

    public static Quaternion ToRotation(this Vector3 degrees)
    {
        var angles = Vector3.DegreesToRadians(degrees);
        return Quaternion.CreateFromYawPitchRoll(angles.Y, angles.X, angles.Z);
    }

    /// <summary>
    /// Clamping keeps rounding errors from pushing the sine past 1, where Asin gives NaN. X comes
    /// back between -90 and 90, so angles may differ from those set: (100, 0, 0) returns as (80,
    /// 180, 180), the same rotation.
    /// </summary>
    public static Vector3 ToEulerAngles(this Quaternion q) => Vector3.RadiansToDegrees(new Vector3(
        MathF.Asin(Math.Clamp(2 * (q.W * q.X - q.Y * q.Z), -1, 1)),
        MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)),
        MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z))));
}
