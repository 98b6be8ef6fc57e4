/*
 * Shows the introduction with one fixed character id handed to Appear.
 */
namespace Zorpa;

public sealed partial class HomeCharacterAppear
{
    public static class Sample
    {
        public static HomeCharacterAppear Default() => SampleGame.Show<HomeCharacterAppear>(popup => popup.Appear("durva_knight"));
    }
}
