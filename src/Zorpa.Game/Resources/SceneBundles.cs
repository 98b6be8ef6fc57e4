using System.Diagnostics;

namespace Zorpa;

/// <summary>What all loaders have in common: they know which bundles the present scene has used.</summary>
public abstract class SceneBundles<T> : Singleton<T> where T : Component, new()
{
    protected HashSet<string> _bundlesOnScene { get; } = [];

    public List<string> GetOpenedAssetBundlesOnThisScene() => [.. _bundlesOnScene];

    protected override void OnEnabled() => Host.Scenes.Loaded += OnSceneLoaded;

    protected override void OnDisabled() => Host.Scenes.Loaded -= OnSceneLoaded;

    private void OnSceneLoaded(LoadedScene scene, bool wasAdded)
    {
        Trace.WriteLine($"Scene Loaded : {scene.Name}, Mode : {(wasAdded ? "Additive" : "Single")}");
        if (!wasAdded) _bundlesOnScene.Clear();
    }
}
