/*
 * Shows the gauge partly filled, with a reward waiting, and at rest. The stage data is set before
 * the gauge appears, because Show reads Rewardable and the rest time from StageManager.
 */
using PB.Stage;

namespace Zorpa;

public sealed partial class HomeChallengeRewardGauge
{
    public static class Sample
    {
        public static HomeChallengeRewardGauge Default() => Open(new PBExtraStageResponse { UserGaugeCount = 37 });

        public static HomeChallengeRewardGauge Full() => Open(new PBExtraStageResponse { UserGaugeCount = 47, Rewardable = true });

        /// <summary>
        /// The count stays at 0, as Show starts the countdown only then.
        /// </summary>
        public static HomeChallengeRewardGauge Resting() => Open(new PBExtraStageResponse { CoolTime = 7_260_000 });

        private static HomeChallengeRewardGauge Open(PBExtraStageResponse stars)
        {
            SampleGame.Begin();
            StageManager.ExtraStageInfo = stars;
            return SampleGame.Show<HomeChallengeRewardGauge>(gauge => gauge.SetHomeRewardGauge(stars.UserGaugeCount));
        }
    }
}
