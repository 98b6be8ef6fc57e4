namespace Zorpa;

/// <summary>Leads through the town for the first time.</summary>
[Later("tutorials of the town")]
public class HomeTutorialManager : SingletonSceneObject<HomeTutorialManager>
{
    public static bool IsBusy => false;

    public int GetCurrentTutorialId() => 0;

    public void SetNextTutorial() { }

    public void StartTutorialOnLoadHome() { }

    public void StartTutorialOnOpenSpot() { }

    /// <summary>Something more urgent has to be seen.</summary>
    public void HideView() { }
}
