namespace Zorpa;

/// <summary>The player carries it there.</summary>
public sealed class DecoMissionDragTutorialComponent : DecoMissionStartTutorialComponent
{
    public DecoMissionDragTutorialComponent() =>
        (ProcessType, HandType, IsBoxColliderBlock) = (TutorialProcessType.ButtonClick, TutorialHandType.Hand_With_Gauge, true);
}
