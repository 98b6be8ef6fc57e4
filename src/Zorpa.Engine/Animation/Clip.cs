namespace Zorpa.Engine;

/// <summary>What happens to the parts of a rig during one state.</summary>
internal sealed class Clip
{
    public required string Name { get; init; }
    public required float Length { get; init; }
    public required bool Repeats { get; init; }

    /// <summary>It runs while the game stands still.</summary>
    public required bool IsRealTime { get; init; }

    /// <summary>Seconds in which the pose before flows over into this clip.</summary>
    public required float Fade { get; init; }

    /// <summary>By their place in <see cref="ClipSet.Parts"/>; null for those that it doesn't touch.</summary>
    public required ClipPart?[] Parts { get; init; }

    /// <summary>In order of time.</summary>
    public required ClipCall[] Calls { get; init; }
}
