namespace Zorpa;

public sealed partial class HomeGachaLevelUp
{
    public static class Sample
    {
        public static HomeGachaLevelUp Default() => Open(isPremium: false);

        public static HomeGachaLevelUp Premium() => Open(isPremium: true);

        private static HomeGachaLevelUp Open(bool isPremium) => SampleGame.Show<HomeGachaLevelUp>(popup =>
        {
            var visitor = CharacterManager.InstantiateCharacter("fenlo_basic")!;
            popup.SetData(visitor, isPremium);
            CharacterManager.CollectCharacter(visitor);
        });
    }
}
