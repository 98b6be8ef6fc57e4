/*
 * Needs a Button on the same object; a click plays the sound, then loads the game scene.
 */
namespace Zorpa;

/// <summary>Begins the stage again.</summary>
public sealed class RetryButton : Component
{
    protected override void OnCreated() => Object.Need<Button>().Clicked += () =>
    {
        SoundManager.PlayButtonGlobalDefault();
        SceneManager.LoadGameScene();
    };
}
