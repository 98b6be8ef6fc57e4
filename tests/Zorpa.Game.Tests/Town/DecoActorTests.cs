/*
 * Opens the town with a number of won stages and checks how decorations and landmarks look and
 * answer. Tests find an actor by its id through HomeTownManager, then tap or hold it or let the
 * town change, and read the outcome from the state of its animator or the open UI. Stage 15 is the
 * border used here: with 14 won the meadow is still worn, with 15 it is restored.
 */
namespace Zorpa.Tests;

public sealed class DecoActorTests : TownTest
{
    [Fact]
    public void ADecorationAnswersATapAndGoesOnAsUsual()
    {
        Open(11, "meadow_bench");
        var bench = HomeTownManager.GetActor<DecoActor>("meadow_bench")!;
        // The camera has to show the bench first, since taps and holds go to its place on the
        // screen.
        LookAt(bench);
        Host.Tap(bench.Object);
        var animator = bench.Object.Find<Animator>()!;
        Assert.Equal("Tap", animator.State);
        Host.Step(30);
        Host.Tap(bench.Object);
        Host.Step(30);
        // Sixty steps after the first tap and thirty after the second it still answers; thirty
        // later it is back to its usual state, so the second tap has not left it stuck.
        Assert.Equal("Tap", animator.State);
        Host.Step(30);
        Assert.Equal("Default", animator.State);
    }

    /// <summary>One that says where it hangs, and one that doesn't.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheBalloonHangsOverTheDecoration(bool hasIconPoint)
    {
        Open(11, "meadow_bench");
        var bench = HomeTownManager.GetActor<DecoActor>("meadow_bench")!;
        // Without this point the place must be found in another way, and both ways have to end
        // near the top of the touch shape and within its width.
        if (!hasIconPoint) bench.Object.At("Icon Point")!.DestroyNow();
        bench.ShowDecoBalloon();
        var (balloon, shape) = (Host.Scenes.Find<HomeDecoBalloon>()!.Transform.Position, bench.Object.Need<TouchShape>().Bounds);
        Assert.InRange(balloon.X, shape.Min.X, shape.Max.X);
        Assert.Equal(shape.Max.Y, balloon.Y, 0.3f);
    }

    [Fact]
    public void HoldingADecorationOpensTheEditorOnce()
    {
        Open(11, "meadow_bench");
        var bench = HomeTownManager.GetActor<DecoActor>("meadow_bench")!;
        LookAt(bench);
        // Too short: the editor stays closed, and the gauge that shows the press must be gone
        // again. The needed time lies between 0.6 and 1.2 seconds.
        Hold(bench, seconds: 0.6f);
        Assert.False(UIManager.IsActivated<HomeDecoEdit>());
        Assert.False(UIManager.IsActivated<HomeObjectPressGauge>());
        Hold(bench, seconds: 1.2f);
        Assert.True(UIManager.IsActivated<HomeDecoEdit>());
    }

    /// <summary>Its zone sleeps, its zone is open, its zone is done.</summary>
    [Theory]
    [InlineData("square_bakery", 14, "IdleStop", "Worn", false)]
    [InlineData("meadow_saucer", 14, "Idle", "Worn", false)]
    [InlineData("meadow_saucer", 15, "Default", "Restored", true)]
    public void ALandmarkShowsHowFarItsZoneIs(string id, int wonStages, string state, string seen, bool isTouchable)
    {
        Open(wonStages);
        var landmark = HomeTownManager.GetActor<SkinDecoActor>(id)!;
        Assert.Equal(state, landmark.Object.Find<Animator>()!.State);
        // Exactly one look may be active, so a worn and a restored one are never seen together.
        Assert.Equal([seen], landmark.Object.At("It")!.Children.Where(one => one is { IsActive: true }).Select(one => one.Name));
        // Touch and the obstacles for walkers are opposites: a landmark that can't be touched yet
        // also blocks the way.
        Assert.Equal((isTouchable, !isTouchable), (landmark.Object.Need<TouchPolygon>().IsEnabled, landmark.LockNavObstacles!.IsActive));
    }

    [Fact]
    public void ALandmarkIsAsWornAfterThePreviewOfASkillAsBefore()
    {
        Open(14);
        var town = Host.Scenes.Find<Home>()!;
        // Switching the town off and on stands for the time in the preview. Afterwards the
        // landmark must be in the state of its zone again, not in the animator's first one.
        town.Object.IsActive = false;
        town.Object.IsActive = true;
        Home.Town!.OnLoadHomeFromPreview();
        Assert.Equal("Idle", HomeTownManager.GetActor<SkinDecoActor>("meadow_saucer")!.Object.Find<Animator>()!.State);
    }

    [Fact]
    public void ALandmarkStaysWornUntilTheTownHasShownHowItIsRestored()
    {
        Open(14);
        // The stage has just been won, so the landmark still waits for its scene, whereas a town
        // opened with 15 won shows it restored at once.
        ComeHome(wonStages: 15, justWon: 15);
        var landmark = HomeTownManager.GetActor<SkinDecoActor>("meadow_saucer")!;
        var animator = landmark.Object.Find<Animator>()!;
        Assert.Equal("Idle", animator.State);
        var spot = Spot("meadow_landmark");
        var isOver = false;
        Util.Run(spot.PlayCinematic(), () => isOver = true);
        // Checked before any step: the restoring begins as soon as the cinematic is started, and
        // the usual state follows when it is over.
        Assert.Equal("Complete", animator.State);
        Host.StepUntil(() => isOver, limit: 600);
        Assert.Equal("Default", animator.State);
    }
}
