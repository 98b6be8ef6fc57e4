/*
 * Opens the banner for a sample stage, chosen first, with the side effect screen already showing.
 */
namespace Zorpa;

public partial class StageClear
{
    public static class Sample
    {
        public static StageClear Default()
        {
            SampleStage.Choose();
            UIManager.ShowUI<StageClearSideEffect>();
            return SampleGame.Show<StageClear>();
        }
    }
}
