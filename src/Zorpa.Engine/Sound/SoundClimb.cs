namespace Zorpa.Engine;

/// <summary>
/// Each time one rung higher: ears hear a row of equal things as one growing thing. However long the row, it never
/// wears out, because near the top it sways.
/// </summary>
/// <param name="Reach">So many rungs above its first one a row has its top.</param>
/// <param name="Pause">Seconds of silence that end a row.</param>
/// <param name="Memory">Seconds of silence within which the next row begins one rung higher than the last.</param>
public sealed record SoundClimb(int Reach, float Pause, float Memory = 0);
