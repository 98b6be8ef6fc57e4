namespace Zorpa;

/// <summary>The player carries it there.</summary>
public sealed class CharacterMissionDragTutorialComponent : CharMissionStartTutorialComponent
{
    public CharacterMissionDragTutorialComponent() =>
        (ProcessType, HandType, IsBoxColliderBlock) = (TutorialProcessType.ButtonClick, TutorialHandType.Hand_With_Gauge, true);
}
