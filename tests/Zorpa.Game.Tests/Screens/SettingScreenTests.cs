/*
 * Presses through the settings popup as a player would and checks what reaches the server, what
 * survives a new start and which pages a country gets. Open enters the home scene and signs in
 * only while the game isn't initialized, so a test can open, close and open again. Close waits a
 * second, after which the recorded Backend.Paths are examined. Press and Switches work on the
 * toggles of the popup as it stands, so it has to be open.
 */
using Zorpa.Sdk;

namespace Zorpa.Tests;

/// <summary>The settings, with the real server.</summary>
public sealed class SettingScreenTests : RealServerTest
{
    private static HomeSettingPopup Settings => UIManager.GetUI<HomeSettingPopup>()!;

    /// <summary>
    /// Parts are compared as numbers: 1.9 is older than 1.10 because 9 &lt; 10, though as text it
    /// would come later. A missing part makes nothing older (1.2 against 1.2.0), nor does one that
    /// is no number (1.x), while an empty latest version makes 1.0 old.
    /// </summary>
    [Theory]
    [InlineData("1.2.0", "1.1.5", false)]
    [InlineData("1.1.5", "1.2.0", true)]
    [InlineData("1.9", "1.10", true)]
    [InlineData("1.2", "1.2.0", false)]
    [InlineData("1.2.1", "1.2", false)]
    [InlineData("1.x", "1.2", false)]
    [InlineData("1.0", "", true)]
    public void The_first_number_that_differs_tells_the_older_version(string current, string latest, bool isOld) =>
        Assert.Equal(isOld, HomeSettingPopup.IsOldVersion(current, latest));

    [Fact]
    public void Only_what_is_different_in_the_end_is_told_whichever_page_is_seen_then()
    {
        Open();
        // The two presses cancel each other out, so closing must send no push request.
        Press("VessaNotiEnable");
        Press("VessaNotiEnable");
        Close();
        Assert.DoesNotContain(Backend.Paths, path => path.StartsWith("/api/push"));

        Open();
        Press("VessaNotiEnable");
        Press("PushEnable");
        Press("IsChurrosLocalNoti");
        // Leaves the page with the switches before closing, so the changes have to be sent
        // although another page is in view.
        Settings.Object.FindNamed("Support")!.Need<Button>().Click();
        Close();
        // Three switches were changed, yet exactly one push request may go out.
        Assert.Equal("/api/push/?enable=False", Assert.Single(Backend.Paths, path => path.StartsWith("/api/push")));
        var status = PushStatus.PushStatusUnknow;
        ServiceManager.getInstance().getService<PushService>()!.getPushStatus((_, now, _) => status = now, true);
        // The status starts as unknown, so this can only come true once the service has called
        // back.
        Assert.True(Host.StepUntil(() => status == PushStatus.PushStatusOff));

        // Another start of the game finds all of it as it was left.
        Setting.SetFieldValue("IsChurrosLocalNoti", true);
        // Both values are turned back to true in memory, so the switches below can only be off if
        // Load and SignIn bring back what was chosen.
        ServerSetting.VessaNotiEnable = true;
        Setting.Load();
        SignIn();
        Open();
        // Three are off, as many as were pressed, and the two that weren't touched are still on.
        Assert.Equal([true, true, false, false, false], Switches().Select(one => one.Object.Need<Toggle>().IsOn));
    }

    /// <summary>
    /// Pages close up to the left: TwitterCommunity stands at 109 behind VessaCommunity, but at 37
    /// when it is alone. The country code counts in small letters too, and without page addresses
    /// even JP shows nothing.
    /// </summary>
    [Theory]
    [InlineData("JP", true, "VessaCommunity 37 TwitterCommunity 109")]
    [InlineData("tw", true, "VessaCommunity 37")]
    [InlineData("TH", true, "TwitterCommunity 37")]
    [InlineData("us", true, "")]
    [InlineData("JP", false, "")]
    public void Players_meet_where_their_country_does(string country, bool hasPages, string pages)
    {
        using var _ = new Surroundings(
            hasPages ? "https://example.com/" : null,
            "ZORPA_MESSENGERPAGEJAPAN", "ZORPA_MESSENGERPAGETAIWAN", "ZORPA_NEWSPAGEJAPAN", "ZORPA_NEWSPAGETHAILAND");
        Setting.ServerCountryCode = country;
        Samples.Show(Host, "Home_P_Setting");
        // Set once more so that the popup opens with the country of this row, whatever showing the
        // sample did to it.
        Setting.ServerCountryCode = country;
        UIManager.ShowUI<HomeSettingPopup>();
        var places = Settings.Object.FindNamed("Places", withInactive: true)!.Children.Where(page => page.IsActive);
        Assert.Equal(pages, string.Join(' ', places.Select(page => $"{page.Name} {page.Area!.AnchoredPosition.X}")));
    }

    [Fact]
    public void The_back_key_closes_the_panel_and_then_the_settings()
    {
        Open();
        Settings.OnClickLanguage();
        Settings.OnBackKey();
        Assert.Equal((true, false), (Settings.IsActive, Host.Scenes.Find<HomeSettingLanguage>().Exists()));
        Settings.OnBackKey();
        Assert.False(Settings.IsActive);
    }

    [Fact]
    public void Another_language_begins_at_the_title_and_leads_back_into_the_town()
    {
        Open();
        Settings.OnClickLanguage();
        Pick("en");
        // Picking "en" raises no question here; only "ja" does, and it takes effect after the Ok
        // below.
        Assert.Null(Read<BaseDialogue>());
        Pick("ja");
        Host.Scenes.Find<BaseDialogue>()!.OnClickOk();
        ComeIn(until: () => IsAtHome);
        UIManager.ShowUI<HomeSettingPopup>();
        Assert.Equal("設定", Settings.Object.FindNamed("Title")!.Find<Text>()!.Value);

        void Pick(string language) =>
            Host.Scenes.FindAll<HomeSettingLanguageToggle>().Single(one => one.Language == language).Object.Need<Button>().Click();
    }

    private void Open()
    {
        if (!OstrelManager.IsInitialized)
        {
            Enter("HomeScene");
            SignIn();
            SampleGame.Begin();
        }
        UIManager.ShowUI<HomeSettingPopup>();
        // It may be hidden, so the search has to include inactive objects before it can be
        // switched on.
        Settings.Object.FindNamed("VessaMessage", withInactive: true)!.IsActive = true;
        // The popup may have been left on another page, as the push test does with Support.
        Settings.Object.FindNamed("Game")!.Need<Button>().Click();
    }

    private void Close()
    {
        Settings.OnClickClose();
        Wait(1);
    }

    private static List<HomeSettingToggle> Switches() => Settings.Object.FindAll<HomeSettingToggle>();

    private static void Press(string setting) => Switches().Single(one => one.SettingName == setting).Object.Need<Button>().Click();
}
