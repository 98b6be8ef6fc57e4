/*
 * Covers which settings survive a restart and what Setting makes of unusable stored values. The
 * first test saves and reads them back in a second Host with the same settings; the other writes
 * the preferences directly and calls Load.
 */
namespace Zorpa.Tests;

public sealed class SettingTests : GameTest
{
    [Fact]
    public void What_the_player_chose_is_there_in_the_next_game()
    {
        Setting.SetFieldValue("IsBGMEnable", false);
        Setting.SetFieldValue("IsFacebookOn", false);
        // An unknown name is ignored when set and reads as false, without an exception.
        Setting.SetFieldValue("NoSuchSwitch", true);
        Setting.Language = Setting.Languages.THAILAND;
        Setting.ServerCountryCode = "th";
        Setting.FrameRate = 30;
        Setting.Save();
        Host.Step();

        using var next = new Host(Host.Settings);
        Setting.Init();
        Assert.Equal((false, true, true), (Setting.IsBGMEnable, Setting.IsSoundEnable, Setting.PushEnable));
        // Both were saved, so they come back as chosen.
        Assert.Equal(("th", "th"), (Setting.Language, Setting.ServerCountryCode));
        // The server and the device decide on these.
        Assert.Equal((true, 60), (Setting.IsFacebookOn, Setting.FrameRate));
        Assert.False(Setting.GetFieldValue("NoSuchSwitch"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("xx\n")]
    public void What_was_stored_badly_does_no_harm(string language)
    {
        Host.Preferences.Set("Language", language);
        Host.Preferences.Set("IsSoundEnable", 7);
        Host.Preferences.Set("PushEnable", 0);
        Setting.Load();
        // An empty or unknown language becomes English, any number but 0 such as 7 counts as on,
        // and PushEnable is on even after a stored 0.
        Assert.Equal(("en", true, true), (Setting.Language, Setting.IsSoundEnable, Setting.PushEnable));
    }
}
