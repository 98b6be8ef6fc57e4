namespace Zorpa;

/// <summary>Words about the story that is being told.</summary>
public sealed class StoryMissionExplainStepTutorialComponent : OutSpeechTutorialComponent
{
    public override bool IsPossible => UIManager.IsActivated<HomeStoryChoice>();
}
