/*
 * Reports a shortage for a download of 1536.2 megabytes, given as a double so that it is shown.
 */
namespace Zorpa;

public sealed partial class SpaceWarningDialogue
{
    public static new class Sample
    {
        public static SpaceWarningDialogue Default() => SampleGame.Say<SpaceWarningDialogue>(
            "title", "#ui_loading_msg_notice", "dscription", "#ui_loading_msg_shortage", "resourceSize", 1536.2);
    }
}
