using static Zorpa.DialogueHash;

namespace Zorpa;

public sealed partial class SpaceWarningDialogue
{
    public static new class Sample
    {
        public static SpaceWarningDialogue Default() => SampleGame.Say<SpaceWarningDialogue>(Dialogue.Table(
            DIALOGUE_TABLE_KEY_TITLE, "#ui_loading_msg_notice",
            DIALOGUE_TABLE_KEY_DESCRIPTION, "#ui_loading_msg_shortage",
            DIALOGUE_TABLE_KEY_RESOURCE_SIZE, 1536.2));
    }
}
