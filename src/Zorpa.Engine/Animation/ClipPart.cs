/*
 * Gathers the tracks that a clip has for one part and works out their joint look at a time.
 * ClipReader fills it; At starts from a look that changes nothing and lets track after track add
 * to it or multiply it.
 */
using System.Numerics;

namespace Zorpa.Engine;

/// <summary>What a clip does to one part.</summary>
internal sealed class ClipPart
{
    private readonly List<(Channel Channel, KeyLine Keys)> _tracks = [];

    /// <summary>A rig may lack this part.</summary>
    public bool IsOptional { get; set; } = true;

    public bool HasColour { get; private set; }
    public Switches<bool>? Show { get; set; }
    public Switches<string>? Sprites { get; set; }

    /// <summary>
    /// Several tracks may share a channel, whereas Show and Sprites hold one each, and the last one
    /// set wins.
    /// </summary>
    public void Add(Channel channel, KeyLine keys)
    {
        _tracks.Add((channel, keys));
        HasColour |= channel is Channel.Tint or Channel.Alpha;
    }

    public PartLook At(float time)
    {
        var shift = Vector3.Zero;
        var turn = 0f;
        var scale = Vector3.One;
        var tint = Vector4.One;
        var alpha = 1f;
        foreach (var (channel, keys) in _tracks)
        {
            var value = keys.At(time);
            switch (channel)
            {
                case Channel.Move: shift += value.AsVector3(); break;
                case Channel.Turn: turn += value.X; break;
                // Depth stays 1. Together with the channels below, scale 2 and scaleX 0.5 give (1,
                // 2, 1).
                case Channel.Scale: scale *= new Vector3(value.X, value.X, 1); break;
                case Channel.ScaleX: scale.X *= value.X; break;
                case Channel.ScaleY: scale.Y *= value.X; break;
                case Channel.Tint: tint *= value; break;
                case Channel.Alpha: alpha *= value.X; break;
            }
        }
        return new PartLook(new Pose(shift, turn, scale), tint, alpha);
    }

    internal enum Channel { Move, Turn, Scale, ScaleX, ScaleY, Tint, Alpha }
}
