/*
 * Opens the scene for a chosen action type, either waiting or already under way. There is no
 * callback, so Complete just closes the scene.
 */
namespace Zorpa;

public sealed partial class HomeGachaAction
{
    /// <summary>The saucer waits; in those that are named after a way, it has just been let go.</summary>
    public static class Sample
    {
        public static HomeGachaAction Default() => Open(GachaActionType.NormalSilver);

        public static HomeGachaAction Premium() => Open(GachaActionType.PremiumBeginning);

        public static HomeGachaAction Silver() => Start(GachaActionType.NormalSilver);

        public static HomeGachaAction Gold() => Start(GachaActionType.NormalGold);

        public static HomeGachaAction PremiumBeginning() => Start(GachaActionType.PremiumBeginning);

        public static HomeGachaAction PremiumChange() => Start(GachaActionType.PremiumChange);

        public static HomeGachaAction PremiumEgg() => Start(GachaActionType.PremiumEgg);

        private static HomeGachaAction Start(GachaActionType type)
        {
            var scene = Open(type);
            // Ratio 1 puts the saucer at its lowest point, as a full pull would. Letting go with
            // isStart then leads to StartAction, which picks animation and time by type.
            // OnDragStart is left out, so the pulling sound isn't heard.
            scene.OnDragIng(1);
            scene.OnDragEnd(isStart: true);
            return scene;
        }

        private static HomeGachaAction Open(GachaActionType type) =>
            SampleGame.Show<HomeGachaAction>(scene => scene.SetData(type, callback: null));
    }
}
