namespace Zorpa;

/// <summary>
/// The friends in front of their saucer. They are the same ones in every scene on the way into the game, so that nobody jumps
/// when one follows the other.
/// </summary>
public sealed class TitlePicture : Component
{
    [Authored] private ObjectTemplate _friends = null!;

    protected override void OnCreated()
    {
        if (Host.Scenes.FindAll<TitlePicture>().Count > 1)
        {
            Object.Destroy();
            return;
        }
        _friends.Instantiate(Object);
        Host.Scenes.Keep(Object);
        Host.Scenes.Loaded += OnLoadedScene;
    }

    protected override void OnDestroyed() => Host.Scenes.Loaded -= OnLoadedScene;

    private void OnLoadedScene(LoadedScene scene, bool isAdded)
    {
        if (!isAdded && scene.Name is not (Scene.OSTREL_SCENE or Scene.RESOURCE_DOWNLOAD_SCENE)) Object.Destroy();
    }
}
