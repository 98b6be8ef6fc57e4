/*
 * Bundles pose, tint and alpha into one value, so that two looks blend by a single share.
 */
using System.Numerics;

namespace Zorpa.Engine;

/// <summary>How a clip changes the look of a part at one moment.</summary>
internal readonly record struct PartLook(Pose Pose, Vector4 Tint, float Alpha)
{
    public static readonly PartLook AsAuthored = new(Pose.Rest, Vector4.One, 1);

    public bool HasColour => Tint != Vector4.One || Alpha != 1;

    /// <summary>
    /// Turn blends as a plain number, not the short way round: from 350 to 10, a share of 0.5 gives
    /// 180.
    /// </summary>
    public static PartLook Lerp(in PartLook from, in PartLook to, float share) => new(
        new Pose(
            Vector3.Lerp(from.Pose.Shift, to.Pose.Shift, share),
            float.Lerp(from.Pose.Turn, to.Pose.Turn, share),
            Vector3.Lerp(from.Pose.Scale, to.Pose.Scale, share)),
        Vector4.Lerp(from.Tint, to.Tint, share),
        float.Lerp(from.Alpha, to.Alpha, share));
}
