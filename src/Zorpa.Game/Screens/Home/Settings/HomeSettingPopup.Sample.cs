/*
 * Opens the popup in prepared states: with a certain account and country, with the language panel,
 * or with a made-up wallet. The samples share Open, which sets the country before the popup is
 * shown, because OnShow picks the communities by it.
 */
using PB.Auth;
using Zorpa.Sdk;

namespace Zorpa;

public sealed partial class HomeSettingPopup
{
    public static class Sample
    {
        /// <summary>A guest, who has not heard of the new game yet.</summary>
        public static HomeSettingPopup Default()
        {
            // Must be set before Open, since OnShow compares it with the build's version. With a
            // first number of 99, a build such as 1.2.0 counts as old and the update button
            // appears.
            AppDirector.LatestVersion = "99.1.0";
            return Open();
        }

        public static HomeSettingPopup Messenger() => Open(AuthProvider.AuthProviderVESSA, Setting.CountryCodes.JAPAN);

        public static HomeSettingPopup Friends() => Open(AuthProvider.AuthProviderFACEBOOK, Setting.CountryCodes.THAILAND);

        public static HomeSettingPopup Store() => Open(AuthProvider.AuthProviderGoogle, Setting.CountryCodes.TAIWAN);

        public static HomeSettingPopup Language()
        {
            var settings = Open();
            settings.OnClickLanguage();
            return settings;
        }

        public static HomeSettingPopup Purchases()
        {
            var settings = Open();
            // Hands a ready answer to the handler, so no server is asked.
            settings.ShowPurchases(new PBUserBalanceResponse { PaidRuby = 120, FreeRuby = 35, PaidCoin = 4500, FreeCoin = 1280 });
            return settings;
        }

        private static HomeSettingPopup Open(AuthProvider provider = AuthProvider.AuthProviderGuest, string country = "")
        {
            Setting.ServerCountryCode = country;
            return SampleGame.Show<HomeSettingPopup>(settings =>
            {
                settings._uidText.Value = "UID: 2049 7188 3401";
                settings.ShowAccount(provider);
                settings._account.ShowReward("ruby", 30);
            });
        }
    }
}
