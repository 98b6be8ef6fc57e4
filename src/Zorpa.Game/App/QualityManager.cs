namespace Zorpa;

/// <summary>Fits the game to how fast the device is.</summary>
public static class QualityManager
{
    /// <summary>In stages. A steady slow picture looks better than a hasty one.</summary>
    private const int FrameRateOfSlowDevices = 30;

    /// <summary>These are slower than what they draw with.</summary>
    private static readonly string[] LowTierDevices =
    [
        "SHARP S3-SH", "HUAWEI LYA-L29", "asus ASUS_X01BDA", "samsung SM-N910C", "samsung SM-G610F", "SO-03H", "Sony SO-04H",
        "vivo X6Plus D",
    ];

    public static bool IsLowTierDevice => LowTierDevices.Contains(OstrelService.DeviceInfo?.Model);

    public static void Init()
    {
        var level = GetAndroidQualityLevel();
        if (level == (int)CurrentQualityLevel.Fastest) Setting.FrameRate = FrameRateOfSlowDevices;
        Host.Current.Painter.Quality = Quality.Levels[level];
    }

    /// <summary>A <see cref="CurrentQualityLevel"/> as a number.</summary>
    public static int GetAndroidQualityLevel() => (int)(
        IsLowTierDevice ? CurrentQualityLevel.Fastest
        : Host.Current.Settings.Graphics == Graphics.Processor ? CurrentQualityLevel.Good
        : CurrentQualityLevel.Fantastic);
}
