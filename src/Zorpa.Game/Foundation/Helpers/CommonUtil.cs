namespace Zorpa;

/// <summary>What kind of build this is. It is decided here; setting it changes nothing.</summary>
public static class CommonUtil
{
    public static RunTimeModeType RunTimeMode
    {
        get => RunTimeModeType.AOS;
        set { }
    }

    public static ServicePhase ServicePhase
    {
        get => ServicePhase.ServiceRelease;
        set { }
    }

    public static RunTimeModeType GetRunTimeModeType() => RunTimeMode;

    public static ServicePhase GetServicePhase() => ServicePhase;
}
