/*
 * Asks for a download of 1536.2 megabytes, written as "1536 MB". The size must be a double, or
 * DownloadSize passes over it.
 */
namespace Zorpa;

public sealed partial class ResourceConfirmDialogue
{
    public static new class Sample
    {
        public static ResourceConfirmDialogue Default() => SampleGame.Say<ResourceConfirmDialogue>(
            "title", "#ui_loading_msg_resourcetitle", "dscription", "#ui_loading_msg_newresource1", "resourceSize", 1536.2,
            "bottomText", "#ui_loading_msg_newresource2");
    }
}
