using PB.Enum;

namespace Zorpa;

public partial class Game
{
    public static void PlayInGameBgm()
    {
        if (StageManager.GetStageType() == PBStageType.Main && StageManager.GetStageNum() < 2)
        {
            SoundManager.PlayBgm("bgm_ingame_tutorial");
            return;
        }
        SoundManager.PlayBgm((GameMode)(StageManager.BalanceInfo?.StageBalance.GameMode ?? 0) switch
        {
            GameMode.PACKMAN => "bgm_ingame_boss_02",
            GameMode.BOSS => "bgm_in_fnboss",
            _ => "bgm_in_nm",
        });
        SoundManager.PlayEnv("amb_ingame");
    }
}
