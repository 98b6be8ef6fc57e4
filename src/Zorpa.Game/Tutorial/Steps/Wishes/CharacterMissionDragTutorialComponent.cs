namespace Zorpa;

/// <summary>The player carries the visitor who would like company to a friend.</summary>
public sealed class CharacterMissionDragTutorialComponent : CharMissionStartTutorialComponent
{
    public CharacterMissionDragTutorialComponent() =>
        (ProcessType, HandType, IsBoxColliderBlock) = (TutorialProcessType.ButtonClick, TutorialHandType.Hand_With_Gauge, true);
}
