/*
 * Opens the speech balloon with different messages. Each goes through Say, which sets the text and
 * fits the balloon to it.
 */
namespace Zorpa;

public partial class ItemSpeechBalloon
{
    public static class Sample
    {
        public static ItemSpeechBalloon Default() =>
            SampleGame.Show<ItemSpeechBalloon>(balloon => balloon.ShowItemDescMessage("item_in_hammer_big"));

        public static ItemSpeechBalloon Shuffle() => SampleGame.Show<ItemSpeechBalloon>(balloon => balloon.ShowShuffleMessage());

        public static ItemSpeechBalloon End() => SampleGame.Show<ItemSpeechBalloon>(balloon => balloon.ShowEndMessage());
    }
}
