using static Zorpa.DialogueHash;

namespace Zorpa;

public partial class MessageDialogue
{
    public static new class Sample
    {
        public static MessageDialogue Default() => SampleGame.Say<MessageDialogue>(Dialogue.Table(
            DIALOGUE_TABLE_KEY_TITLE, "#ui_event_msg_endtitle",
            DIALOGUE_TABLE_KEY_DESCRIPTION, "#ui_event_msg_end",
            DIALOGUE_TABLE_KEY_ACTIVE_X_BUTTON, false));
    }
}
