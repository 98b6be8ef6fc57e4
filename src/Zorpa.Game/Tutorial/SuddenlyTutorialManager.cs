namespace Zorpa;

/// <summary>Explains what turns up for the first time.</summary>
[Later("unscheduled tutorials")]
public class SuddenlyTutorialManager : SingletonSceneObject<SuddenlyTutorialManager>
{
    public static bool IsBusy => false;

    /// <summary>One of its steps waits for the player.</summary>
    public bool IsProcessing => false;

    public bool IsMissionTutorial() => false;

    /// <summary>It explains the questions of a visitor.</summary>
    public bool IsStoryMissionTutorial() => false;

    /// <summary>Only what it speaks of may be touched.</summary>
    public bool IsDecoTouchDisable() => false;

    public void CheckAndStartTutorialOnDecoEditOpen() { }

    public void CheckAndStartTutorialOnCharMissionStart() { }

    public void CheckAndStartTutorialOnDecoMissionStart() { }

    public void CheckAndStartTutorialOnStoryMissionStart() { }

    /// <summary>The player has done what it asked for.</summary>
    public void ProcessTutorialExternal() { }

    public void GoNextPhase() { }

    /// <summary>Something more urgent has to be seen.</summary>
    public void HideView() { }
}
