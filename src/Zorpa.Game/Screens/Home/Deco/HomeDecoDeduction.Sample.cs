namespace Zorpa;

public partial class HomeDecoDeduction
{
    public static class Sample
    {
        public const string Behind = "town:31";

        public static HomeDecoDeduction Default() => SampleGame.Show<HomeDecoDeduction>(
            tag => tag.SetSellData(HomeTownManager.GetActor("square_garden")!.Object, SellType.star, 3));
    }
}
