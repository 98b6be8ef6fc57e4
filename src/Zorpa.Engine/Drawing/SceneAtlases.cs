namespace Zorpa.Engine;

/// <summary>What each scene showed soon after it came, so that it is decoded before the scene comes again.</summary>
internal sealed class SceneAtlases
{
    private readonly HashSet<Atlas> _prepared = [];

    /// <summary>Weak, because some atlases hold pictures that were made while the game ran.</summary>
    private readonly Dictionary<string, WeakReference<Atlas>[]> _shown = [];

    public IEnumerable<Atlas> Of(string scene) =>
        _shown.GetValueOrDefault(scene, []).Select(known => known.TryGetTarget(out var atlas) ? atlas : null).OfType<Atlas>();

    public Task Prepare(IEnumerable<Atlas> atlases)
    {
        var wanted = atlases.ToHashSet();
        _prepared.UnionWith(wanted);
        return Task.WhenAll(wanted.Select(atlas => atlas.Prepare()));
    }

    /// <summary>What was decoded for it and isn't seen after all goes.</summary>
    public void Note(string scene, ICollection<Atlas> shown)
    {
        _shown[scene] = [.. shown.Select(atlas => new WeakReference<Atlas>(atlas))];
        foreach (var atlas in _prepared)
            if (!shown.Contains(atlas)) atlas.GiveBack();
        _prepared.Clear();
    }
}
