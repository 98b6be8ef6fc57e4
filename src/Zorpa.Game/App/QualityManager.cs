namespace Zorpa;

/// <summary>Fits the game to how fast the device is.</summary>
public static class QualityManager
{
    [Later("levels of quality")]
    public static void Init() { }
}
