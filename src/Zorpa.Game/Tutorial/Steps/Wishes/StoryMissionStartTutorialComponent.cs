namespace Zorpa;

/// <summary>Somebody has a story to tell. A tap lets it begin.</summary>
public sealed class StoryMissionStartTutorialComponent : WishTutorialComponent
{
    public StoryMissionStartTutorialComponent() =>
        (ProcessType, HandType, IsBoxColliderBlock) = (TutorialProcessType.ButtonClick, TutorialHandType.Hand, true);

    public static HomeCharacter? MissionChar =>
        Home.Characters?.GetAllHomeCharacters().LastOrDefault(visitor => visitor.HasStoryMission);

    protected override HomeCharacter? Visitor => MissionChar;

    protected override bool HasGoal => false;
}
