using PB.Item;

namespace Zorpa;

/// <summary>Sells an item during a stage.</summary>
[Bundleable("Home_P_BuyItem")]
[Later("the offer")]
public class HomeBuyItemPopup : BaseUI
{
    public void SetItem(PBIngameProductInfo product) { }
}
