namespace Zorpa;

/// <summary>Explains what turns up for the first time.</summary>
[Later("unscheduled tutorials")]
public static class SuddenlyTutorialManager
{
    public static bool IsBusy => false;

    /// <summary>Something more urgent has to be seen.</summary>
    public static void HideView() { }
}
