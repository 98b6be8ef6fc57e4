namespace Zorpa;

/// <summary>Everything that can be bought.</summary>
[Bundleable("Home_P_Shop")]
[Later("tabs and products")]
public class HomeShop : BaseUI
{
    /// <summary>Alone on its canvas, with what the player has above it.</summary>
    public static void Open(Action<HomeShop> goThere)
    {
        if (UIManager.ShowUI<HomeShop>() is not { } shop) return;
        UIManager.CloseAllCanvasType(shop.CanvasType);
        UIManager.ShowUI<HomeShop>();
        goThere(shop);
        UIManager.ShowUI<HomeTopBar>();
        UIManager.CloseUI<ContinuePopup>();
        UIManager.CloseUI<InGameGavriOvenContinue>();
    }

    public bool IsCoinShop() => false;

    public bool IsRubyShop() => false;

    public void SetChurrosUI() { }

    public void SetCoinUI() { }

    public void SetRubyUI() { }
}
