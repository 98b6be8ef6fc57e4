namespace Zorpa.Engine;

/// <summary>What each scene showed soon after it came, so that it is decoded before the scene comes again.</summary>
internal sealed class SceneAtlases
{
    /// <summary>Weak, because some atlases hold pictures that were made while the game ran.</summary>
    private readonly Dictionary<string, WeakReference<Atlas>[]> _shown = [];

    public void Note(string scene, IEnumerable<Atlas> atlases) =>
        _shown[scene] = [.. atlases.Select(atlas => new WeakReference<Atlas>(atlas))];

    public IEnumerable<Atlas> Of(string scene) =>
        _shown.GetValueOrDefault(scene, []).Select(known => known.TryGetTarget(out var atlas) ? atlas : null).OfType<Atlas>();
}
