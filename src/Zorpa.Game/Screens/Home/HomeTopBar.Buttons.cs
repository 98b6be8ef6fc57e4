namespace Zorpa;

// The ways to the shop and to the settings.
public sealed partial class HomeTopBar
{
    [Authored] private Button _churrosPlus = null!;
    [Authored] private Button _coinButton = null!;
    [Authored] private Button _rubyButton = null!;
    [Authored] private SceneObject _settingBtnObj = null!;
    [Authored] private Button _settingBtn = null!;

    /// <summary>There is a newer game.</summary>
    [Authored] private SceneObject _newButton = null!;

    public void ShowSettingBtn() => _settingBtnObj.IsActive = true;

    public void HideSettingBtn() => _settingBtnObj.IsActive = false;

    public void OnClickChurrosPlus() => GoToShop(shop => shop.SetChurrosUI(), EventPopupCheckTiming.ChurrosShop);

    public void OnClickCoin() => GoToShop(shop => shop.SetCoinUI(), EventPopupCheckTiming.CoinShop);

    public void OnClickRuby() => GoToShop(shop => shop.SetRubyUI(), EventPopupCheckTiming.RubyShop);

    /// <summary>It lies above the settings, too, where it leads nowhere.</summary>
    public void OnClickSetupButton()
    {
        if (UIManager.IsActivated<HomeSettingPopup>() || !HomeButtons.TryPress()) return;
        SoundManager.PlaySfx("ui_click_setting");
        UIManager.PushState();
        UIManager.CloseUI<HomeChallengeEntryPopup>();
        UIManager.ShowUI<HomeSettingPopup>();
    }

    private void ShowButtons()
    {
        if (SceneManager.IsHomeScene && !UIManager.IsActivated<HomeGacha>() && !UIManager.IsActivated<HomeGachaAppear>()) ShowSettingBtn();
        else HideSettingBtn();
        _newButton.IsActive = !HomeSettingPopup.IsLatestVersionChecked();
    }

    /// <summary>Inside the shop it only turns the page.</summary>
    private static void GoToShop(Action<HomeShop> goThere, EventPopupCheckTiming timing)
    {
        if (!HomeButtons.TryPress()) return;
        SoundManager.PlayButtonGlobalDefault();
        if (UIManager.IsActivated<HomeShop>())
        {
            // They were opened from there, and would lead back to it once more.
            if (UIManager.IsActivated<HomeSettingPopup>()) UIManager.PopState();
            Open();
        }
        else HomeButtons.OpenWithNews(() =>
        {
            UIManager.PushState();
            Open();
        });

        void Open()
        {
            HomeShop.Open(goThere);
            EventManager.CheckEventPopup(timing);
        }
    }
}
