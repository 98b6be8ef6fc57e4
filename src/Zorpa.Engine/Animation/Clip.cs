namespace Zorpa.Engine;

/// <summary>What happens to the parts of a rig during one state.</summary>
internal sealed class Clip
{
    public required string Name { get; init; }
    public required float Length { get; init; }
    public required bool Repeats { get; init; }

    /// <summary>Units a second at which its feet don't slide.</summary>
    public required float Pace { get; init; }

    /// <summary>It runs while the game stands still.</summary>
    public required bool IsRealTime { get; init; }

    /// <summary>How many a second are enough, for what moves so slowly that nobody sees more; 0 for as many as there are steps.</summary>
    public required float Poses { get; init; }

    /// <summary>Seconds in which the pose before flows over into this clip.</summary>
    public required float Fade { get; init; }

    /// <summary>By their place in <see cref="ClipSet.Parts"/>; null for those that it doesn't touch.</summary>
    public required ClipPart?[] Parts { get; init; }

    /// <summary>In order of time.</summary>
    public required ClipCall[] Calls { get; init; }

    /// <summary>The time of the pose that is seen at a time.</summary>
    public float PoseAt(float time) => Poses == 0 || time == Length ? time : MathF.Floor(time * Poses) / Poses;
}
