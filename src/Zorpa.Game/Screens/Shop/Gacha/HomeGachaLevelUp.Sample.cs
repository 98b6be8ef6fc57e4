/*
 * Shows the level-up popup for a fixed visitor, in its normal or its premium look.
 */
namespace Zorpa;

public sealed partial class HomeGachaLevelUp
{
    public static class Sample
    {
        public static HomeGachaLevelUp Default() => Open("fenlo_gardener", isPremium: false);

        public static HomeGachaLevelUp Premium() => Open("ozzi_wizard", isPremium: true);

        private static HomeGachaLevelUp Open(string id, bool isPremium) => SampleGame.Show<HomeGachaLevelUp>(popup =>
        {
            var visitor = CharacterManager.InstantiateCharacter(id)!;
            popup.SetData(visitor, isPremium);
            // SetData has taken the id and the texts and keeps no reference to the body, so it can
            // go back now.
            CharacterManager.CollectCharacter(visitor);
        });
    }
}
