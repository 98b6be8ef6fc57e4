/*
 * Opens the decoration editor in several prepared states. Each goes through Open, which clears the
 * screens and hands the first selection to SetSpotType; those with a decoration then choose it
 * just as a touch in the list would.
 */
namespace Zorpa;

public partial class HomeDecoEdit
{
    public static class Sample
    {
        /// <summary>As from the menu.</summary>
        public static HomeDecoEdit Default() => Open("rest", "", "");

        /// <summary>An empty place was held.</summary>
        public static HomeDecoEdit Place() => Open("garden", "meadow_garden", "");

        /// <summary>One that can be bought is seen on its place.</summary>
        public static HomeDecoEdit Bought() => Choose(stars: 12, "meadow_arch");

        public static HomeDecoEdit TooFewStars() => Choose(stars: 1, "meadow_fountain");

        /// <summary>A decoration from the store is looked at.</summary>
        public static HomeDecoEdit Owned()
        {
            // Added before the editor opens, so that its list finds the decoration owned but not
            // standing.
            AppDirector.Player!.Inventory.AddDeco("meadow_swing", status: false, closed: true);
            return Choose(stars: 12, "meadow_swing");
        }

        private static HomeDecoEdit Choose(int stars, string decoId)
        {
            // Has to come before Open, because the editor writes down the number of stars when it
            // is shown.
            AppDirector.Player!.Wallet.SetStar(stars);
            var spot = MasterData.GetSpot(MasterData.GetDeco(decoId)!.Spot_Id)!;
            var editor = Open(spot.SpotType, spot.Id, "");
            editor.OnSelectDecoListItem(decoId);
            return editor;
        }

        private static HomeDecoEdit Open(string spotType, string spotId, string decoId)
        {
            // Leaving the editor pops a state, so one is pushed here first.
            UIManager.PushState();
            UIManager.CloseAll();
            return SampleGame.Show<HomeDecoEdit>(editor => editor.SetSpotType(spotType, spotId, decoId));
        }
    }
}
