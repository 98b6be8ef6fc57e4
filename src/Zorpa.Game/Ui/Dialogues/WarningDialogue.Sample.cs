/*
 * Shows the warning with the continue button and as a notice of a ban. The ban says nothing of
 * "isContinue", so its OK button stays as BaseDialogue set it up.
 */
namespace Zorpa;

public sealed partial class WarningDialogue
{
    public static new class Sample
    {
        /// <summary>For a guest, who can go on all the same.</summary>
        public static WarningDialogue Default() => SampleGame.Say<WarningDialogue>(
            "dscription", "#ui_login_guest_desc", "bottomText", "#ui_login_guest_desc2", "isContinue", true);

        public static WarningDialogue Ban() => SampleGame.Say<WarningDialogue>(
            "dscription", "#notice_ban_temporary", "bottomText", "2026-07-01 09:00 - 2026-07-08 09:00", "useCaution", true);
    }
}
