/*
 * Shows the popup for the first sample box. SampleFeats.Begin runs first, as SetData looks up
 * progress immediately.
 */
namespace Zorpa;

public sealed partial class JewelBoxListPopup
{
    public static class Sample
    {
        public static JewelBoxListPopup Default()
        {
            SampleFeats.Begin(SampleFeats.Boxes, 186);
            return SampleGame.Show<JewelBoxListPopup>(popup => popup.SetData(SampleFeats.Boxes, SampleFeats.Boxes.JewelBoxEvent[0]));
        }
    }
}
