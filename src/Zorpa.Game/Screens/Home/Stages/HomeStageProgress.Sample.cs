/*
 * Opens the map over a generated list of stages, with the player about to play a chosen one.
 */
using PB.Content;

namespace Zorpa;

public partial class HomeStageProgress
{
    public static class Sample
    {
        public static HomeStageProgress Default() => Open(next: 24);

        /// <summary>The first stages of all.</summary>
        public static HomeStageProgress First() => Open(next: 3);

        /// <summary>Its next stage is a special one.</summary>
        public static HomeStageProgress Last() => Open(next: 30);

        /// <summary>
        /// With next at 24, stage 23 is the highest one won and 24 is shown as current.
        /// </summary>
        private static HomeStageProgress Open(int next)
        {
            SampleStage.Choose(next);
            (AppDirector.Player!.MaxStageNo, AppDirector.Player.NextMainStageNo) = (next - 1, next);
            // Numbers divisible by 15 become very hard bosses; a remainder of 7 gives a hard
            // PACKMAN stage, 2 or 12 a hard MAIN one. So 30 is a boss and 24 a normal stage.
            var stages = Enumerable.Range(1, 3 * StageManager.StageGroupCount).Select(no => new PBStageMaster
            {
                StageNo = no,
                GameMode = (int)(no % 15 == 0 ? GameMode.BOSS : no % 15 == 7 ? GameMode.PACKMAN : GameMode.MAIN),
                Difficulty = (int)(no % 15 == 0 ? GameDifficulty.VERYHARD : no % 5 == 2 ? GameDifficulty.HARD : GameDifficulty.NORMAL),
            });
            // Set before Show, because OnShow asks EventManager for the stages at once.
            EventManager.EventInfo = new PBContentResponse { StageContent = new PBStageContent { StageMaster = { stages } } };
            return SampleGame.Show<HomeStageProgress>();
        }
    }
}
