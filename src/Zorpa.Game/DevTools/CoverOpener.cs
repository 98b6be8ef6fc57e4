using System.Collections;

namespace Zorpa;

/// <summary>A button that shows a cover for a while, so that it can be tried outside of the game.</summary>
public sealed class CoverOpener : Component
{
    [Authored] private LoadingManager.LoadingFlag _cover;

    protected override void OnCreated() => Object.Need<Button>().Clicked += () => Run(Show());

    private IEnumerator Show()
    {
        UIManager.GenerateManager();
        var covers = LoadingManager.Instance;
        covers.Init(_cover, null);
        yield return covers.CoverScreen_Enumerator(_cover);
        yield return Wait.RealSeconds(2);
        yield return covers.UncoverScreen_Enumerator(_cover);
    }
}
