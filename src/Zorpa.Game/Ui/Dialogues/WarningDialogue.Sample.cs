using static Zorpa.DialogueHash;

namespace Zorpa;

public sealed partial class WarningDialogue
{
    public static new class Sample
    {
        /// <summary>For a guest, who can go on all the same.</summary>
        public static WarningDialogue Default() => SampleGame.Say<WarningDialogue>(Dialogue.Table(
            DIALOGUE_TABLE_KEY_DESCRIPTION, "#ui_login_guest_desc",
            DIALOGUE_TABLE_KEY_BOTTOM_TEXT, "#ui_login_guest_desc2",
            DIALOGUE_TABLE_KEY_IS_CONTINUE, true));

        public static WarningDialogue Ban() => SampleGame.Say<WarningDialogue>(Dialogue.Table(
            DIALOGUE_TABLE_KEY_DESCRIPTION, "#notice_ban_temporary",
            DIALOGUE_TABLE_KEY_BOTTOM_TEXT, "2026-07-01 09:00 - 2026-07-08 09:00",
            DIALOGUE_TABLE_KEY_USE_CAUTION, true));
    }
}
