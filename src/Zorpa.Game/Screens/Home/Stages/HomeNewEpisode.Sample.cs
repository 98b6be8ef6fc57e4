/*
 * Shows the popup with whatever progress the sample game has.
 */
namespace Zorpa;

public partial class HomeNewEpisode
{
    public static class Sample
    {
        public static HomeNewEpisode Default() => SampleGame.Show<HomeNewEpisode>();
    }
}
