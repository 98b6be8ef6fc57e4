using System.Numerics;

namespace Zorpa.Tests;

/// <summary>
/// Plays like somebody who has never seen the game: answers a message, goes where a hand or an arrow points, presses the button that
/// asks for it, and shoots when it's time to.
/// </summary>
internal sealed class Newcomer(Host host)
{
    /// <summary>Steps between two looks at the screen.</summary>
    public int Glance { get; init; } = Clock.StepsPerSecond / 3;

    /// <summary>An arrow ends just before the thing.</summary>
    private const float Reach = 12;

    /// <summary>Looks, and does one thing at most. Gives back what it was, for whoever wants to follow.</summary>
    public string? Act()
    {
        host.Step(Glance);
        if (LoadingManager.IsLoadingActive) return null;
        if (Find<BaseDialogue>(_ => true) is { } message) return Tap("message", message.Object.FindNamed("Ok")!);
        // Who has no account yet is a guest.
        if (Find<Button>(button => button.Object.Name == "Guest") is { } guest) return Tap("guest", guest.Object);
        if (Moving("hand") is { } hand) return Point("hand", hand, hand.State == "Hold" ? 1 : 0);
        if (Moving("arrow") is { } arrow) return Point("arrow", arrow, 0);
        if (Moving("next") is { } next) return Tap("next", next.Object);
        if (Moving("button", "Invite") is { } button) return Tap("button", button.Object);
        if (!Shot.IsAwaited || !Game.Cycle.IsUnderPlay()) return null;
        Shot.Make();
        return "shot";
    }

    private Animator? Moving(string clips, string? state = null) =>
        Find<Animator>(animator => animator.Clips?.Name == clips && (state is null || animator.State == state));

    private T? Find<T>(Predicate<T> isMeant) where T : Component =>
        host.Scenes.FindAll<T>().Find(one => one.Object.IsActiveInTree && isMeant(one));

    private string Tap(string what, SceneObject thing) => $"{what} {thing.Name} > {host.Tap(thing)?.Name}";

    /// <summary>Touches what lies at the tip of a hand or an arrow.</summary>
    private string Point(string what, Animator pointer, float seconds)
    {
        var area = pointer.Object.Area!.Rect;
        var tip = Camera.Main!.WorldToScreen(pointer.Transform.ToWorld(new Vector3(area.Center.X, area.Min.Y - Reach, 0)));
        return $"{what} > {host.Drag(tip, tip, seconds)?.Name}";
    }
}
