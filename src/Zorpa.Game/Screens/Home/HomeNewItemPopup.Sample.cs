/*
 * Opens the popup with a count of 1, where the number stays hidden, and with counts of 3. Letter
 * calls TellOfLetter after SetItem, which would otherwise overwrite the added line.
 */
namespace Zorpa;

public sealed partial class HomeNewItemPopup
{
    public static class Sample
    {
        public static HomeNewItemPopup Default() => Open("item_in_hammer", 1);

        public static HomeNewItemPopup Package() => Open("package_grand_comeback", 3);

        public static HomeNewItemPopup Letter()
        {
            var popup = Open("item_in_hammer_big", 3);
            popup.TellOfLetter();
            return popup;
        }

        private static HomeNewItemPopup Open(string itemId, int count) =>
            SampleGame.Show<HomeNewItemPopup>(popup => popup.SetItem(itemId, count));
    }
}
