using System.Globalization;

namespace Zorpa;

// Whether there is a newer game.
public sealed partial class HomeSettingPopup
{
    /// <summary>The newest version that the player has heard of.</summary>
    private const string HeardVersion = "LATEST_VERSION";

    [Authored] private Text _versionText = null!;
    [Authored] private Button _updateButton = null!;
    [Authored] private SceneObject _updateNew = null!;

    /// <summary>There is no newer game that the player should hear of.</summary>
    public static bool IsLatestVersionChecked()
    {
        var preferences = Host.Current.Preferences;
        if (preferences.Text(HeardVersion) == "") preferences.Set(HeardVersion, BuildSetting.Version);
        return !IsOldVersion(preferences.Text(HeardVersion), AppDirector.LatestVersion);
    }

    /// <summary>The first number that differs decides. An unknown version is old; one that can't be read is not.</summary>
    public static bool IsOldVersion(string? current, string? latest)
    {
        if (string.IsNullOrEmpty(current) || string.IsNullOrEmpty(latest)) return true;
        var (mine, newest) = (current.Split('.'), latest.Split('.'));
        for (var i = 0; i < Math.Max(mine.Length, newest.Length); i++)
        {
            if (!TryRead(mine, i, out var here) || !TryRead(newest, i, out var there)) return false;
            if (here != there) return here < there;
        }
        return false;

        // 1.2 is the same as 1.2.0.
        static bool TryRead(string[] version, int place, out int number) =>
            int.TryParse(version.ElementAtOrDefault(place) ?? "0", NumberStyles.None, CultureInfo.InvariantCulture, out number);
    }

    public void OnClickUpdate()
    {
        AdjustService.SendEvent(AdjustService.Events.EVENT_UPDATE);
        Host.Web.Show(AppDirector.MarketAppLink);
    }

    private void ShowVersion()
    {
        var (mine, newest) = (BuildSetting.Version, AppDirector.LatestVersion);
        _updateNew.IsActive = !IsLatestVersionChecked();
        _versionText.Value = Localizator.ToLocalString("#ui_option_verson_current") + mine
            + $"   <color=#E4574D>{Localizator.ToLocalString("#ui_option_verson_latest")}{newest}</color>";
        Host.Preferences.Set(HeardVersion, newest);
        _updateButton.Object.IsActive = IsOldVersion(mine, newest);
    }
}
