namespace Zorpa;

/// <summary>Places for so many goals side by side.</summary>
public sealed class MissionHolder
{
    [Authored] public SceneObject MissionRootHolder { get; set; } = null!;

    /// <summary>One for each goal, in order.</summary>
    [Authored] public SceneObject[] MissionHolders { get; set; } = [];
}
