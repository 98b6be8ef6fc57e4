namespace Zorpa.Engine;

/// <summary>Who may sound: so few effects at once that each is heard.</summary>
internal sealed class EffectRules(Clock clock)
{
    public const int Most = 16;

    private readonly Dictionary<string, double> _begun = [];

    /// <summary>In the order in which they began.</summary>
    public List<Playing> Playing { get; } = [];

    public void Add(Playing playing)
    {
        Playing.Add(playing);
        _begun[playing.Take.Sound] = playing.Begun;
    }

    /// <summary>Whether the same sound began so short a time ago that another would only be noise.</summary>
    public bool Rests(SoundTake take, float rest, double now) =>
        _begun.TryGetValue(take.Sound, out var begun) && !clock.HasPassed(begun, rest, now);

    /// <summary>Whether one more may sound, and who has to give way to it.</summary>
    public bool HasRoom(SoundEvent newcomer, out Playing? loser)
    {
        var ofGroup = 0;
        loser = null;
        foreach (var playing in Playing)
            if (playing.Event.Group == newcomer.Group && ofGroup++ == 0) loser = playing;
        if (ofGroup >= newcomer.Most) return true;

        loser = null;
        if (Playing.Count < Most) return true;
        foreach (var playing in Playing)
            if (loser is null || playing.Event.Rank < loser.Event.Rank) loser = playing;
        return loser!.Event.Rank <= newcomer.Rank;
    }
}
