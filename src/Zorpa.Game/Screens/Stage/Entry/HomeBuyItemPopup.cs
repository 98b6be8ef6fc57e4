namespace Zorpa;

/// <summary>Sells an item during a stage, or before it.</summary>
[Bundleable("Home_P_BuyItem")]
[Later("the offer")]
public class HomeBuyItemPopup : BaseUI;
