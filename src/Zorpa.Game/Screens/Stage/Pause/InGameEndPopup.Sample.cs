/*
 * Opens the end popup on a sample stage, which is chosen before the popup.
 */
namespace Zorpa;

public partial class InGameEndPopup
{
    public static class Sample
    {
        public static InGameEndPopup Default()
        {
            SampleStage.ChooseNearlyWon();
            return SampleGame.Show<InGameEndPopup>(SampleStage.ShowProgress);
        }
    }
}
