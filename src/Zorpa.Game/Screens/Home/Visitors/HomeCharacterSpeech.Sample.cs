/*
 * Shows one visitor saying one line, which is passed as a localization key.
 */
namespace Zorpa;

public sealed partial class HomeCharacterSpeech
{
    public static class Sample
    {
        public static HomeCharacterSpeech Default() =>
            SampleGame.Show<HomeCharacterSpeech>(speech => speech.SetSpeechData("fenlo_basic", "#wish_garden2"));
    }
}
