/*
 * Shows the plain message with fixed options, given as keys and values by turns, one set for each
 * method.
 */
namespace Zorpa;

public partial class BaseDialogue
{
    public static class Sample
    {
        public static BaseDialogue Default() => SampleGame.Say<BaseDialogue>("dscription", "#ui_game_close", "useCaution", true);

        public static BaseDialogue Hint() => SampleGame.Say<BaseDialogue>("dscription", "#ui_deco_msg_starshortage", "hideXButton", false);
    }
}
