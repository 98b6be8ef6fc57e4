/*
 * Checks how the town plays films one after another and how a new zone is opened. FilmActor stands
 * in as an actor whose film notes its Id in a list shared with the test, which shows the order and
 * whether the queue went on. The zone tests run the town's own films and look at what is blocked
 * meanwhile and what is released at the end.
 */
using System.Collections;

namespace Zorpa.Tests;

public sealed class TownFilmTests : TownTest
{
    private readonly List<string> _played = [];

    [Fact]
    public void AFilmThatBreaksOffKeepsNobodyFromTheNext()
    {
        Open();
        MyTownActor[] actors = [Actor("broken"), Actor("whole")];
        Util.Run(Home.Town!.PlayHomeActorCinematics(actors));
        // Util.Run has already begun the first film when it returns, so its actor is known without
        // a step.
        Assert.Same(actors[0], Home.Town.PlayingCinematicActor);
        Host.Step(10);
        Assert.Equal(["broken", "whole"], _played);
        Assert.Null(Home.Town.PlayingCinematicActor);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AZoneOpensWhenThePlayerSaysSoAndLeavesNothingShut(bool isWaitedFor)
    {
        Open(15);
        var film = Util.Run(Home.Town!.NextZoneCinamatic())!;
        Host.Step(120);
        // Even after 120 steps the film waits for the button, with the actors disabled and the
        // town dimmed.
        Assert.Equal((true, false, true), (film.IsRunning, MyTownActor.AllActorsEnabled, UIManager.IsActivated<HomeDimmed>()));

        if (isWaitedFor)
        {
            Home.Town.OnClickNextZoneButton();
            Assert.True(Host.StepUntil(() => !film.IsRunning));
            Assert.Equal(("square", true), (Home.Town.CurrentZoneActor?.Id, UIManager.IsActivated<HomeNewEpisode>()));
        }
        else film.Stop();
        // Stopping the film from outside must release the actors and the dimming just as its
        // regular end does.
        Assert.Equal((true, false), (MyTownActor.AllActorsEnabled, UIManager.IsActivated<HomeDimmed>()));
    }

    [Fact]
    public void ANewZoneLooksAsleepUntilItsFilm()
    {
        Open(14);
        ComeHome(wonStages: 15, justWon: 15);
        var zone = HomeTownManager.GetActor<ZoneActor>("square")!;
        Assert.Equal((false, true), Looks());
        // The zone's film plays even with an empty list of actors.
        Util.Run(Home.Town!.PlayHomeActorCinematics([]));
        Host.Step(90);
        Assert.Equal((true, false), Looks());

        (bool, bool) Looks() => (zone.Object.At("Open")!.IsActive, zone.Object.At("Locked")!.IsActive);
    }

    private FilmActor Actor(string name)
    {
        var actor = new SceneObject(name).Add<FilmActor>();
        // Both actors write into the list of the test instead of their own.
        actor.Played = _played;
        return actor;
    }

    private sealed class FilmActor : MyTownActor
    {
        public List<string> Played { get; set; } = [];

        public override IEnumerator PlayCinematic()
        {
            Played.Add(Id);
            yield return null;
            // It throws after the first yield, so the name is already noted and the failure falls
            // into a later step.
            if (Id == "broken") throw new InvalidOperationException("The film tears.");
        }
    }
}
