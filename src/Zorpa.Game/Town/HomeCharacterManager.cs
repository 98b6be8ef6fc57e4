namespace Zorpa;

/// <summary>The visitors who live in the town.</summary>
[Later("the town")]
public class HomeCharacterManager : Component
{
    /// <summary>Nobody there asks for anything any more.</summary>
    public void RemoveAllMissions() { }
}
