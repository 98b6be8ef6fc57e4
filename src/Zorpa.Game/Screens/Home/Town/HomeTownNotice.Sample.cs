/*
 * Shows the notice as if a given stage had just been won.
 */
namespace Zorpa;

public sealed partial class HomeTownNotice
{
    public static class Sample
    {
        public static HomeTownNotice Default() => After(stageNo: 30);

        public static HomeTownNotice After(int stageNo)
        {
            // Comes before Show, since SetZoneOpen derives the episode from the previous stage
            // number.
            Host.Current.Service<PlayedStage>().PreviousNo = stageNo;
            return SampleGame.Show<HomeTownNotice>(notice => notice.SetZoneOpen());
        }
    }
}
