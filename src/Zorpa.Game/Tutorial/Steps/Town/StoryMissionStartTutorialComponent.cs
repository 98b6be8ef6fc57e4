namespace Zorpa;

/// <summary>Explains what to do when a visitor has a story to tell.</summary>
[Later("the staging")]
public sealed class StoryMissionStartTutorialComponent : OutSpeechTutorialComponent
{
    /// <summary>The last one who had.</summary>
    public static HomeCharacter? MissionChar =>
        Home.Characters?.GetAllHomeCharacters().LastOrDefault(character => character.HasStoryMission);
}
