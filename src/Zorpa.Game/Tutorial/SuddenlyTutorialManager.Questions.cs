using static Zorpa.TutorialData;

namespace Zorpa;

// What the town asks while something is explained: who may be touched, and what keeps still.
public sealed partial class SuddenlyTutorialManager
{
    public bool IsDecoMissionTutorial() => Explains(HOME_SUDDENLY_TUTO_DECO_MISSION_START);

    public bool IsCharMissionTutorial() => Explains(HOME_SUDDENLY_TUTO_CHAR_MISSION_START);

    public bool IsStoryMissionTutorial() => Explains(HOME_SUDDENLY_TUTO_STORY_MISSION_START);

    public bool IsFriendNessTutorial() => Explains(HOME_SUDDENLY_TUTO_DECO_FRIENDNESS_START);

    public bool IsMissionTutorial() => IsDecoMissionTutorial() || IsCharMissionTutorial() || IsStoryMissionTutorial();

    /// <summary>It lights up by itself what it speaks of.</summary>
    public bool ActorHighlightDisable() => IsCharMissionTutorial() || IsDecoMissionTutorial();

    public bool IsCameraMoveBlock() => IsCharMissionTutorial() || IsDecoMissionTutorial();

    /// <summary>Only what it speaks of may be touched.</summary>
    public bool IsDecoTouchDisable() => _isBusy;

    /// <summary>It speaks of another visitor.</summary>
    public bool IsCharTouchDisable(HomeCharacter character) =>
        IsCharMissionTutorial() && character != CharMissionStartTutorialComponent.MissionChar
        || IsDecoMissionTutorial() && character != DecoMissionStartTutorialComponent.MissionChar
        || IsStoryMissionTutorial() && character != StoryMissionStartTutorialComponent.MissionChar;

    private bool Explains(int tutorialId) => _isBusy && _currentTutorial?.Id == tutorialId;
}
