using static Zorpa.DialogueHash;

namespace Zorpa;

public sealed partial class ResourceConfirmDialogue
{
    public static new class Sample
    {
        public static ResourceConfirmDialogue Default() => SampleGame.Say<ResourceConfirmDialogue>(Dialogue.Table(
            DIALOGUE_TABLE_KEY_TITLE, "#ui_loading_msg_resourcetitle",
            DIALOGUE_TABLE_KEY_DESCRIPTION, "#ui_loading_msg_newresource1",
            DIALOGUE_TABLE_KEY_RESOURCE_SIZE, 1536.2,
            DIALOGUE_TABLE_KEY_BOTTOM_TEXT, "#ui_loading_msg_newresource2"));
    }
}
