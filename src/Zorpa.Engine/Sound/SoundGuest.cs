namespace Zorpa.Engine;

/// <summary>Somebody who lives in a place, and is heard there now and then.</summary>
/// <param name="Event">What they sound like.</param>
/// <param name="Pause">Seconds from one time to the next; by chance half as many, or half as many more.</param>
public sealed record SoundGuest(string Event, float Pause);
