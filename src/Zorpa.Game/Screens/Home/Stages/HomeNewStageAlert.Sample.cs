/*
 * Shows the alert filled with two localization keys, which SetData turns into text.
 */
namespace Zorpa;

public partial class HomeNewStageAlert
{
    public static class Sample
    {
        public static HomeNewStageAlert Default() => SampleGame.Show<HomeNewStageAlert>(
            alert => alert.SetData("#ui_challenge_msg_stageupdate1", "#ui_challenge_msg_stageupdate2"));
    }
}
