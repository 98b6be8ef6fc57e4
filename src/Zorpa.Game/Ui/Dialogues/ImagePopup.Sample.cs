/*
 * Opens the popup once for each of several pictures, with a text that suits it. The keys are
 * written out and must match the constants of DialogueHash letter for letter, "dscription"
 * included.
 */
namespace Zorpa;

public sealed partial class ImagePopup
{
    public static new class Sample
    {
        public static ImagePopup Default() => Open("Sad", PBExtension.ConnectFail);

        public static ImagePopup Happy() => Open("Happy", "#ui_salespopup_msg_success");

        public static ImagePopup Try() => Open("Try", "#ui_challenge_msg_allclear");

        public static ImagePopup NoCash() => Open("NoCash", "#warning_ruby_lack");

        public static ImagePopup Wenri() => Open("Wenri", "#ui_event_msg_stopcheck");

        private static ImagePopup Open(string picture, string text) => SampleGame.Say<ImagePopup>("dscription", text, "imageType", picture);
    }
}
