namespace Zorpa;

/// <summary>Leads through the town for the first time.</summary>
[Later("tutorials of the town")]
public static class HomeTutorialManager
{
    public static bool IsBusy => false;
}
