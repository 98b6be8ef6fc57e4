namespace Zorpa;

/// <summary>Builds the town, knows everybody in it by name, and places what the player chooses.</summary>
public sealed partial class HomeTownManager : SingletonSceneObject<HomeTownManager>
{
    /// <summary>The newest zone first.</summary>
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

    /// <summary>One that is about to open with a feast is not shown before, unless there is no other.</summary>
    public void FocusToLastOpenedZone()
    {
        var zones = OpenZones.Select(zone => GetActor<ZoneActor>(zone.Id)).OfType<ZoneActor>().ToList();
        if ((zones.Find(zone => !zone.CheckCinematic()) ?? zones.FirstOrDefault()) is not { } newest) return;
        CurrentZoneActor = newest;
        Home.Camera?.FocusToActor(newest, 0, newest.FocusCameraSize);
    }

    /// <summary>Those that sleep look as if the preview of a skill had never been.</summary>
    public void OnLoadHomeFromPreview()
    {
        foreach (var spot in All<SpotActor>())
            if (spot is { Actived: true, AttachedActor: { } actor and (DirtySpotActor or SkinDecoActor) }) actor.PlayDefaultAnimation();
    }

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
