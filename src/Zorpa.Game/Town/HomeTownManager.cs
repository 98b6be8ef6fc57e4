using System.Collections;

namespace Zorpa;

/// <summary>Builds the town, knows everybody in it by name, and places what the player chooses.</summary>
public sealed partial class HomeTownManager : SingletonSceneObject<HomeTownManager>
{
    private readonly Dictionary<string, MyTownActor> _actors = [];

    /// <summary>While something is built nobody opens the editor.</summary>
    public static bool IsDecoBuilding
    {
        get => TownGates.Current.IsDecoBuilding;
        set => TownGates.Current.IsDecoBuilding = value;
    }

    /// <summary>While the town plays its little films.</summary>
    public bool IsBusy { get; set; }

    /// <summary>Whose film plays.</summary>
    public MyTownActor? PlayingCinematicActor { get; private set; }

    public HomeAreaInteraction? AreaInteraction { get; private set; }

    /// <summary>Where the player is at home: the newest zone.</summary>
    public ZoneActor? CurrentZoneActor { get; private set; }

    /// <summary>The first one of a name stays.</summary>
    public static void AddActor(string actorId, MyTownActor actor) => Home.Town?._actors.TryAdd(actorId, actor);

    public static MyTownActor? GetActor(string? actorId) =>
        actorId is not null && Home.Town is { } town ? town._actors.GetValueOrDefault(actorId) : null;

    public static T? GetActor<T>(string? actorId) where T : MyTownActor => GetActor(actorId) as T;

    public static ZoneActor? GetCurrentZoneActor() => null;

    /// <summary>The open places of a kind on which visitors can still be made happy.</summary>
    public static List<SpotActor> GetActivatedSpotActors(string spotType) => [];

    public static void HideDecoBalloons() { }

    public static void OnDragExitExcept(string decoId) { }

    public static void SetActiveOpenSpotBalloon(bool active) { }

    /// <summary>Everything else goes dark.</summary>
    public static void HighlightActors(IEnumerable<MyTownActor> actors) { }

    public static void HighlightEnd() { }

    /// <summary>Whether that actor may be touched: the town can wait for a touch on certain ones.</summary>
    public static bool ValidTouchEvent(string actorId) => true;

    public void Init() { }

    public TownActor? CreateTownActor(string townId, SceneObject parent) => null;

    public ZoneActor? CreateZoneActor(string zoneId, SceneObject parent) => null;

    public DecoActor? CreateDecoActor(string decoId, SceneObject parent) => null;

    public void FocusToLastOpenedZone() { }

    /// <summary>Shows what a decoration would look like there.</summary>
    public void PlaceDeco(SpotActor spotActor, string decoId) { }

    /// <summary>A new one: the server has heard of it.</summary>
    public void BuildDecoWithNoRequest(SpotActor spotActor, string buildDecoId) { }

    /// <summary>One that the player has takes the place of another.</summary>
    public void SwitchDeco(SpotActor spotActor, string appearDecoId) { }

    /// <summary>Plays what has happened since the player was here last.</summary>
    public IEnumerator InitHomeActorCinematic()
    {
        yield break;
    }

    /// <summary>Opens the next zone.</summary>
    public IEnumerator NextZoneCinamatic()
    {
        yield break;
    }

    public void OnClickNextZoneButton() { }

    public void OnLoadHomeFromPreview() { }
}
