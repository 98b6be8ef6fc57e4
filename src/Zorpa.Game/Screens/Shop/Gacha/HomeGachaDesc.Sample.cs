/*
 * Shows the popup with the odds over the sample HomeGacha, at the top or at the end.
 */
namespace Zorpa;

public sealed partial class HomeGachaDesc
{
    public static class Sample
    {
        public static HomeGachaDesc Default()
        {
            HomeGacha.Sample.Default();
            return SampleGame.Show<HomeGachaDesc>(popup => popup.SetData(4));
        }

        /// <summary>At the end of the list.</summary>
        public static HomeGachaDesc Presents()
        {
            var popup = Default();
            // SetData scrolls to (0, 1), the top; zero is the end.
            popup._scroll.Position = default;
            return popup;
        }
    }
}
