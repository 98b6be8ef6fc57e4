namespace Zorpa;

/// <summary>Somebody would like company.</summary>
public class CharMissionStartTutorialComponent : WishTutorialComponent
{
    /// <summary>The visitor who would, and can have it.</summary>
    public static HomeCharacter? MissionChar =>
        Home.Characters?.GetAllHomeCharacters().LastOrDefault(visitor => visitor.HasCharacterMission && visitor.Partners().Count > 0);

    protected override HomeCharacter? Visitor => MissionChar;

    protected override MyTownActor? Goal => MissionChar is { } visitor ? visitor.Partners().MinBy(visitor.GetDistance) : null;
}
