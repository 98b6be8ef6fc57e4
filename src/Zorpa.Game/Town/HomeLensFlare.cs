namespace Zorpa;

/// <summary>The sun greets whoever comes into the town for the very first time.</summary>
public sealed class HomeLensFlare : Component
{
    private const string HOME_LENS_FLARE_PLAYABLE = "HOME_LENS_FLARE_PLAYABLE";

    [Authored] private SceneObject _light = null!;

    protected override void OnStarted()
    {
        if (Host.Preferences.Number(HOME_LENS_FLARE_PLAYABLE) != 0) return;
        _light.IsActive = true;
        Object.Need<Animator>().Play("Start");
        Host.Preferences.Set(HOME_LENS_FLARE_PLAYABLE, 1);
    }
}
