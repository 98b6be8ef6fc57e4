using System.Numerics;

namespace Zorpa.Tests;

/// <summary>
/// Plays like somebody who has never seen the game: answers messages, learns what is taught, goes where a hand or an arrow points,
/// presses the button that asks for it, and shoots when it's time to.
/// </summary>
internal sealed class Newcomer(Host host)
{
    /// <summary>An arrow ends just before the thing.</summary>
    private const float Reach = 12;

    private readonly Learner _learner = new(host);

    /// <summary>Seconds between two looks at the screen.</summary>
    public float Glance { get; init; } = 0.3f;

    /// <summary>Looks, and does one thing at most. Gives back what that was; null when there is nothing to do but to watch.</summary>
    public string? Act()
    {
        host.Step((int)(Glance * Clock.StepsPerSecond));
        if (LoadingManager.IsLoadingActive) return null;
        if (Find<BaseDialogue>(_ => true) is { } message) return Tap(message.Object.FindAll<Button>().Find(button => button.Object.Name != "Close")!.Object);
        if (Learner.View.Exists())
        {
            _learner.DoIt();
            return $"lesson {Learner.Words}";
        }
        if (Moving("hand") is { } hand) return Touch(host.MainCamera!.WorldToScreen(hand.Transform.Position));
        if (Moving("arrow") is { } arrow) return Touch(TipOf(arrow));
        // Who has no account yet is a guest, and who has won wants to see what that was for.
        if (Find<Button>(button => button.Object.Name is "Guest") is { } guest) return Tap(guest.Object);
        if (Find<StageClearPopup>(_ => true) is { } result) return Tap(result.Object.FindNamed("Home")!);
        if ((Moving("button", "Invite") ?? Moving("stagebutton", "Btn_NextEP")) is { } button) return Tap(button.Object.Find<Button>()!.Object);
        if (!Shot.IsAwaited || !Game.Cycle.IsUnderPlay()) return null;
        Shot.Make();
        return "shot";
    }

    private static Vector2 TipOf(Animator arrow)
    {
        var area = arrow.Object.Area!.Rect;
        return Camera.Main!.WorldToScreen(arrow.Transform.ToWorld(new Vector3(area.Center.X, area.Min.Y - Reach, 0)));
    }

    private Animator? Moving(string clips, string? state = null) =>
        Find<Animator>(animator => animator.Clips?.Name == clips && (state is null || animator.State == state));

    private T? Find<T>(Predicate<T> isMeant) where T : Component =>
        host.Scenes.FindAll<T>().Find(one => one.Object.IsActiveInTree && isMeant(one));

    private string? Tap(SceneObject thing) => host.Tap(thing)?.Name;

    private string? Touch(Vector2 place) => host.Tap(place)?.Name;
}
