namespace Zorpa;

/// <summary>Addresses that are made when they are asked for, so none of them is equal to another.</summary>
public static partial class ServerAPI
{
    /// <summary>What the names of replies that are kept on the device begin with.</summary>
    public static CipherString LOCAL_DATA_ROOT => new("Local");

    public static CipherString GAME_START => new("api/game/gamestart/");
    public static CipherString GAME_END => new("api/game/gameend/");
    public static CipherString GAME_CONTINUE => new("api/game/continue/");
    public static CipherString STAGE_BALANCE => new($"api/stage/balance/{StageManager.GetStageApi()}");
    public static CipherString STAGE_RAWDATA => new($"api/stage/{StageManager.GetStageApi()}");

    public static CipherString RewardLimited(int eventNo) => new($"api/event/limitreward/{eventNo}");

    public static CipherString REWARD_ACHIEVEMENT(int eventNo, int seq) => new($"api/event/achievement/reward/{eventNo}/{seq}");

    public static CipherString REWARD_JEWELBOX(int eventNo, int seq) => new($"api/event/jewelbox/reward/{eventNo}/{seq}");

    public static CipherString REWARD_GOSTOP(int eventNo, int seq) => new($"api/event/gostop/reward/{eventNo}/{seq}");

    public static CipherString StampRewardApi(int eventNo, int seq) => new($"api/event/stamp/reward/{eventNo}/{seq}");

    public static CipherString StampAccept(int eventNo) => new($"api/event/stamp/accept/{eventNo}");

    public static CipherString PopupEventReward(int eventNo) => new($"api/event/popup/reward/{eventNo}");

    public static CipherString SalesPopupEventPurchase(int eventNo, int seq) => new($"api/event/salespopup/purchase/{eventNo}/{seq}");

    public static string DownLoadDataAPI(string tableName) => $"{tableName}?filetype=json";
}
