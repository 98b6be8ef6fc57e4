namespace Zorpa;

/// <summary>Somebody in the town, near enough for screens about him.</summary>
public static class SampleVisitor
{
    private const float CameraSize = 4.5f;

    public static HomeCharacter Place(string id)
    {
        SampleGame.Begin();
        var visitor = HomeCharacterManager.Instance.PlaceHomeCharacter(CharacterManager.InstantiateCharacter(id)!);
        PolyNav2D.Instance.GenerateMap();
        visitor.SetRandomPosition();
        // Without a town there is nowhere to go.
        if (!Home.HasInstance()) visitor.ForceStopFSM();
        Home.Camera?.FocusToActor(visitor, 0, CameraSize);
        return visitor;
    }
}
