/*
 * Checks who lives in the home town, when visitors are shown or hidden, and what a visitor leaves
 * on its body when that is given back. The constructor opens a sample town with 31 won stages
 * before a test runs; the test then changes it through the manager or a single visitor and lets
 * time pass with Host. Shown turns the active visitors into one line of text, so an expected
 * string fixes both who is seen and in what order. The test about a new place opens another town
 * for itself.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Somebody who has won 31 stages has seven visitors.</summary>
public sealed class VisitorsTests : TownTest
{
    public VisitorsTests() => SampleTown.OpenWithVisitors(Host, 31);

    private static HomeCharacterManager Visitors => Home.Characters!;
    /// <summary>
    /// Looked up anew at each use: once the town has taken wenri in again this gives the new
    /// visitor, while a local variable still holds the old one.
    /// </summary>
    private static HomeCharacter Wenri => Visitors.GetHomeCharacter("wenri_basic")!;
    private static string Shown => string.Join(' ', Visitors.GetAllHomeCharacters().Where(one => one.Actived).Select(one => one.CharacterGroupId));

    [Fact]
    public void Each_of_them_lives_there_once_and_appears_when_the_player_does()
    {
        Visitors.OnInit();
        // Filling the town shows nobody yet: seven exist, but they become active with
        // OnLoadHomeScene.
        Assert.Equal(("", 7), (Shown, Visitors.GetAllHomeCharacters().Count));
        Visitors.OnLoadHomeScene();
        Assert.Equal("wenri pesko durva fenlo brumi istel ozzi", Shown);

        // wenri lives there already and gavri doesn't, so two bought characters add one visitor,
        // at the end of the list.
        AppDirector.Player!.CharactersInInventory.AddRange([new Character("wenri_basic", 1), new Character("gavri_basic", 1)]);
        Visitors.OnBuyNewCharacter();
        Assert.Equal("wenri pesko durva fenlo brumi istel ozzi gavri", Shown);
        Assert.All(Visitors.GetAllHomeCharacters(), one => Assert.Same(one, HomeTownManager.GetActor(one.Id)));
        Assert.Empty(Logged);
    }

    [Fact]
    public void Some_step_aside_and_come_back()
    {
        Visitors.HideCharacterExcept("wenri_basic", "pesko_basic");
        Assert.Equal("wenri pesko", Shown);
        Visitors.HideAllHomeCharacters();
        // The named one stays as the call before left it, hidden, so six of the seven return.
        Visitors.ShowCharacterExcept("wenri_basic", "");
        Assert.Equal("pesko durva fenlo brumi istel ozzi", Shown);
        Visitors.ReplaceCharacterExcept("pesko_basic");
        Assert.Equal(7, Shown.Split(' ').Length);
    }

    /// <summary>It was turning around, lay in the dark and had somewhere to go.</summary>
    [Fact]
    public void Nothing_of_the_town_follows_a_body_to_its_next_owner()
    {
        var (wenri, body) = (Wenri, Wenri.Object.Need<CharacterBody>());
        wenri.HighlightOff();
        wenri.ForceStopFSM();
        wenri.LookTarget(new Vector2(0, 100));
        wenri.Collect();
        Assert.Null(HomeTownManager.GetActor(wenri.Id));
        Assert.DoesNotContain(PolyNavAgent.NavAgentList, agent => agent.Object == wenri.Object);

        // The very same body comes back for use on a screen. Anything left on it from the town
        // would act here, so twenty seconds must change neither its place, its rotation nor its
        // colour.
        Assert.Same(body, CharacterManager.InstantiateCharacter("wenri_basic"));
        body.InitUi();
        var (place, colour) = (body.Transform.Position, body.GetShaderColor());
        Host.Step(20 * Clock.StepsPerSecond);
        Assert.Equal((place, Quaternion.Identity, colour), (body.Transform.Position, body.Transform.Rotation, body.GetShaderColor()));
        Assert.False(wenri.IsRunning);

        // Now the other way: the body is returned, the town takes wenri in again, and it has to
        // walk although its state machine had been stopped by force.
        CharacterManager.CollectCharacter(body);
        Visitors.OnBuyNewCharacter();
        Assert.True(Host.StepUntil(() => Wenri.IsMoving));
    }

    [Fact]
    public void Who_was_told_to_stand_still_does_until_it_may_go()
    {
        var (wenri, fsm) = (Wenri, Wenri.Object.Need<MainFsm>());
        wenri.ForceStopFSM();
        wenri.Show();
        wenri.SetRandomPosition();
        // Read after Show and SetRandomPosition, which must not set the visitor going again
        // either; from here on it may not stir for twenty seconds.
        var place = wenri.Transform.Position;
        Host.Step(20 * Clock.StepsPerSecond);
        Assert.Equal((place, HomeCharacter.CharacterBaseRotation), (wenri.Transform.Position, wenri.Transform.Rotation));
        wenri.ForceStartFSM();
        Assert.Equal(FsmState.IDLE, fsm.CurrentState);
        Assert.True(Host.StepUntil(() => wenri.IsMoving));
    }

    [Theory]
    [InlineData(FsmState.IDLE, FsmState.MOVE_TO_OPPOSITE)]
    [InlineData(FsmState.STORY_INTERACTION, FsmState.STORY_INTERACTION)]
    public void Who_has_run_into_somebody_leaves_unless_it_is_busy(string state, string then)
    {
        Wenri.ChangeFsmState(state);
        // Home is no visitor, so running into it changes no state. With pesko an idle one goes
        // over to MOVE_TO_OPPOSITE, while STORY_INTERACTION holds.
        Wenri.EncounterCharacter(Home.Instance.Object);
        Assert.Equal(state, Wenri.Object.Need<MainFsm>().CurrentState);
        Wenri.EncounterCharacter(Visitors.GetHomeCharacter("pesko_basic")!.Object);
        Assert.Equal(then, Wenri.Object.Need<MainFsm>().CurrentState);
    }

    [Fact]
    public void Who_rests_shows_its_face()
    {
        // Counts for how many steps in a row a visitor has stood still; one that stands for two
        // steps and then walks gives 1, 2, 0.
        var rests = new int[7];
        for (var step = 0; step < 120 * Clock.StepsPerSecond; step++)
        {
            Host.Step();
            for (var i = 0; i < rests.Length; i++)
            {
                var visitor = Visitors.GetAllHomeCharacters()[i];
                rests[i] = visitor.IsMoving ? 0 : rests[i] + 1;
                // The forward axis is turned with the visitor, and a negative Z means that its
                // back is to the player. Two seconds of that are granted after a walk, as turning
                // round takes time.
                var isSeenFromBehind = Vector3.Transform(Vector3.UnitZ, visitor.Transform.Rotation).Z < 0;
                Assert.False(isSeenFromBehind && rests[i] > 2 * Clock.StepsPerSecond, $"{visitor} turns its back on the player.");
            }
        }
    }

    [Fact]
    public void Some_cheer_at_a_new_place_and_all_are_back_when_the_player_has_looked_at_it()
    {
        // Nine won stages first, then the tenth as just won, so that there is a new place to
        // present.
        Open(9);
        ComeHome(wonStages: 10, justWon: 10);
        UIManager.PushState();
        Visitors.OnLoadHomeScene();
        var spot = Spot("meadow_wonder");
        Util.Run(Home.Town!.InitHomeActorCinematic());
        Host.Step(60);
        Assert.Equal("", Shown);

        Host.Tap(spot.AttachedActor!.Object);
        Assert.True(Host.StepUntil(() => Shown != ""));
        // ToList keeps those who cheer now; a bare query would look again at each assertion.
        var cheering = Visitors.GetAllHomeCharacters().Where(one => one.Actived).ToList();
        Assert.All(cheering, one => Assert.True(one.IsCurrentAnimationName("Good")));
        Assert.All(cheering, one => Assert.Contains(
            Visitors.GetCongratulateSpotsOf(spot.Id), point => Vector2.Distance(PlaceOf(point), PlaceOf(one)) < 0.4f));
        Assert.True(Host.StepUntil(() => OpenSpotActor.AnimState == OpenSpotActor.CinematicState.WAIT_FOR_TAP));
        // They have to leave without another tap, within four seconds of the film beginning to
        // wait for one.
        Host.Step(4 * Clock.StepsPerSecond);
        Assert.Equal("", Shown);

        Hold(spot.AttachedActor!, seconds: 1.2f);
        Host.Step(60);
        Assert.Equal((true, ""), (UIManager.IsActivated<HomeDecoEdit>(), Shown));
        // The film is over, and no finger drags the town away below the editor.
        Assert.Equal((false, false), (Home.IsBusy, Home.EnableGlobalAction));
        Host.Touches.HoldBack(true);
        Assert.True(Host.StepUntil(() => Shown == "wenri pesko durva fenlo brumi istel ozzi"));
        Assert.True(Home.EnableGlobalAction);
    }

    private static Vector2 PlaceOf(Component thing) => new(thing.Transform.Position.X, thing.Transform.Position.Y);
}
