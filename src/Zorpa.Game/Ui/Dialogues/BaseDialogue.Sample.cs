namespace Zorpa;

public partial class BaseDialogue
{
    public static class Sample
    {
        public static BaseDialogue Default() => SampleGame.Say<BaseDialogue>(Dialogue.Caution("#ui_game_close"));

        public static BaseDialogue Hint() => SampleGame.Say<BaseDialogue>(Dialogue.Notice("#ui_deco_msg_starshortage"));
    }
}
