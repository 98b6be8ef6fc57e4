namespace Zorpa;

/// <summary>Asks whether the player wants to pay a price.</summary>
[Bundleable("Home_P_Purchase")]
[Later("the popup")]
public class HomePurchasePopup : BaseUI
{
    public void SetData(SellType sellType, int price, Action okCallback, Action cancelCallback, string desc, string confirm) { }
}
