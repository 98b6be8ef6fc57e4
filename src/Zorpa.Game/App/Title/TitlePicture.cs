using System.Collections;

namespace Zorpa;

/// <summary>
/// The friends in front of their saucer. They are the same ones in every scene on the way into the game, so that nobody jumps
/// when one follows the other.
/// </summary>
public sealed class TitlePicture : Component
{
    protected override void OnCreated()
    {
        if (Host.Scenes.FindAll<TitlePicture>().Count > 1)
        {
            Object.Destroy();
            return;
        }
        Host.Scenes.Keep(Object);
        Host.Scenes.Loaded += OnLoadedScene;
        Run(Appear());
    }

    protected override void OnDestroyed() => Host.Scenes.Loaded -= OnLoadedScene;

    /// <summary>The makers' first sign hides them, and needn't wait until they are read.</summary>
    private IEnumerator Appear()
    {
        yield return null;
        yield return null;
        var picture = Host.Assets.Load<ObjectTemplate>("title/picture");
        yield return Wait.For(picture.Prepare(Host));
        picture.Instantiate(Object);
    }

    private void OnLoadedScene(LoadedScene scene, bool isAdded)
    {
        if (!isAdded && scene.Name is not (Scene.OSTREL_SCENE or Scene.RESOURCE_DOWNLOAD_SCENE)) Object.Destroy();
    }
}
