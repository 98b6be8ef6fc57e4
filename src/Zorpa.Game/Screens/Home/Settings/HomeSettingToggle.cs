namespace Zorpa;

/// <summary>Lets a switch follow a setting of this device, and the setting follow the switch.</summary>
public class HomeSettingToggle : Component
{
    private Engine.Toggle _face = null!;

    /// <summary>The yes-or-no member of <see cref="Setting"/>.</summary>
    [Authored] public string SettingName { get; set; } = "";

    public virtual bool IsOn
    {
        get => Setting.GetFieldValue(SettingName);
        set
        {
            Setting.SetFieldValue(SettingName, value);
            Setting.Save();
            Show();
        }
    }

    public virtual void Toggle() => IsOn = !IsOn;

    protected override void OnCreated()
    {
        _face = Object.Need<Engine.Toggle>();
        _face.Changed += isOn =>
        {
            if (isOn != IsOn) Toggle();
        };
    }

    /// <summary>It may have changed while nobody saw it.</summary>
    protected override void OnEnabled() => Show();

    protected void Show() => _face.IsOn = IsOn;
}
