namespace Zorpa;

/// <summary>The player carries the visitor to the place where it would like to be.</summary>
public sealed class DecoMissionDragTutorialComponent : DecoMissionStartTutorialComponent
{
    public DecoMissionDragTutorialComponent() =>
        (ProcessType, HandType, IsBoxColliderBlock) = (TutorialProcessType.ButtonClick, TutorialHandType.Hand_With_Gauge, true);
}
