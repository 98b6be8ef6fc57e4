/*
 * Shows the record and plays its start animation at once.
 */
namespace Zorpa;

public partial class InGameSolvaneRecord
{
    public static class Sample
    {
        public static InGameSolvaneRecord Default() =>
            SampleGame.Show<InGameSolvaneRecord>(record => record.PlayRecordAnimation());
    }
}
