namespace Zorpa;

/// <summary>The dots below some pages: how many there are, and which one is seen.</summary>
public sealed class SliderHelper : Component
{
    [Authored] private List<SceneObject> _baseContents = [];
    [Authored] private List<SceneObject> _onContents = [];

    public void InitSlider(int max) => Show(_baseContents, i => i < max);

    /// <summary>Pages count from 1; 0 is none of them.</summary>
    public void RenewSlider(int number) => Show(_onContents, i => i == number - 1);

    private static void Show(List<SceneObject> dots, Func<int, bool> isShown)
    {
        for (var i = 0; i < dots.Count; i++) dots[i].IsActive = isShown(i);
    }
}
