namespace Zorpa;

/// <summary>Everybody in the town by name, and what is said to many of them at once.</summary>
public sealed partial class HomeTownManager
{
    private readonly Dictionary<string, MyTownActor> _actors = [];

    /// <summary>The only ones that may be touched; nobody for all.</summary>
    private readonly List<string> _waitForEventActors = [];

    /// <summary>The first one of a name stays.</summary>
    public static void AddActor(string actorId, MyTownActor actor) => Home.Town?._actors.TryAdd(actorId, actor);

    /// <summary>The actor leaves the town.</summary>
    public static void RemoveActor(MyTownActor actor)
    {
        if (GetActor(actor.Id) == actor) Home.Town!._actors.Remove(actor.Id);
    }

    public static MyTownActor? GetActor(string? actorId) =>
        actorId is not null && Home.Town is { } town ? town._actors.GetValueOrDefault(actorId) : null;

    public static T? GetActor<T>(string? actorId) where T : MyTownActor => GetActor(actorId) as T;

    /// <summary>The newest zone that is open.</summary>
    public static ZoneActor? GetCurrentZoneActor() => OpenZones.FirstOrDefault() is { } zone ? GetActor<ZoneActor>(zone.Id) : null;

    /// <summary>The open places of a kind on which visitors can still be made happy.</summary>
    public static List<SpotActor> GetActivatedSpotActors(string spotType) =>
    [
        .. All<SpotActor>().Where(spot =>
            spot is { Actived: true, IsOpened: true } && spot.SpotType == spotType && spot.AttachedActor is not DecoActor { IsClosed: true }),
    ];

    /// <summary>A place that has opened, and on which nothing stands yet.</summary>
    public static SpotActor? FirstFreeSpot => Array.Find(All<SpotActor>(), spot => spot.AttachedActor is OpenSpotActor);

    /// <summary>The player has placed something. Landmarks stand there by themselves.</summary>
    public static bool IsDecorated => Array.Exists(All<SpotActor>(), spot => !spot.IsSkin && spot.AttachedActor is DecoActor);

    public static void HideDecoBalloons()
    {
        foreach (var deco in All<DecoActor>()) deco.CollectDecoBalloon();
    }

    public static void OnDragExitExcept(string decoId)
    {
        foreach (var deco in All<DecoActor>())
            if (deco.Actived && deco.Id != decoId) deco.OnDragExitDecoMission();
    }

    public static void SetActiveOpenSpotBalloon(bool active)
    {
        foreach (var spot in All<SpotActor>())
        {
            if (spot.AttachedActor is not OpenSpotActor sign) continue;
            if (active) sign.ShowBalloon();
            else sign.HideBalloon();
        }
    }

    /// <summary>Everything else goes dark.</summary>
    public static void HighlightActors(IEnumerable<MyTownActor> actors)
    {
        foreach (var other in All<IHighlight>()) other.HighlightOff();
        Home.Characters?.HighlightOff();
        foreach (var actor in actors) (actor as IHighlight)?.HighlightOn(actor.Id);
    }

    /// <summary>A town sees to what belongs to it.</summary>
    public static void HighlightEnd()
    {
        foreach (var actor in All<MyTownActor>().Where(actor => actor is TownActor or HomeCharacter)) (actor as IHighlight)?.HighlightEnd();
        Home.Characters?.HighlightEnd();
    }

    /// <summary>Whether that actor may be touched: the town can wait for a touch on certain ones.</summary>
    public static bool ValidTouchEvent(string actorId) =>
        Home.Town?._waitForEventActors is not { Count: > 0 } awaited || awaited.Contains(actorId);

    /// <summary>Until it is removed, only this one may be touched, and others that are waited for.</summary>
    public void WaitActorInteraction(string actorId)
    {
        if (!_waitForEventActors.Contains(actorId)) _waitForEventActors.Add(actorId);
    }

    public void RemoveWaitActorInteraction(string actorId) => _waitForEventActors.Remove(actorId);

    public void ResetActorInteractionList() => _waitForEventActors.Clear();

    /// <summary>A copy, because some make others known meanwhile.</summary>
    private static T[] All<T>() => [.. Home.Town?._actors.Values.Where(actor => actor.Exists()).OfType<T>() ?? []];
}
