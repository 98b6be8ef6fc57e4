namespace Zorpa;

/// <summary>Everything that can be bought.</summary>
[Bundleable("Home_P_Shop")]
[Later("tabs and products")]
public class HomeShop : BaseUI
{
    public bool IsCoinShop() => false;

    public bool IsRubyShop() => false;

    public void SetChurrosUI() { }

    public void SetCoinUI() { }

    public void SetRubyUI() { }
}
