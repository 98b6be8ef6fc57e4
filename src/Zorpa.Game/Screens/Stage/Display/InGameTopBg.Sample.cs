/*
 * Opens the top bar with different goals, stage types and a boss. The stage is chosen before the
 * bar is shown, because the bar reads its kind and goals from StageManager.
 */
using PB.Enum;

namespace Zorpa;

public partial class InGameTopBg
{
    public static class Sample
    {
        public static InGameTopBg Default() => Open();

        public static InGameTopBg OneGoal() => Open(goals: ("Leaf", 12));

        public static InGameTopBg TwoGoals() => Open(goals: [("Gavri", 130), ("Leaf", 12)]);

        public static InGameTopBg Challenge() => Open(PBStageType.Extra);

        public static InGameTopBg Boss()
        {
            SampleStage.Choose(mode: GameMode.BOSS);
            var bar = SampleGame.Show<InGameTopBg>();
            // Stands in for InitMission here: it sets the boss mode and form itself.
            bar.InitBossMissionPreview();
            bar.HpMissionChcker!.SetToGaugeInPreview(0.6f);
            return bar;
        }

        private static InGameTopBg Open(PBStageType type = PBStageType.Main, params (string Type, int Count)[] goals)
        {
            SampleStage.Choose(type: type, goals: goals);
            var bar = SampleGame.Show<InGameTopBg>();
            var asked = StageManager.GetCombineRelatedGoals();
            // Chooses the row by the number of goals, so it comes before ShowGoals fills that row.
            bar.InitMission(asked.Count, GameMode.MAIN);
            bar._missionHolders.ShowGoals(asked);
            // Half full, so that the gauge can be seen partly filled.
            bar.RainbowGauge!.SetToGauge(Game.RAINBOW_GAUGE / 2);
            return bar;
        }
    }
}
