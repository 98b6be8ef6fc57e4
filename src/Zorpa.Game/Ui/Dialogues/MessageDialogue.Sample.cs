/*
 * Shows a titled message whose X button is hidden, since "hideXButton" is false.
 */
namespace Zorpa;

public partial class MessageDialogue
{
    public static new class Sample
    {
        public static MessageDialogue Default() => SampleGame.Say<MessageDialogue>(
            "title", "#ui_event_msg_endtitle", "dscription", "#ui_event_msg_end", "hideXButton", false);
    }
}
