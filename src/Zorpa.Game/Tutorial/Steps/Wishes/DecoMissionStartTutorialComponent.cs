namespace Zorpa;

/// <summary>Somebody would like to be at a place of the town.</summary>
public class DecoMissionStartTutorialComponent : WishTutorialComponent
{
    /// <summary>The visitor who would, if there is such a place.</summary>
    public static HomeCharacter? MissionChar =>
        Home.Characters?.GetAllHomeCharacters().LastOrDefault(visitor => visitor.HasDecoMission && PlaceFor(visitor).Exists());

    protected override HomeCharacter? Visitor => MissionChar;

    protected override MyTownActor? Goal => PlaceFor(MissionChar);

    private static SpotActor? PlaceFor(HomeCharacter? visitor) =>
        HomeTownManager.GetActivatedSpotActors(visitor?.CurrentDecoMission?.SpotType ?? "")
            .Find(spot => spot.AttachedActor is DecoActor { IsClosed: false });
}
