/*
 * Covers the life of a spot in the town: a heap that loses lives as stages are won, the film that
 * wakes it, and the decoration or preview that stands on it. Most cases first build the town with
 * Open and a number of won stages, then call ComeHome with newer progress. The difference between
 * the two decides whether PlayCinematic has something to show. Host.Step and StepUntil drive the
 * films, and taps are needed to bring them to their end.
 */
using PB.Enum;

namespace Zorpa.Tests;

public sealed class SpotTests : TownTest
{
    private const string Wonder = "meadow_wonder";

    /// <summary>The spot wakes with stages 8, 9 and 10.</summary>
    [Theory]
    [InlineData(7, 3)]
    [InlineData(9, 1)]
    public void AHeapHasALifeForEveryStageThatIsStillMissing(int wonStages, int life)
    {
        // With 7 won, stages 8, 9 and 10 are missing and the life is 3; with 9 won only stage 10
        // is, and it is 1.
        Open(wonStages);
        Assert.Equal(life, Assert.IsType<DirtySpotActor>(Spot(Wonder).AttachedActor).State);
    }

    [Fact]
    public void WhatSleepsInALockedZoneLiesInTheDarkAndDoesNotStir()
    {
        Open(14);
        var heap = Assert.IsType<DirtySpotActor>(Spot("square_garden").AttachedActor);
        Host.Tap(heap.Object);
        Host.Step(15);
        Assert.Equal("Default", heap.Object.Find<Animator>()!.State);
        // A locked zone darkens its spot to 0.34, while the wonder in an open zone keeps the full
        // 1.
        Assert.Equal(0.34f, Spot("square_garden").Object.Need<Group>().Tint.R);
        Assert.Equal(1, Spot(Wonder).Object.Need<Group>().Tint.R);
    }

    /// <summary>Also when the town was built before, while the spot was still asleep, and nobody has seen the film.</summary>
    [Fact]
    public void AReachedSpotIsFree()
    {
        Open(9);
        // With justWon 0 no film is due, so the spot must come up open from the stage count alone.
        ComeHome(wonStages: 11, justWon: 0);
        Assert.IsType<OpenSpotActor>(Spot(Wonder).AttachedActor);
    }

    /// <summary>The second one is the lowest place of the town: the menu must not cover it.</summary>
    [Theory]
    [InlineData(Wonder, 10)]
    [InlineData("harbour_rest", 37)]
    public void ATapWakesTheHeapAndHoldingTheSignOpensTheEditor(string place, int stageNo)
    {
        // One stage short leaves the heap its last life, so that the stage won next is the one
        // that wakes it.
        Open(stageNo - 1);
        ComeHome(wonStages: stageNo, justWon: stageNo);
        UIManager.OnLoadHome();
        var spot = Spot(place);
        Assert.True(spot.CheckCinematic());
        spot.Run(spot.PlayCinematic());
        Host.Step(60);
        // During the film the spot is drawn in the tutorial layer; the last line of the test sees
        // it back in its own.
        Assert.Equal("TutorialDefault", spot.Object.Need<SortingGroup>().DrawingLayer);

        Host.Tap(spot.AttachedActor!.Object);
        Assert.True(Host.StepUntil(() => OpenSpotActor.AnimState == OpenSpotActor.CinematicState.WAIT_FOR_TAP));
        // Asked again once the film waits for its tap, the spot no longer claims to have one to
        // play.
        Assert.False(spot.CheckCinematic());

        Hold(spot.AttachedActor, seconds: 1.2f);
        Host.Step(2);
        Assert.True(UIManager.IsActivated<HomeDecoEdit>());
        Assert.False(UIManager.IsActivated<HomeDimmed>());
        Assert.Equal("Default", spot.Object.Need<SortingGroup>().DrawingLayer);
    }

    [Fact]
    public void TheTownCanGoInTheMiddleOfAFilm()
    {
        Open(9);
        ComeHome(wonStages: 10, justWon: 10);
        // The film runs on the spot itself, and the second ComeHome replaces the town after ten
        // steps of it. Anything the film still touched afterwards would show up in Logged.
        Spot(Wonder).Run(Spot(Wonder).PlayCinematic());
        Host.Step(10);
        ComeHome(wonStages: 10, justWon: 0);
        Assert.Empty(Logged);
    }

    [Fact]
    public void AHeapThatOnlyLostALifeSleepsOn()
    {
        Open(8);
        ComeHome(wonStages: 9, justWon: 9);
        var spot = Spot(Wonder);
        var heap = Assert.IsType<DirtySpotActor>(spot.AttachedActor);
        // Nine won stages leave one life, but the heap still shows the 2 of before: the film is
        // what takes the life away, and State is 1 when it is over.
        Assert.Equal(2, heap.State);
        var isOver = false;
        Util.Run(spot.PlayCinematic(), () => isOver = true);
        Host.Step(60);
        Host.Tap(heap.Object);
        Assert.True(Host.StepUntil(() => isOver));
        Assert.Equal((1, "Idle"), (heap.State, heap.Object.Find<Animator>()!.State));
    }

    /// <summary>An old stage played again wakes nobody, and puts no heap on what the player has built.</summary>
    [Theory]
    [InlineData(10, PBStageType.Extra)]
    [InlineData(8, PBStageType.Main)]
    public void OnlyTheNewestMainStageHitsASpot(int justWon, PBStageType type)
    {
        // Ten stages are won in both cases, so the spot is open; an extra stage 10 or an older
        // main stage 8 must not start its film again.
        Open(9);
        ComeHome(wonStages: 10, justWon, type);
        Assert.False(Spot(Wonder).CheckCinematic());
        Assert.IsType<OpenSpotActor>(Spot(Wonder).AttachedActor);
    }

    [Fact]
    public void APreviewStandsInForWhatIsPlacedUntilItEnds()
    {
        Open(11, "meadow_bench");
        var spot = Spot("meadow_rest");
        var bench = Assert.IsType<DecoActor>(spot.AttachedActor);
        var swing = HomeTownManager.Instance.CreateDecoActor("meadow_swing", spot.Object)!;
        swing.Init();
        Assert.False(swing.Actived);

        spot.PreviewDeco(swing);
        Assert.Equal((false, true, swing), (bench.Actived, swing.Actived, spot.ChildActor));
        // Previewing the placed decoration itself has the same effect as ending the preview: the
        // bench is back and the swing is hidden.
        spot.PreviewDeco(bench);
        Assert.Equal((true, false), (bench.Actived, swing.Actived));
        spot.PreviewDeco(swing);
        spot.ResetPreviewActor();
        Assert.Equal((true, false), (bench.Actived, swing.Actived));
    }

    [Fact]
    public void RaisedTwiceItStillComesBack()
    {
        Open();
        var spot = Spot(Wonder);
        var picture = spot.Object.Need<SortingGroup>();
        spot.PutUpToHighLayer();
        // The second call must not remember the raised layer as the one to return to, or
        // RevertLayer would leave the spot on HighDefault.
        spot.PutUpToHighLayer();
        Assert.Equal("HighDefault", picture.DrawingLayer);
        spot.PutUpToTutorialLayer();
        Assert.Equal("TutorialDefault", picture.DrawingLayer);
        spot.RevertLayer();
        // A second revert has nothing left to undo and must not move the layer.
        spot.RevertLayer();
        Assert.Equal("Default", picture.DrawingLayer);
    }
}
