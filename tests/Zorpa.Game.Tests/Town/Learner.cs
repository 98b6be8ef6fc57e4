using System.Numerics;

namespace Zorpa.Tests;

/// <summary>A player who does what the hand of a lesson shows, and nothing else.</summary>
internal sealed class Learner(Host host)
{
    /// <summary>What is said and pointed at has found its place by then.</summary>
    private const float ThinkingTime = 1.2f;

    /// <summary>From the tip of an arrow into what it points at, in the world.</summary>
    private static readonly Vector3 BelowArrow = new(0, -0.35f, 0);

    /// <summary>Null while nothing is explained.</summary>
    public static TutorialView? View => Host.Current.Scenes.Find<TutorialView>() is { } view && view.IsAwaiting ? view : null;

    private SceneObject? Hand => Shown("UIHandHolder");

    private Vector2 Pointed =>
        Hand is { } hand ? host.MainCamera!.WorldToScreen(hand.Transform.Position)
        : Shown("UIArrowHolder") is { } arrow ? host.MainCamera!.WorldToScreen(arrow.Transform.Position + BelowArrow)
        : host.Display.Size / 2;

    /// <summary>What is said; empty for nothing.</summary>
    public static string Words =>
        View?.Object.FindAll<TutorialSpeechBalloon>().Find(balloon => balloon.Object.IsActiveInTree)?.Object.FindNamed("Words")?.Need<Text>().Value ?? "";

    public void Think() => host.Step((int)(ThinkingTime * Clock.StepsPerSecond));

    /// <summary>Taps, holds or carries; where nothing is pointed at, a tap anywhere goes on.</summary>
    public void DoIt()
    {
        Think();
        var from = Pointed;
        if (Hand?.Find<Animator>()?.State != "Hold")
        {
            host.Tap(from);
            return;
        }
        host.Touches.Press(0, from);
        host.Step(Clock.StepsPerSecond);
        if (Shown("WorldArrowHolder") is { } arrow)
        {
            host.Touches.Move(0, host.MainCamera!.WorldToScreen(arrow.Transform.Position) - new Vector2(0, 20));
            host.Step(Clock.StepsPerSecond / 2);
        }
        host.Touches.Release(0);
        host.Step(2);
    }

    /// <summary>Lifts what the hand points at, and lets it go somewhere.</summary>
    /// <param name="place">As a share of the screen.</param>
    /// <param name="isLost">The finger, by no will of the player.</param>
    public void Drop(Vector2 place, bool isLost)
    {
        host.Touches.Press(0, Pointed);
        host.Step(Clock.StepsPerSecond);
        host.Touches.Move(0, Vector2.Min(place * host.Display.Size, host.Display.Size - Vector2.One));
        host.Step(Clock.StepsPerSecond / 2);
        if (isLost) host.Touches.Cancel(0);
        else host.Touches.Release(0);
        Think();
    }

    private static SceneObject? Shown(string name) => View?.Object.FindNamed(name) is { IsActiveInTree: true } holder ? holder : null;
}
