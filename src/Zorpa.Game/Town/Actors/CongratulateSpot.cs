namespace Zorpa;

/// <summary>Where a visitor stands to cheer when something new is there.</summary>
public sealed class CongratulateSpot : Component
{
    /// <summary>Whether that decoration stands here.</summary>
    public bool IsValid(string decoId) => MasterData.GetDeco(decoId) is { } deco && deco.Spot_Id == Object.FindAbove<SpotActor>()?.Id;

    public void Place(HomeCharacter character)
    {
        character.Transform.Position = Transform.Position;
        character.Transform.Rotation = HomeCharacter.CharacterBaseRotation * Transform.Rotation;
        character.DragToMovable(PolyMapType.Building);
        character.OnSpotOpenCongratulate();
    }
}
