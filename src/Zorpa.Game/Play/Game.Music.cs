/*
 * Starts the current mode's music, plus ambient sound outside tutorial modes.
 */
namespace Zorpa;

public partial class Game
{
    public static void PlayInGameBgm()
    {
        var mode = PlayMode.Current;
        SoundManager.PlayBgm(mode.Music);
        if (!mode.IsTutorial) SoundManager.PlayEnv("amb_ingame");
    }
}
