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
    }
}
