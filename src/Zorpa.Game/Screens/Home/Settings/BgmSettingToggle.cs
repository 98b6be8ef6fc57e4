namespace Zorpa;

/// <summary>Music, which is heard or gone at once.</summary>
public sealed class BgmSettingToggle : HomeSettingToggle
{
    public override void Toggle()
    {
        base.Toggle();
        if (IsOn) SoundManager.OnBgm();
        else SoundManager.OffBgm();
    }
}
