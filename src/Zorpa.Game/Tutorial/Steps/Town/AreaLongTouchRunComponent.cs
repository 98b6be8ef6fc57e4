using System.Numerics;

namespace Zorpa;

/// <summary>The player holds a place of the town that has opened, or what was built there last. That opens the editor.</summary>
public sealed class AreaLongTouchRunComponent : TutorialComponent
{
    /// <summary>It stands in the light where the lesson brings the dark. Where a place opens, the town has darkened itself.</summary>
    private SpotActor? _lit;

    public AreaLongTouchRunComponent() =>
        (ProcessType, HandType, IsBoxColliderBlock) = (TutorialProcessType.ButtonClick, TutorialHandType.Hand_With_Gauge, true);

    public override bool IsPossible => Place.Exists() || IsDone;

    public override bool IsDone => UIManager.IsActivated<HomeDecoEdit>();

    private static HeldActor? Place => TownGates.Current.Awaited.Exists() ? TownGates.Current.Awaited : HomeTownManager.LastBuilt;

    public override void Init(TutorialView? view)
    {
        TownGates.Current.Awaited = Place;
        // The player can't move the town now.
        if (Place is { } place) Home.Camera?.FocusToActor(place, place.FocusTime);
        if (!IsDimmedUse) return;
        _lit = Place?.Object.FindAbove<SpotActor>();
        _lit?.PutUpToTutorialLayer();
    }

    public override void End()
    {
        TownGates.Current.Awaited = null;
        if (_lit.Exists()) _lit.RevertLayer();
    }

    public override Vector3 GetHandPos() => Place?.Object.Need<TouchShape>().Center ?? default;
}
