/*
 * Moves the town's camera with fingers, the wheel and its own focus calls, and compares points of
 * the ground with points of the screen. The constructor opens a town and comes near before each
 * test. Gestures go through the host, which has to be stepped before the camera shows their
 * effect, so the tests take their reference after a step and compare again after later ones.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>The town under the player's fingers.</summary>
public sealed class HomeCameraTests : TownTest
{
    /// <summary>
    /// What rounding may cost, in units of the world.
    /// </summary>
    private const float Hair = 0.001f;

    public HomeCameraTests()
    {
        Open(SampleTown.UsualStages, "meadow_bench");
        ComeNear();
    }

    private static Camera View => Camera.Main!;
    private static Bounds Town => Home.Town!.AreaInteraction!.Bounds;
    /// <summary>
    /// The part of the world on the screen, worked out from the middle of the camera and its
    /// visible size.
    /// </summary>
    private static Bounds Seen => Bounds.Around(View.Transform.Position.AsVector2(), View.VisibleSize);

    [Theory]
    [InlineData(640, 1136)]
    [InlineData(1200, 800)]
    [InlineData(400, 900)]
    [InlineData(2400, 600)]
    public void NothingOutsideOfTheTownIsEverSeen(int width, int height)
    {
        var screen = new Vector2(width, height);
        Host.Display.Resize(screen);
        Host.Step();
        AssertInside();
        // Far out, far in, then a little out again, so the edges are tried at both limits of the
        // zoom and in between.
        foreach (var notch in (float[])[-30, 30, -3])
        {
            // Zooming near a corner instead of the middle pulls the view towards the edge of the
            // town.
            Host.Touches.Pinch(screen * 0.9f, notch);
            Host.Step(60);
            AssertInside();
            foreach (var way in (Vector2[])[new(0.8f, 0.8f), new(-0.8f, -0.8f)])
            {
                // With 0.8 the finger goes from 0.5 - 0.4 = 0.1 to 0.9 of the screen, and with
                // -0.8 the same way back.
                Host.Drag(screen * (new Vector2(0.5f) - way / 2), screen * (new Vector2(0.5f) + way / 2), 0.1f);
                // Looks after each step, since the glide after a quick drag could show the outside
                // for a moment and still end inside.
                for (var i = 0; i < 60; i++)
                {
                    Host.Step();
                    AssertInside();
                }
            }
        }
    }

    [Fact]
    public void TheGroundStaysUnderTheFinger()
    {
        var (from, to) = (new Vector2(150, 700), new Vector2(230, 500));
        Host.Touches.Press(1, from);
        Host.Step();
        // The point of the ground that was touched; it has to stay under the finger at each of the
        // ten stops, not just at the last.
        var ground = View.ScreenToWorld(from);
        for (var i = 1; i <= 10; i++)
        {
            Host.Touches.Move(1, Vector2.Lerp(from, to, i / 10f));
            Host.Step();
            Assert.Equal(0, Vector3.Distance(ground, View.ScreenToWorld(Vector2.Lerp(from, to, i / 10f))), Hair);
        }
    }

    [Fact]
    public void AFlickGlidesOnAndEasesOutUntilAFingerStopsIt()
    {
        Flick();
        var paces = new List<float>();
        for (var i = 0; i < 20; i++) paces.Add(Step());
        // Without this, a town that doesn't glide at all would pass the next check with twenty
        // zeros.
        Assert.True(paces[0] > 0.05f);
        // Equal to its own descending order means that no step is faster than the one before.
        Assert.Equal(paces.OrderDescending(), paces);

        // Lets the first glide run out, so that only the second one is stopped below.
        Host.Step(120);
        Flick();
        Host.Touches.Press(1, new Vector2(150, 500));
        Assert.Equal(0, Step());

        static void Flick() => Host.Current.Drag(new Vector2(150, 500), new Vector2(150, 640), 0.1f);

        float Step()
        {
            var before = View.Transform.Position;
            Host.Step();
            return Vector3.Distance(before, View.Transform.Position);
        }
    }

    /// <summary>Who puts the town where he wants it and then lets go, finds it there.</summary>
    [Fact]
    public void AFingerThatRestsFirstThrowsNothing()
    {
        Host.Touches.Press(1, new Vector2(150, 500));
        Host.Step();
        Host.Touches.Move(1, new Vector2(150, 640));
        // The finger lies still long enough for its speed to be forgotten before it lets go.
        Host.Step(30);
        var place = View.Transform.Position;
        Host.Touches.Release(1);
        Host.Step(60);
        Assert.Equal(0, Vector3.Distance(place, View.Transform.Position), Hair);
    }

    /// <summary>Both fingers move, one faster than the other.</summary>
    [Theory]
    [InlineData(1.6f)]
    [InlineData(0.6f)]
    public void APinchKeepsWhatLiesBetweenTheFingers(float apart)
    {
        var (left, right) = (new Vector2(200, 360), new Vector2(380, 440));
        // From a distance of about 197, 1.6 ends at about 347 and 0.6 at about 150. The left
        // finger moves outwards in both cases, so the middle between them wanders too.
        var (leftEnd, rightEnd) = (left - new Vector2(30, 10), left + (right - left) * apart);
        Host.Touches.Press(1, left);
        Host.Touches.Press(2, right);
        Host.Step(2);
        var (size, ground) = (View.Size, View.ScreenToWorld((left + right) / 2));
        for (var i = 1; i <= 20; i++)
        {
            Host.Touches.Move(1, Vector2.Lerp(left, leftEnd, i / 20f));
            Host.Touches.Move(2, Vector2.Lerp(right, rightEnd, i / 20f));
            Host.Step();
        }
        Assert.Equal(0, Vector3.Distance(ground, View.ScreenToWorld((leftEnd + rightEnd) / 2)), 0.02f);
        // A smaller size means nearer: fingers that part zoom in, fingers that meet zoom out.
        Assert.Equal(apart > 1, View.Size < size);

        // The finger that stays drags the town from where it is, without a jump.
        Host.Touches.Release(2);
        Host.Step();
        // Taken anew after the second finger has left, because the middle between the two no
        // longer counts, only the one that remains.
        ground = View.ScreenToWorld(leftEnd);
        Host.Touches.Move(1, left);
        Host.Step(3);
        Assert.Equal(0, Vector3.Distance(ground, View.ScreenToWorld(left)), Hair);
    }

    [Fact]
    public void TheWheelZoomsWhereTheMouseIs()
    {
        var mouse = new Vector2(420, 600);
        var (size, ground) = (View.Size, View.ScreenToWorld(mouse));
        Host.Touches.Pinch(mouse, -3);
        Host.Step(60);
        // Three notches back widen the view by a fifth to three fifths, and the point under the
        // mouse stays.
        Assert.InRange(View.Size, size * 1.2f, size * 1.6f);
        Assert.Equal(0, Vector3.Distance(ground, View.ScreenToWorld(mouse)), Hair);
    }

    [Fact]
    public void TheTownMovesOnlyWhenItHasTime()
    {
        Home.EnableGlobalAction = false;
        var before = (View.Transform.Position, View.Size);
        Host.Drag(new Vector2(150, 500), new Vector2(150, 700), 0.1f);
        Host.Touches.Pinch(new Vector2(300, 500), -3);
        Host.Step(30);
        Assert.Equal(before, (View.Transform.Position, View.Size));
    }

    [Fact]
    public void MenusStandStillWhileTheTownMoves()
    {
        UIManager.ShowUI<HomeBtnMenu>();
        Host.Step(60);
        var buttons = UIManager.GetUI<HomeBtnMenu>()!.Object.FindAll<Image>();
        var places = Places();
        // Moves and zooms together, as either could carry the menu along.
        Home.Camera!.FocusToPosition(new Vector3(2, -12, 0), 0.5f, 9);
        for (var i = 0; i < 40; i++)
        {
            Host.Step();
            // Compared at each step, for a menu that lags by one step would be in its place again
            // at the end.
            Assert.All(Places().Zip(places), pair => Assert.Equal(0, Vector2.Distance(pair.First, pair.Second), 0.01f));
        }

        List<Vector2> Places() => [.. buttons.Select(button => View.WorldToScreen(button.Transform.Position))];
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.5f)]
    public void SomebodyComesIntoTheMiddle(float seconds)
    {
        var isThere = false;
        var bench = HomeTownManager.GetActor("meadow_bench")!;
        Home.Camera!.FocusToActor(bench, seconds, 4.6f, () => isThere = true);
        // Without a duration the camera is there at once and the home is never seen busy.
        Assert.Equal(seconds > 0, Home.IsBusy);
        // Three steps more than the way takes, so that its end and the callback have come too.
        Host.Step((int)(seconds * Clock.StepsPerSecond) + 3);
        Assert.Equal((true, false, 4.6f), (isThere, Home.IsBusy, View.Size));
        var middle = Host.Display.Size / 2;
        // Within one pixel of the middle of the screen.
        Assert.Equal(0, Vector2.Distance(middle, View.WorldToScreen(bench.Transform.Position)), 1);
    }

    /// <summary>The decoration editor shows the town above its lists.</summary>
    [Fact]
    public void SomebodyComesToAPlaceOfTheScreen()
    {
        var place = new SceneObject("Place", UIManager.GetCanvasTransform(UICanvasType.UI)!).Add<Area>();
        place.AnchoredPosition = new Vector2(40, 200);
        var spot = HomeTownManager.GetActor("meadow_rest")!;
        Home.Camera!.FocusToActorOnCanvas(spot, place);
        Host.StepUntil(() => !Home.IsBusy);
        Host.Step();
        // The focus point of the spot and the place on the canvas must meet on the screen, though
        // they belong to different trees.
        var distance = View.WorldToScreen(place.Transform.Position) - View.WorldToScreen(spot.FocusPoint!.Transform.Position);
        Assert.Equal(0, distance.Length(), 1);
    }

    /// <summary>Whatever interrupts the way back, the town can be touched again.</summary>
    [Fact]
    public void TheViewComesBackAndOpensTheTown()
    {
        var before = (View.Transform.Position, View.Size);
        foreach (var isInterrupted in (bool[])[false, true])
        {
            Home.Camera!.PushState();
            // Stands for a town that is closed to touches; coming back has to open it again.
            MyTownActor.AllActorsEnabled = false;
            Home.Camera.FocusToPosition(new Vector3(2, -8, 0), 0, 7);
            Home.Camera.PopState();
            // The other focus takes over before the way back has ended. Its size of 5 leaves the
            // view different from before, and still the actors have to be enabled.
            if (isInterrupted) Home.Camera.FocusToPosition(before.Position, 0, 5);
            else Host.Step(40);
            Assert.Equal((true, !isInterrupted), (MyTownActor.AllActorsEnabled, before == (View.Transform.Position, View.Size)));
        }
    }

    /// <summary>
    /// Compares all four edges, each with a hair of tolerance, because a view pushed against the
    /// edge lies exactly on it.
    /// </summary>
    private static void AssertInside() =>
        Assert.True(Seen.Min.X >= Town.Min.X - Hair && Seen.Min.Y >= Town.Min.Y - Hair
            && Seen.Max.X <= Town.Max.X + Hair && Seen.Max.Y <= Town.Max.Y + Hair, $"{Seen} shows more than {Town}");
}
