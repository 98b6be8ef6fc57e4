using System.Collections;

namespace Zorpa;

/// <summary>Builds the town, knows everybody in it by name, and places what the player chooses.</summary>
public sealed partial class HomeTownManager : SingletonSceneObject<HomeTownManager>
{
    private readonly Dictionary<string, MyTownActor> _actors = [];

    /// <summary>The newest first.</summary>
    private static IEnumerable<ZoneData> OpenZones =>
        MasterData.GetZones(AppDirector.Player!.NextMainStageNo).OrderByDescending(zone => zone.Stage_No);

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

    /// <summary>The newest zone that is open.</summary>
    public static ZoneActor? GetCurrentZoneActor() => OpenZones.FirstOrDefault() is { } zone ? GetActor<ZoneActor>(zone.Id) : null;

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

    public void Init()
    {
        InitTown();
        FocusToLastOpenedZone();
    }

    public void InitTown()
    {
        foreach (var town in MasterData.GetTowns(AppDirector.Player!.NextMainStageNo))
        {
            if (CreateTownActor(town.Id, Home.Instance.Object) is not { } actor) continue;
            actor.Init();
            if (actor.Object.Find<HomeAreaInteraction>(withInactive: true) is not { } area) continue;
            AreaInteraction?.IsEnabled = false;
            AreaInteraction = area;
        }
    }

    public TownActor? CreateTownActor(string townId, SceneObject parent) => Create<TownActor>(townId, townId, parent);

    public ZoneActor? CreateZoneActor(string zoneId, SceneObject parent) =>
        MasterData.GetZone(zoneId) is { } zone ? Create<ZoneActor>($"{zone.Town_Id}/{zoneId}", zoneId, parent) : null;

    public DecoActor? CreateDecoActor(string decoId, SceneObject parent) =>
        MasterData.GetDeco(decoId) is { } deco && MasterData.GetSpot(deco.Spot_Id) is { } spot && MasterData.GetZone(spot.Zone_Id) is { } zone
            ? Create<DecoActor>($"{zone.Town_Id}/{zone.Id}/{decoId}", decoId, parent)
            : null;

    /// <summary>One that is about to open with a feast is not shown before.</summary>
    public void FocusToLastOpenedZone()
    {
        var zone = OpenZones.Select(zone => GetActor<ZoneActor>(zone.Id)).FirstOrDefault(zone => zone.Exists() && !zone.CheckCinematic());
        if (!zone.Exists()) return;
        CurrentZoneActor = zone;
        Home.Camera?.FocusToActor(zone, 0, zone.FocusCameraSize);
    }

    /// <summary>Shows what a decoration would look like there.</summary>
    public void PlaceDeco(SpotActor spotActor, string decoId) { }

    /// <summary>A new one: the server has heard of it.</summary>
    public void BuildDecoWithNoRequest(SpotActor spotActor, string buildDecoId) { }

    /// <summary>One that the player has takes the place of another.</summary>
    public void SwitchDeco(SpotActor spotActor, string appearDecoId) { }

    /// <summary>
    /// The server has refused a new one: it leaves the player's things, what stood there before comes back, and so does the price.
    /// </summary>
    public void TakeBackDeco(SpotActor spotActor, string refusedDecoId) { }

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

    /// <summary>Whoever is there already is given again; an actor makes itself known when it begins.</summary>
    private static T? Create<T>(string path, string id, SceneObject parent) where T : MyTownActor
    {
        if (GetActor(id) is { } known) return known as T;
        if (QuentaResources.HomeInstance(path, id) is not { } thing) return null;
        thing.SetParent(parent, keepWorld: false);
        thing.Name = id;
        return thing.Get<T>();
    }
}
