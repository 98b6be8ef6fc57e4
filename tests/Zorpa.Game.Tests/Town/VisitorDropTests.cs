/*
 * Gives a visitor a mission, lifts it with finger 1, carries it over a place and checks what the
 * drop leads to. Begin, Lift and MoveOver are called in this order, and the test itself releases
 * the finger. Either the visitor starts its interaction and HomeCharacter.IsMissionBusy is set, or
 * it goes back to idle on walkable ground. In both cases Home.EnableGlobalAction has to be true
 * again, since carrying turns the town's other actions off.
 */
using System.Numerics;
using Google.Protobuf.WellKnownTypes;
using PB.Enum;
using PB.Mission;
using PB.UserContent;

namespace Zorpa.Tests;

/// <summary>Visitors who ask for something are carried to where they find it, or not.</summary>
public sealed class VisitorDropTests : TownTest
{
    /// <summary>
    /// The last value tells the state of the bench: empty means placed and open, "closed" means
    /// placed but shut, and "free" means not placed, so that its spot meadow_rest is empty.
    /// </summary>
    [Theory]
    [InlineData("meadow_bench", true)]
    [InlineData("meadow_bench", false, "closed")]
    [InlineData("meadow_fountain", false)]
    [InlineData("meadow_rest", false, "free")]
    [InlineData("", false)]
    public void A_wish_for_a_place_comes_true_only_where_that_is(string target, bool comesTrue, string bench = "")
    {
        var visitor = Begin(PBMissionType.Deco, bench == "free" ? ["meadow_fountain"] : ["meadow_fountain", "meadow_bench"]);
        if (bench == "closed") AppDirector.Player!.Inventory.GetDeco("meadow_bench")!.Closed = true;
        Lift(visitor);
        // Balloons over the town appear on lifting only when the wish can be fulfilled; a closed
        // or missing bench shows none.
        Assert.Equal(bench == "", Host.Scenes.FindAll<HomeDecoBalloon>().Count > 0);
        // Without a target the visitor is dropped on bare ground a little below the middle of the
        // town.
        MoveOver(target == "" ? new Vector2(0, -0.4f) : HomeTownManager.GetActor(target)!.Transform.Position.AsVector2(), visitor);

        Host.Touches.Release(1);
        Host.Step();
        Assert.Equal((comesTrue, comesTrue ? FsmState.DECO_INTERACTION : FsmState.IDLE), (HomeCharacter.IsMissionBusy, visitor.Object.Need<MainFsm>().CurrentState));
        // The mission is kept whether or not the drop succeeded, so a failed one can be tried
        // again.
        Assert.Equal((true, true), (Home.EnableGlobalAction, visitor.HasMission));
        // Dropping it on the empty spot asks whether to place the missing thing, and Ok has to
        // lead to the deco editor.
        Assert.Equal(bench == "free", Host.Scenes.Find<BaseDialogue>().Exists());
        if (bench == "free")
        {
            Host.Tap(Host.Scenes.Find<BaseDialogue>()!.Object.FindNamed("Ok")!);
            Assert.True(Host.StepUntil(UIManager.IsActivated<HomeDecoEdit>, 60));
        }
        Assert.Empty(Logged);
    }

    [Fact]
    public void Nobody_is_taken_away_from_what_it_wished_for()
    {
        var visitor = Begin(PBMissionType.Deco, ["meadow_bench"]);
        Lift(visitor);
        MoveOver(HomeTownManager.GetActor("meadow_bench")!.Transform.Position.AsVector2(), visitor);
        Host.Touches.Release(1);
        Host.Step(60);
        // The guide is closed first, so that the next finger reaches the visitor and not the
        // screen above it.
        UIManager.CloseUI<HomeInteractionGuide>();
        // The visitor's position is at its feet; half a unit higher the finger is on the body. A
        // hold of 0.6 seconds must find the visitor and still leave its state alone.
        var body = Host.MainCamera!.WorldToScreen(visitor.Transform.Position + 0.5f * Vector3.UnitY);
        Assert.Equal(visitor.Object, Host.Drag(body, body, 0.6f));
        Assert.Equal((true, FsmState.DECO_INTERACTION), (HomeCharacter.IsMissionBusy, visitor.Object.Need<MainFsm>().CurrentState));
    }

