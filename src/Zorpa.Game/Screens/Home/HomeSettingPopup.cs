namespace Zorpa;

/// <summary>The game's settings.</summary>
[Bundleable("Home_P_Setting")]
[Later("the settings")]
public class HomeSettingPopup : BaseUI
{
    public override void OnBackKey() => OnClickBack();

    /// <summary>Closes a panel inside, or the popup itself.</summary>
    public void OnClickBack() => OnClickClose();
}
