using static Zorpa.DialogueHash;

namespace Zorpa;

public sealed partial class MigrationDialogue
{
    public static new class Sample
    {
        public static MigrationDialogue Default() => SampleGame.Say<MigrationDialogue>(Dialogue.Table(
            DIALOGUE_TABLE_KEY_REWARD_ID, "ruby",
            DIALOGUE_TABLE_KEY_REWARD_COUNT, 30,
            DIALOGUE_TABLE_KEY_DESCRIPTION, "#ui_friends_guest_msg2",
            DIALOGUE_TABLE_KEY_ACTIVE_OK_BUTTON, false));
    }
}
