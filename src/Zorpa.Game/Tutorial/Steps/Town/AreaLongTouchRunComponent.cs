using System.Numerics;

namespace Zorpa;

/// <summary>The player holds a place of the town that has opened, or what was built there last. That opens the editor.</summary>
public sealed class AreaLongTouchRunComponent : TutorialComponent
{
    public AreaLongTouchRunComponent() =>
        (ProcessType, HandType, IsBoxColliderBlock) = (TutorialProcessType.ButtonClick, TutorialHandType.Hand_With_Gauge, true);

    public override bool IsPossible => Place.Exists() || IsDone;

    public override bool IsDone => UIManager.IsActivated<HomeDecoEdit>();

    private static HeldActor? Place => TownGates.Current.Awaited.Exists() ? TownGates.Current.Awaited : HomeTownManager.LastBuilt;

    public override void Init(TutorialView? view) => TownGates.Current.Awaited = Place;

    public override void End() => TownGates.Current.Awaited = null;

    public override Vector3 GetHandPos() => Place?.Object.Need<TouchShape>().Center ?? default;
}
