/*
 * Shows the wallet's churros, coins and rubies and keeps them current while the bar is open.
 * OnShow reads the wallet, starts a routine that renews the churros every half second and
 * subscribes to the player's purchases; OnClose ends the routine and the subscription. The event
 * marks are read from EventManager on each showing and again when its badges change.
 */
using System.Collections;

namespace Zorpa;

/// <summary>What the player has of churros, coins and rubies, and the ways to more of it.</summary>
[Bundleable("home_topbar")]
public sealed partial class HomeTopBar : BaseUI
{
    private const float RefreshTime = 0.5f;

    /// <summary>How wide the plate of the time is, with as many churros as grow, and while one grows.</summary>
    private const float FullTimeWidth = 57, TimeWidth = 62;

    [Authored] private GoodsCounter _churros = null!;
    [Authored] private GoodsCounter _coin = null!;
    [Authored] private GoodsCounter _ruby = null!;
    [Authored] private SceneObject _churrosUnlimitObj = null!;
    [Authored] private Text _churrosTimerTxt = null!;
    [Authored] private Area _churrosTimeBg = null!;

    private Routine? _heartUpdater;
    private Player? _player;

    /// <summary>Reads the wallet again.</summary>
    public void UpdateData()
    {
        if (AppDirector.Player?.Wallet is not { } wallet) return;
        _churros.Show(wallet.Churros);
        _ruby.Show(wallet.Rubies);
        _coin.Show(wallet.Coins);
    }

    public void StopHeartUpdate() => _heartUpdater?.Stop();

    /// <summary>The shop has something special for these.</summary>
    public void RenewEventBadges()
    {
        _churros.HasEvent = EventManager.IsChurrosShopEventIng;
        _ruby.HasEvent = EventManager.IsRubyShopEventIng;
        _coin.HasEvent = EventManager.IsCoinShopEventIng;
    }

    protected override void OnInit()
    {
        _churrosPlus.Clicked += OnClickChurrosPlus;
        _coinButton.Clicked += OnClickCoin;
        _rubyButton.Clicked += OnClickRuby;
        _settingBtn.Clicked += OnClickSetupButton;
        foreach (var counter in new[] { _coin, _ruby }) counter.Changed += RenewGoodsPosition;
        EventManager.BadgesChanged += RenewEventBadges;
    }

    /// <summary>
    /// BadgesChanged is a static event, so a handler left on it would keep a destroyed bar alive
    /// and go on calling it.
    /// </summary>
    protected override void OnDestroyed() => EventManager.BadgesChanged -= RenewEventBadges;

    protected override void OnShow()
    {
        UpdateData();
        // The old routine stops first. Otherwise a second showing without a close between would
        // leave two running, with just the later one in the field to be stopped.
        StopHeartUpdate();
        _heartUpdater = Util.Run(HeartUpdater());
        Follow(AppDirector.Player);
        HighlightAll();
        RenewEventBadges();
        ShowButtons();
    }

    protected override void OnClose()
    {
        StopHeartUpdate();
        Follow(null);
    }

    /// <summary>What somebody has paid is gone at once.</summary>
    private void Follow(Player? player)
    {
        // The old player is let go before the field changes. So following the same player twice
        // leaves one subscription, and null merely ends it.
        _player?.GoodsBought -= UpdateData;
        _player = player;
        _player?.GoodsBought += UpdateData;
    }

    /// <summary>Churros grow by themselves.</summary>
    private IEnumerator HeartUpdater()
    {
        // Player and wallet are looked up anew in each round. Once either is missing the routine
        // ends, and OnShow has to start another.
        while (AppDirector.Player?.Wallet is { } wallet)
        {
            var isUnlimited = TimeManager.IsTimeItemEnabled(RewardChecker.CHURROS_TIME);
            (_churros.Count.IsActive, _churrosUnlimitObj.IsActive) = (!isUnlimited, isUnlimited);
            _churros.Show(wallet.Churros);
            _churrosTimeBg.Object.IsActive = true;
            _churrosTimerTxt.Value = wallet.RemainChurrosTime();
            _churrosTimeBg.Resize(_churrosTimeBg.Size with { X = _churrosTimerTxt.Value == "MAX" ? FullTimeWidth : TimeWidth });
            yield return Util.WaitForSeconds(RefreshTime);
        }
    }
}
