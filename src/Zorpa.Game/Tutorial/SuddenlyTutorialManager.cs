namespace Zorpa;

/// <summary>Explains what turns up for the first time.</summary>
[Later("unscheduled tutorials")]
public class SuddenlyTutorialManager : SingletonSceneObject<SuddenlyTutorialManager>
{
    public static bool IsBusy => false;

    /// <summary>One of its steps waits for the player.</summary>
    public bool IsProcessing => false;

    public bool IsMissionTutorial() => false;

    public bool IsCharMissionTutorial() => false;

    public bool IsDecoMissionTutorial() => false;

    public bool IsStoryMissionTutorial() => false;

    /// <summary>It lights up by itself what it speaks of.</summary>
    public bool ActorHighlightDisable() => false;

    public bool IsCameraMoveBlock() => false;

    /// <summary>Only what it speaks of may be touched.</summary>
    public bool IsDecoTouchDisable() => false;

    /// <summary>It speaks of another visitor.</summary>
    public bool IsCharTouchDisable(HomeCharacter character) => false;

    /// <summary>The player does what the step explains.</summary>
    public void GoNextPhase() { }

    /// <summary>The player has failed, and tries again.</summary>
    public void GoPrevPhase() { }

    /// <summary>The player has done it.</summary>
    public void ProcessTutorialExternal() { }

    public void CheckAndStartTutorialOnDecoEditOpen() { }

    public void CheckAndStartTutorialOnCharMenuEntrance() { }

    public void CheckAndStartTutorialOnCharMissionStart() { }

    public void CheckAndStartTutorialOnDecoMissionStart() { }

    /// <summary>The player has seen how fond the visitors can become.</summary>
    public void CheckAndStartTutorialOnFriendNessMissionStart() { }

    public void CheckAndStartTutorialOnStoryMissionStart() { }

    public void CheckAndStartTutorialOnAlbumEntrance() { }

    /// <summary>Something more urgent has to be seen.</summary>
    public void HideView() { }
}
