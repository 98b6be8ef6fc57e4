namespace Zorpa;

public partial class HomeSideButtons
{
    public static class Sample
    {
        /// <summary>Everything goes on at once.</summary>
        public static HomeSideButtons Full() => SampleGame.Show<HomeSideButtons>(screen =>
        {
            foreach (var column in screen.Object.Children) column.IsActive = true;
        });
    }
}
