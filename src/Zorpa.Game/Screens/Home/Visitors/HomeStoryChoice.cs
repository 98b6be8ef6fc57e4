namespace Zorpa;

/// <summary>A visitor asks, and the player chooses an answer.</summary>
[Bundleable("Home_StoryChoice")]
public sealed class HomeStoryChoice : BaseUI
{
    public void SetData(HomeCharacter target, int missionNo) { }

    /// <summary>The answers go, and the screen stays until the story is over.</summary>
    public new void Hide() { }
}
