namespace Zorpa;

/// <summary>How much of the player's money was bought, and how much was a present.</summary>
public sealed class HomeSettingPurchaseInfo : HomeSettingPanel
{
    [Authored] private Text _paidRuby = null!;
    [Authored] private Text _freeRuby = null!;
    [Authored] private Text _paidCoin = null!;
    [Authored] private Text _freeCoin = null!;

    public void SetWalletInfo(int paidRuby, int freeRuby, int paidCoin, int freeCoin) =>
        (_paidRuby.Value, _freeRuby.Value, _paidCoin.Value, _freeCoin.Value) = ($"{paidRuby}", $"{freeRuby}", $"{paidCoin}", $"{freeCoin}");
}
