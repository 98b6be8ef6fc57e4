/*
 * Opens the popup with several pages and their titles. Each sample goes through SetPage, so the
 * title given here replaces the one the page brings along.
 */
namespace Zorpa;

public sealed partial class HomeWebViewPopup
{
    public static class Sample
    {
        public static HomeWebViewPopup Default() => Show("ZORPA_help", "#ui_option_title_board_customer");

        public static HomeWebViewPopup Guide() => Show("GameGuide", "#ui_option_btn_rules");

        public static HomeWebViewPopup Terms() => Show("Terms", "#ui_option_btn_terms");

        public static HomeWebViewPopup Payment() => Show("ZORPA_sikin", "#ui_terms_title1");

        public static HomeWebViewPopup Trade() => Show("ZORPA_ebiz_rules", "#ui_terms_title2");

        /// <summary>
        /// When there is no page of this name, WebView falls back to its page "missing".
        /// </summary>
        public static HomeWebViewPopup Missing() => Show("nothing", "#ui_webview_msg_title");

        private static HomeWebViewPopup Show(string page, string title) =>
            SampleGame.Show<HomeWebViewPopup>(popup => popup.SetPage(page, title));
    }
}
