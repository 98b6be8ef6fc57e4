namespace Zorpa.Engine;

/// <summary>What can be turned while sounds play, from 0 to 100, for everything or for what one emitter posts.</summary>
public sealed class SoundDials
{
    public const string MusicVolume = "BGM_Volume";
    public const string EffectVolume = "SFX_Volume";

    /// <summary>Takes the high tones out of the music, as if it played behind a wall of rain.</summary>
    public const string MusicFilter = "BGM_filter";

    private readonly Dictionary<(string Dial, SceneObject? Emitter), float> _values = new()
    {
        [(MusicVolume, null)] = 100,
        [(EffectVolume, null)] = 100,
        [(MusicFilter, null)] = 0,
    };

    internal void Set(string dial, float value, SceneObject? emitter)
    {
        if (!_values.ContainsKey((dial, null)))
            throw new ArgumentException($"Sounds have no \"{dial}\"; they have {MusicVolume}, {EffectVolume} and {MusicFilter}.");
        _values[(dial, emitter)] = Math.Clamp(value, 0, 100);
        foreach (var key in _values.Keys)
            if (key.Emitter is not null && !key.Emitter.Exists()) _values.Remove(key);
    }

    internal float Share(string dial, SceneObject? emitter) =>
        (emitter is not null && _values.TryGetValue((dial, emitter), out var own) ? own : _values[(dial, null)]) / 100;
}
