/*
 * Opens the challenge popup for a hard extra stage, with the stage and offered items set before it
 * is shown.
 */
using PB.Enum;

namespace Zorpa;

public partial class HomeChallengeEntryPopup
{
    public static new class Sample
    {
        public static HomeChallengeEntryPopup Default()
        {
            SampleStage.Choose(type: PBStageType.Extra, difficulty: GameDifficulty.HARD);
            SampleStage.OfferItems();
            return SampleGame.Show<HomeChallengeEntryPopup>();
        }
    }
}
