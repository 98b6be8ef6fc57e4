/*
 * Opens the mission banner for several game modes. Open sets the stage's goals before the banner
 * is shown, since Announce reads them from StageManager when the mode asks for collected goals.
 */
namespace Zorpa;

public partial class InGameMissionUI
{
    public static class Sample
    {
        public static InGameMissionUI Default() => Open(GameMode.MAIN);

        public static InGameMissionUI OneGoal() => Open(GameMode.MAIN, ("Leaf", 12));

        public static InGameMissionUI Boss() => Open(GameMode.BOSS);

        public static InGameMissionUI Dandelion() => Open(GameMode.PACKMAN);

        public static InGameMissionUI Coins() => Open(GameMode.TUTORIAL_COIN);

        private static InGameMissionUI Open(GameMode mode, params (string Type, int Count)[] goals)
        {
            SampleStage.Choose(goals: goals);
            return SampleGame.Show<InGameMissionUI>(banner => banner.Announce(mode));
        }
    }
}
