namespace Zorpa;

/// <summary>Leads through the town for the first time.</summary>
[Later("tutorials of the town")]
public static class HomeTutorialManager
{
    public static bool IsBusy => false;

    /// <summary>Something more urgent has to be seen.</summary>
    public static void HideView() { }
}
