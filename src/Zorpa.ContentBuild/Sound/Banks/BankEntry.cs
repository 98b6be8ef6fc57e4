namespace Zorpa.ContentBuild;

/// <summary>What an event plays: one of the sounds, by chance or climbing.</summary>
internal sealed record BankEntry(SoundSource[] Sounds, SoundClimb? Climb = null, SoundGuest? Guest = null)
{
    /// <summary>Its manners are those of the first sound.</summary>
    public SoundEvent Event() => Sounds[0].Manners with { Takes = [.. Sounds.Select(sound => sound.Take())], Climb = Climb, Guest = Guest };
}
