namespace Zorpa;

/// <summary>A present for each day on which the player comes.</summary>
[Bundleable("Home_P_AttendEvent")]
[Later("the days")]
public class AttendEvent : BaseViewController
{
    /// <summary>For whoever only wants to look.</summary>
    public void ShowFromDeepLink() { }
}
