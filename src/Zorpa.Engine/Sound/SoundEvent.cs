namespace Zorpa.Engine;

/// <summary>Something that can be heard: which sounds it has, and how it gets along with others.</summary>
public sealed record SoundEvent
{
    /// <summary>One of them sounds: by chance, or the next one of a <see cref="Climb"/>.</summary>
    public required IReadOnlyList<SoundTake> Takes { get; init; }

    /// <summary>For what comes in rows: its takes are the rungs of a ladder.</summary>
    public SoundClimb? Climb { get; init; }

    /// <summary>For the air of a place.</summary>
    public SoundGuest? Guest { get; init; }

    /// <summary>There is only one piece of music at a time.</summary>
    public bool IsMusic { get; init; }

    /// <summary>Related effects share a group, and its limits.</summary>
    public string Group { get; init; } = "";

    /// <summary>So many of its group sound at once.</summary>
    public int Most { get; init; } = int.MaxValue;

    /// <summary>Seconds before the same sound may start again.</summary>
    public float Rest { get; init; }

    /// <summary>Who gives way when there is no room: the lowest.</summary>
    public int Rank { get; init; }

    /// <summary>How much softer the music is meanwhile, in decibels; from 20 on the music is over.</summary>
    public float Duck { get; init; }

    /// <summary>Up to so many decibels softer, by chance, because nothing in life sounds twice the same.</summary>
    public float Vary { get; init; }

    /// <summary>Seconds in which something endless comes and goes; it does so quickly if not given.</summary>
    public float Fade { get; init; }
}

/// <param name="Sound">Name of the asset.</param>
/// <param name="Seconds">0 when it never ends. It stands here, so that a silent game need not read the sound.</param>
public sealed record SoundTake(string Sound, float Seconds);
