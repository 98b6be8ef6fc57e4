using System.Collections;
using System.Numerics;

namespace Zorpa;

/// <summary>
/// The town's little films. However one ends, fingers are heard again, and visitors and buttons are back.
/// </summary>
public sealed partial class HomeTownManager
{
    private const float FeastTime = 1.5f, LatestHeap = 0.5f;

    private bool _waitingNextZoneButton;

    private static IEnumerable<SpotActor> Happened => All<SpotActor>().Where(spot => spot.CheckCinematic());

    /// <summary>Something has happened since the player was here last.</summary>
    public bool AwaitsFilms => Happened.Any();

    /// <summary>Before the player sees the town: the view doesn't travel to a landmark, and would jump there.</summary>
    public void FocusToFirstFilm()
    {
        if (Happened.FirstOrDefault() is { IsSkin: true } landmark) landmark.FocusForFilm();
    }

    /// <summary>Plays what has happened since the player was here last.</summary>
    public IEnumerator InitHomeActorCinematic()
    {
        if (Happened.ToList() is not [_, ..] spots) yield break;
        using var shut = TownGates.Current.Shut();
        IsBusy = true;
        try
        {
            yield return PlayHomeActorCinematics(spots);
        }
        finally
        {
            IsBusy = false;
        }
    }

    /// <summary>One after the other. One that breaks off doesn't keep the others from theirs.</summary>
    public IEnumerator PlayHomeActorCinematics(IReadOnlyList<MyTownActor> actors)
    {
        Home.Characters?.HideAllHomeCharacters();
        UIManager.HideSideButtons();
        try
        {
            foreach (var actor in actors)
            {
                PlayingCinematicActor = actor;
                yield return Util.UntilOver(Util.Run(actor.PlayCinematic()));
                if (actor is SpotActor { IsOpened: true, AttachedActor: DirtySpotActor } asleep) BeginAnew(asleep);
            }
        }
        finally
        {
            PlayingCinematicActor = null;
            UIManager.ShowSideButtons();
            // The film of a free place leads into the editor, which shows them itself when it closes.
            if (!UIManager.IsActivated<HomeDecoEdit>()) Home.Characters?.ShowAllHomeCharacters();
            GetCurrentZoneActor()?.Wake();
        }
    }

    /// <summary>Opens the next zone.</summary>
    public IEnumerator NextZoneCinamatic()
    {
        if (OpenZones.FirstOrDefault() is not { } zone)
        {
            Debug.LogError("New ZoneData is null!!");
            yield break;
        }
        Home.Characters?.HideAllHomeCharacters();
        try
        {
            var button = UIManager.ShowUI<HomeBtnStage>();
            if (button.Exists()) yield return WaitForNextZoneButton(button);
            OstrelService.Brenix_SendSequentialEventOnce(OstrelService.BRENIX_SEQUENTIAL_EVENT_OPEN_ZONE);
            if (GetActor<ZoneActor>(zone.Id) is { } actor) yield return Show(actor);
            if (StageManager.IsClearedAllNormalStage) button?.SetExtraEntry();
            else button?.SetNormalEntry();
            yield return Celebrate();
            UIManager.ShowUI<HomeNewEpisode>();
        }
        finally
        {
            Home.Characters?.ShowAllHomeCharacters();
        }
    }

    public void OnClickNextZoneButton() => _waitingNextZoneButton = false;

    /// <summary>Nothing but that button can be touched. When something closes it all the same, nobody waits for it any more.</summary>
    private IEnumerator WaitForNextZoneButton(HomeBtnStage button)
    {
        var gates = TownGates.Current;
        (_waitingNextZoneButton, gates.AreActorsEnabled) = (true, false);
        try
        {
            button.SetNextZoneOpen();
            button.ActiveArrow();
            UIManager.DisableTouchCanvasGroup([button]);
            yield return null;
            UIManager.ShowUI<HomeDimmed>();
            UIManager.PutUIToCanvas(UICanvasType.TOUCH, button.Object);
            while (_waitingNextZoneButton && button.IsActive) yield return null;
        }
        finally
        {
            (_waitingNextZoneButton, gates.AreActorsEnabled) = (false, true);
            UIManager.CloseUI<HomeDimmed>();
            UIManager.EnableTouchCanvasGroup();
        }
    }

    /// <summary>The landmark is in the middle, and the heaps on the spots turn up here and there.</summary>
    private IEnumerator Show(ZoneActor zone)
    {
        var middle = zone.Object.Find<SkinDecoActor>() ?? (MyTownActor)zone;
        Home.Camera?.FocusToActor(middle, middle.FocusTime, middle.FocusCameraSize);
        CurrentZoneActor = zone;
        zone.Wake();
        foreach (var heap in zone.Object.FindAll<DirtySpotActor>())
            Util.DelayedAction(() => heap.Run(heap.Appear()), RandomHelper.Random(0, LatestHeap));
        yield return Util.WaitForSeconds(zone.FocusTime);
    }

    private static IEnumerator Celebrate()
    {
        var feast = EffectFactory.Instance.InstantiateEffectIndependent(EffectIdentifier.FX_HOME_NEWEPISODE);
        if (UIManager.GetCanvasTransform(UICanvasType.ON_UI) is { } canvas) feast.Attach(canvas);
        feast.Transform.LocalRotation = Quaternion.Identity;
        feast.Transform.LocalScale = new Vector3(100);
        yield return null;
        feast.SimulateNCollect(FeastTime);
        yield return Util.WaitForSeconds(FeastTime);
    }
}
