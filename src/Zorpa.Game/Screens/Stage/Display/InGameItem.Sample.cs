namespace Zorpa;

public partial class InGameItem
{
    public static class Sample
    {
        public static InGameItem Default() => Open(stage: 27);

        /// <summary>One item is still to come.</summary>
        public static InGameItem Early() => Open(stage: 23);

        private static InGameItem Open(int stage)
        {
            SampleStage.Choose(stage);
            Server.Cookie = "somebody";
            AppDirector.Player!.Inventory.SetItem(ItemIDs.INGAME_HAMMER, 3);
            AppDirector.Player.Inventory.SetItem(ItemIDs.INGAME_HAMMER_BIG, 100);
            // The stage behind has made its own, with what it offers itself.
            UIManager.GetUI<InGameItem>()?.Object.DestroyNow();
            return SampleGame.Show<InGameItem>();
        }
    }
}
