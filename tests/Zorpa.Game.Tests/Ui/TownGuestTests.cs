/*
 * Checks how UIManager hands out, orders and takes back balloons and event pictures. Both are made
 * from templates and used again after they were put away, so the tests compare the objects
 * themselves and not just their content. A balloon goes straight onto a canvas, while a picture
 * needs an open HomeSideButtons screen to hold it.
 */
using System.Numerics;

namespace Zorpa.Tests;

/// <summary>Balloons and event pictures, which the screens of the town only host.</summary>
public sealed class TownGuestTests : ScreenTest
{
    public TownGuestTests() => UIManager.OnLoadIntro();

    [Fact]
    public void Balloons_are_used_again_and_lie_behind_everything_oldest_first()
    {
        Template("home_speechballoon", "<HomeSpeechBalloon bubbleImage='.' mainTxt='.' tail='.'/><Text/>");
        Template<FirstScreen>("canvas='UI_Buttom'");
        UIManager.ShowUI<FirstScreen>();
        var pivot = new SceneObject("Wenri");
        var balloons = Enumerable.Range(0, 2).Select(_ => UIManager.InstantiateBalloon(BalloonType.Speech, pivot, Vector3.Zero)!).ToArray();
        (balloons[0].OnTime, balloons[1].OnTime) = (2, 1);
        UIManager.SortBalloons();
        // Children run from back to front. The balloon with the smaller OnTime comes first, and
        // both lie behind the screen although they were made after it.
        Assert.Equal([balloons[1].Object, balloons[0].Object, UIManager.GetUI<FirstScreen>()!.Object], Canvas(UICanvasType.UI_Buttom).Children);

        UIManager.CollectBalloon(balloons[1]);
        // Collecting twice must store the balloon only once, or two callers could later get the
        // same one.
        UIManager.CollectBalloon(balloons[1]);
        Assert.Same(balloons[1], UIManager.InstantiateBalloon(BalloonType.Speech, pivot, Vector3.Zero));
        // Two balloons are out at this point, so the question is about those waiting to be used
        // again.
        Assert.False(UIManager.AnyBalloon(BalloonType.Speech));
        Assert.Null(UIManager.InstantiateBalloon(BalloonType.Emotion, pivot, Vector3.Zero));
    }

    [Fact]
    public void Each_event_gets_a_picture_of_its_own_and_those_of_the_past_are_used_again()
    {
        Template("Event", "<EventPicture iconPoint='.' defaultIcon='.' newIcon='.' waiting='.' waitingTxt='.' timer='.' timerTxt='.'/><Button/><Text/>");
        // No screen is there yet to hold a picture, so the answer is null.
        Assert.Null(UIManager.AttachSideButton<EventPicture>());
        Template<HomeSideButtons>("canvas='UI_Buttom' leftPoint='.' rightPoint='.'");
        UIManager.ShowUI<HomeSideButtons>();

        var first = UIManager.AttachSideButton<EventPicture>()!;
        var second = UIManager.AttachSideButton<EventPicture>()!;
        Assert.NotSame(first, second);
        Assert.Same(first, UIManager.ShowSideButton<EventPicture>());
        UIManager.ClearSideButton<EventPicture>();
        Assert.Equal((false, false), (first.IsShow, second.IsShow));
        // Clearing hides the pictures but keeps them. The first one is handed out again, and the
        // count stays at 2.
        Assert.Same(first, UIManager.AttachSideButton<EventPicture>());
        Assert.Equal(2, UIManager.GetSideButtons(typeof(EventPicture)).Count);
    }
}

/// <summary>
/// The bundle name has to match the name of the template in the test above, by which the picture is
/// found.
/// </summary>
[Bundleable("Event")]
public sealed class EventPicture : BaseSideButton
{
    protected override TimeSpan Span => default;
    protected override int EventNo => 1;
    protected override string GetIconName => "";

    protected override void Open() { }
}
