using PB.Enum;

namespace Zorpa.Tests;

/// <summary>The real town of a player without a server, seen at once.</summary>
public abstract class TownTest : GameTest
{
    /// <param name="decos">What the player has placed, besides the landmarks.</param>
    protected void Open(int wonStages = SampleTown.UsualStages, params string[] decos) => SampleTown.Open(Host, wonStages, decos);

    /// <summary>The same player comes back from a stage.</summary>
    protected void ComeHome(int wonStages, int justWon, PBStageType type = PBStageType.Main) =>
        SampleTown.ComeHome(Host, wonStages, justWon, type);

    /// <summary>Brings it into the middle of the screen.</summary>
    protected static void LookAt(MyTownActor actor)
    {
        var view = HomeCamera.MainCamera!.Transform;
        view.Position = actor.Transform.Position with { Z = view.Position.Z };
    }

    protected void Hold(MyTownActor actor, float seconds)
    {
        var finger = Host.MainCamera!.WorldToScreen(actor.Object.Need<TouchShape>().Center);
        Assert.Equal(actor.Object, Host.Drag(finger, finger, seconds));
    }

    /// <summary>One more visitor, somewhere in the town.</summary>
    protected static HomeCharacter Place(string id)
    {
        var visitor = Home.Characters!.PlaceHomeCharacter(CharacterManager.InstantiateCharacter(id)!);
        visitor.SetRandomPosition();
        return visitor;
    }

    protected static SpotActor Spot(string id) => HomeTownManager.GetActor<SpotActor>(id)!;

    /// <summary>The middle of the zone from near, wherever a player begins.</summary>
    protected void ComeNear()
    {
        Home.Camera!.FocusToActor(Home.Town!.CurrentZoneActor!, cameraSize: 5.3f);
        Host.Step();
    }
}
