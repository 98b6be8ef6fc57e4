using System.Collections;
using System.Globalization;
using System.Numerics;

namespace Zorpa;

/// <summary>What the player has of churros, rubies and coins.</summary>
[Bundleable("home_topbar")]
[Later("the ways to the shop and settings, badges, and what flies into the counters")]
public partial class HomeTopBar : BaseUI
{
    private const float RefreshTime = 0.5f;

    [Authored] private Text _churrosTxt = null!;
    [Authored] private Text _churrosTimerTxt = null!;
    [Authored] private Text _rubyTxt = null!;
    [Authored] private Text _coinTxt = null!;
    [Authored] private Animator _coinAnim = null!;

    private Routine? _heartUpdater;

    /// <summary>Reads the wallet again.</summary>
    public void UpdateData()
    {
        if (AppDirector.Player?.Wallet is not { } wallet) return;
        _churrosTxt.Value = Capped(wallet.Churros, 100);
        _rubyTxt.Value = Capped(wallet.Rubies, 100_000);
        _coinTxt.Value = Capped(wallet.Coins, 10_000_000);
    }

    public void StopHeartUpdate() => _heartUpdater?.Stop();

    /// <summary>Churros fly from there into their counter.</summary>
    public void PlayAddChurros(Vector3 origin) { }

    public void PlayAddCoin(Vector3 origin) { }

    public void PlayAddRuby(Vector3 origin) { }

    public void PlayCoinGetAnimation() => _coinAnim.Play("Get");

    protected override void OnShow()
    {
        StopHeartUpdate();
        _heartUpdater = Util.Run(HeartUpdater());
    }

    protected override void OnClose() => StopHeartUpdate();

    private static string Capped(long count, long limit) =>
        count >= limit ? $"{limit - 1}+" : count.ToString("#,##0", CultureInfo.CurrentCulture);

    private IEnumerator HeartUpdater()
    {
        while (AppDirector.Player?.Wallet is { } wallet)
        {
            UpdateData();
            _churrosTimerTxt.Value = wallet.RemainChurrosTime();
            yield return Util.WaitForSeconds(RefreshTime);
        }
    }
}
