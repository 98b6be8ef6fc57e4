namespace Zorpa;

/// <summary>Explains what to do when a visitor has a wish for company.</summary>
[Later("tutorials")]
public class CharMissionStartTutorialComponent
{
    /// <summary>The last one who had.</summary>
    public static HomeCharacter? MissionChar =>
        Home.Characters?.GetAllHomeCharacters().LastOrDefault(character => character.HasCharacterMission);
}
