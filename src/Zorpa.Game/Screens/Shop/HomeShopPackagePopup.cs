namespace Zorpa;

/// <summary>What is in a package.</summary>
[Bundleable("Home_P_ShopPackage")]
[Later("contents and price")]
public class HomeShopPackagePopup : BaseUI
{
    public void SetPackage(ShopData billingData, Action cashPackageSuccessCallback, Action normalPackagePurchaseCallback) { }
}
