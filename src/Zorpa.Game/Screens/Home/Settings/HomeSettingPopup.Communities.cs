/*
 * Chooses the community pages by the server's country and shows a button only where there is an
 * address. ShowCommunities runs at each opening and keeps the addresses in fields, from which the
 * click handlers read them later.
 */
namespace Zorpa;

// Pages where players of some countries meet.
public sealed partial class HomeSettingPopup
{
    private const int FirstPlace = 37, SecondPlace = 109;

    /// <summary>Where there are none, the tile beside them takes their place.</summary>
    [Authored] private SceneObject _communities = null!;

    [Authored] private Button _vessaCommunity = null!;
    [Authored] private Button _twitterCommunity = null!;

    private string _vessaCommunityUrl = "";
    private string _twitterCommunityUrl = "";

    public void OnClickVessa() => Host.Web.Show(_vessaCommunityUrl);

    public void OnClickTwitter() => Host.Web.Show(_twitterCommunityUrl);

    private void ShowCommunities()
    {
        (_vessaCommunityUrl, _twitterCommunityUrl) = Setting.ServerCountryCode.ToLowerInvariant() switch
        {
            Setting.CountryCodes.JAPAN => (BuildSetting.Read("MessengerPageJapan"), BuildSetting.Read("NewsPageJapan")),
            Setting.CountryCodes.TAIWAN => (BuildSetting.Read("MessengerPageTaiwan"), ""),
            Setting.CountryCodes.THAILAND => ("", BuildSetting.Read("NewsPageThailand")),
            _ => ("", ""),
        };
        _communities.IsActive = _vessaCommunityUrl != "" || _twitterCommunityUrl != "";
        Place(_vessaCommunity, _vessaCommunityUrl, FirstPlace);
        // The second button moves up when the first has no page: Thailand puts it at 37, while
        // Japan with both pages puts it at 109.
        Place(_twitterCommunity, _twitterCommunityUrl, _vessaCommunityUrl == "" ? FirstPlace : SecondPlace);
    }

    private static void Place(Button button, string page, int x)
    {
        // An address that is read as empty hides its button, just as an unlisted country does.
        button.Object.IsActive = page != "";
        button.Object.Area!.AnchoredPosition = new(x, 0);
    }
}
