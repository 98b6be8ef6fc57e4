namespace Zorpa;

/// <summary>The game's settings.</summary>
[Bundleable("Home_P_Setting")]
[Later("the settings")]
public class HomeSettingPopup : BaseUI
{
    /// <summary>There is no newer game that the player should hear of.</summary>
    public static bool IsLatestVersionChecked => true;

    public override void OnBackKey() => OnClickBack();

    /// <summary>Closes a panel inside, or the popup itself.</summary>
    public void OnClickBack() => OnClickClose();
}