    [Fact]
    public void The_town_is_as_before_even_when_the_wish_is_gone_before_the_drop()
    {
        var visitor = Begin(PBMissionType.Deco, ["meadow_bench"]);
        var other = Place("pesko_basic");
        Lift(visitor);
        // While one visitor is carried the others are kept silent, so this speech must show no
        // balloon.
        other.ShowSpeech("Hey!", 1);
        Assert.False(other.IsActiveSpeechBalloon);
        // The wish is removed from the player's data and from the visitors while the finger is
        // still down. The drop then finds no mission, yet has to take away the balloons and let
        // others speak again.
        EventManager.UserEventInfo!.UserMission.Clear();
        Home.Characters!.RemoveAllMissions();
        Host.Touches.Release(1);
        Host.Step();
        other.ShowSpeech("Hey!", 1);
        Assert.Equal((true, 0), (other.IsActiveSpeechBalloon, Host.Scenes.FindAll<HomeDecoBalloon>().Count));
    }

    /// <summary>Nobody is there whose company it wants.</summary>
    [Fact]
    public void Who_finds_nobody_to_talk_to_stands_on_the_ground_all_the_same()
    {
        var visitor = Begin(PBMissionType.Character, ["meadow_fountain"]);
        Lift(visitor);
        // Nobody can stand on the fountain, so the visitor has to be moved aside to a valid point
        // of its own map when it is let go.
        MoveOver(HomeTownManager.GetActor("meadow_fountain")!.Transform.Position.AsVector2(), visitor);
        Host.Touches.Release(1);
        Host.Step();
        Assert.True(PolyNav2D.Instance.GetPolyMap(visitor.MapType)!.PointIsValid(visitor.Transform.Position.AsVector2()));
        Assert.Equal((false, true), (HomeCharacter.IsMissionBusy, Home.EnableGlobalAction));
    }

    /// <summary>
    /// The mission is set before the town opens and the visitor is placed, and the assertion makes
    /// sure it was picked up. The type decides which wish it is; the same character fields are
    /// filled in for both. An empty Timestamp is the start of 1970, so the opening date lies in the
    /// past.
    /// </summary>
    private HomeCharacter Begin(PBMissionType type, string[] decos)
    {
        EventManager.UserEventInfo = new PBUserContentResponse
        {
            UserMission =
            {
                new PBUserMission { MissionType = type, MissionNo = 1, Seq = 7, CharId = "wenri_basic", ToCharGroupId = "gavri", OpenDate = new Timestamp() },
            },
        };
        Open(14, decos);
        var visitor = Place("wenri_basic");
        Assert.True(visitor.HasMission);
        return visitor;
    }

    /// <summary>
    /// Holds finger 1 on the visitor for 40 steps, long enough for the drag to begin. The finger
    /// stays down, so the caller has to end it.
    /// </summary>
    private void Lift(HomeCharacter visitor)
    {
        LookAt(visitor);
        Host.Step();
        Host.Touches.Press(1, Host.MainCamera!.WorldToScreen(visitor.Object.Need<TouchShape>().Center));
        Host.Step(40);
        Assert.True(visitor.IsDragIng);
    }

    /// <summary>Its feet come there.</summary>
    private void MoveOver(Vector2 place, HomeCharacter visitor)
    {
        var view = Host.MainCamera!.Transform;
        view.Position = new Vector3(place, view.Position.Z);
        Host.Touches.Move(1, Host.Display.Size / 2);
        Host.Step(90);
        // The visitor hangs some way from the finger, and this gap is measured once it has settled
        // at the middle of the screen. With the finger 0.5 above the feet, it must go 0.5 above
        // the place for the feet to arrive there. Held[0] is finger 1 as long as no other is down.
        var reach = Host.Touches.Held[0].World - visitor.Transform.Position;
        // The "with" belongs to the gap alone and comes before the sum, so the target lies at
        // depth 0.
        Host.Touches.Move(1, Host.MainCamera.WorldToScreen(new Vector3(place, 0) + reach with { Z = 0 }));
        Host.Step(90);
        Assert.Equal(0, Vector2.Distance(place, visitor.Transform.Position.AsVector2()), 0.1f);
    }
}
