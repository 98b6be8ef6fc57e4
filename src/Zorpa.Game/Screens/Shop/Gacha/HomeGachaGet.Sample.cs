/*
 * Opens the hatching scene with a fixed type of egg and a null callback, so that Complete closes
 * the scene and nothing follows.
 */
namespace Zorpa;

public sealed partial class HomeGachaGet
{
    public static class Sample
    {
        public static HomeGachaGet Default() => Open(GachaActionType.NormalSilver);

        public static HomeGachaGet Gold() => Open(GachaActionType.NormalGold);

        /// <summary>Somebody special is in an egg like any other.</summary>
        public static HomeGachaGet Surprise() => Open(GachaActionType.PremiumEgg);

        private static HomeGachaGet Open(GachaActionType type) => SampleGame.Show<HomeGachaGet>(scene => scene.Get(type, callback: null));
    }
}
