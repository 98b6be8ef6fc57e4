using PB.Item;

namespace Zorpa;

/// <summary>Offers to play on when no balls are left.</summary>
[Bundleable("Ingame_P_Continue")]
[Later("the offer")]
public class ContinuePopup : BasePopup
{
    public void SetContinueItem(PBIngameProductInfo product) { }

    /// <summary>Hears whether the player goes on, and with how many more balls.</summary>
    public void SetCallback(Action<bool, int> callback) { }

    public void HideCharacter() { }

    public void ShowCharacter() { }
}
