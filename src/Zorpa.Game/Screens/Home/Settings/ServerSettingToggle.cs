namespace Zorpa;

/// <summary>A switch for a member of <see cref="ServerSetting"/>, which this device doesn't keep.</summary>
public sealed class ServerSettingToggle : HomeSettingToggle
{
    public override bool IsOn
    {
        get => ServerSetting.GetFieldValue(SettingName);
        set
        {
            ServerSetting.SetFieldValue(SettingName, value);
            Show();
        }
    }
}
