/*
 * Opens the package popup on a product that carries just a BillingId, which SetPackage looks up in
 * MasterData. The success callback is empty, so a purchase has no follow-up here.
 */
using PB.Item;

namespace Zorpa;

public sealed partial class HomeShopPackagePopup
{
    public static class Sample
    {
        public static HomeShopPackagePopup Default() => Open("package_welcome");

        /// <summary>A package with more in it.</summary>
        public static HomeShopPackagePopup Party() => Open("package_party");

        public static HomeShopPackagePopup ForRubies() => Open("buy_package_comeback");

        private static HomeShopPackagePopup Open(string id) =>
            SampleGame.Show<HomeShopPackagePopup>(popup => popup.SetPackage(new PBShop { BillingId = id }, () => { }));
    }
}
