namespace Zorpa;

/// <summary>Sounds. The first one to be heard again is the switch's own.</summary>
public sealed class SfxSettingToggle : HomeSettingToggle
{
    public override void Toggle()
    {
        base.Toggle();
        if (IsOn) SoundManager.OnSfx();
        else SoundManager.OffSfx();
    }
}
