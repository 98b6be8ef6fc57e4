/*
 * Opens the result popup for different kinds of won stage. Each sample first makes its stage
 * current through SampleStage, which also clears RewardStorage, and then Show adds 240 coins and 3
 * stars and opens the popup. Rewards have to be added after that choice, or they would be cleared
 * with the old ones.
 */
using PB.Enum;

namespace Zorpa;

public partial class StageClearPopup
{
    public static class Sample
    {
        public static StageClearPopup Default() => Open();

        public static StageClearPopup Hard() => Open(difficulty: GameDifficulty.HARD);

        public static StageClearPopup Boss() => Open(mode: GameMode.BOSS, difficulty: GameDifficulty.VERYHARD);

        /// <summary>A present follows.</summary>
        public static StageClearPopup Episode()
        {
            SampleStage.Choose(2 * StageManager.StageGroupCount);
            // Has to be there before Show, because ShowWays looks for an episode reward while the
            // popup opens and then holds the buttons back.
            RewardStorage.AddEpisodeReward("ruby", 5);
            return Show();
        }

        public static StageClearPopup Challenge() => Open(type: PBStageType.Extra, difficulty: GameDifficulty.HARD);

        public static StageClearPopup Limited() => Open(type: PBStageType.Limit);

        public static StageClearPopup Ladder() => OpenLadder(step: 1);

        /// <summary>
        /// Climb builds three steps and takes the one at index step - 1, so 3 is the last that
        /// exists.
        /// </summary>
        public static StageClearPopup LadderEnd() => OpenLadder(step: 3);

        private static StageClearPopup Open(
            PBStageType type = PBStageType.Main, GameMode mode = GameMode.MAIN, GameDifficulty difficulty = GameDifficulty.NORMAL)
        {
            SampleStage.Choose(type: type, mode: mode, difficulty: difficulty);
            return Show();
        }

        private static StageClearPopup OpenLadder(int step)
        {
            SampleStage.Climb(step);
            return Show();
        }

        private static StageClearPopup Show()
        {
            RewardStorage.AddReward("coin", 240);
            RewardStorage.AddReward("star", 3);
            return SampleGame.Show<StageClearPopup>();
        }
    }
}
