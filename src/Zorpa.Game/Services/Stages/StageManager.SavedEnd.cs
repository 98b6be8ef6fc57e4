using PB.Stage;

namespace Zorpa;

// What the device keeps of the stage that is played: how it stands, and then how it ended.
public static partial class StageManager
{
    /// <summary>Each player has an own one.</summary>
    private static string REQUEST_FILE_NAME => $"{User.UID}EndRequest";

    /// <summary>For whatever happens in a stage and the server must hear of, even if the stage never ends. A replay is none of its business.</summary>
    public static void SaveEndRequest()
    {
        if (!Current.IsOver && !Game.IsReplayGame()) Keep(DescribeEnd(PBGameEndRequest.Playing));
    }

    /// <summary>Null without a readable one.</summary>
    public static PBGameEndRequest? LoadRequest() => Server.ReadKept<PBGameEndRequest>(REQUEST_FILE_NAME);

    public static void ClearEndRequest() => QuentaResources.DeleteNonAssetFile(REQUEST_FILE_NAME);

    /// <summary>Tells the server of a stage whose end it never heard of, then calls, whatever comes of it.</summary>
    public static void LazyGiveup(Action? callback)
    {
        RewardStorage.ClearReward();
        (IsResponseWaiting, Current.EndCallback) = (false, callback);
        var request = LoadRequest();
        if (request?.CountsWhenLeft() == false) ClearEndRequest();
        else if (request is not null && Server.IsLoginSuccess)
        {
            IsResponseWaiting = true;
            Server.Report<PBGameEndResponse>(ServerAPI.GAME_END, request, reply => OnEnded(request, reply), (code, _) => OnRefused(code));
            CountStorage.ClearOnStage(GetStageNum(), GetStageType());
            return;
        }
        EndWaiting();
    }

    private static void OnRefused(long code)
    {
        // Without a word from the server itself it is worth another try before the next stage.
        if (code is not (0 or Server.Http.Unauthorized) && !PBExtension.IsAboutProgress(code)) ClearEndRequest();
        EndWaiting();
    }

    private static void Keep(PBGameEndRequest request) =>
        QuentaResources.SaveNonAssetFile(REQUEST_FILE_NAME, ObjectMapper.Write(request));

    private static PBGameEndRequest DescribeEnd(int status)
    {
        var used = CountStorage.GetStageUsedItems(GetStageType(), GetStageNum())
            .ToLookup(use => MasterData.GetStageSlotType(use.ItemId) == StageSlotType.IN);
        var request = new PBGameEndRequest
        {
            StageNo = GetStageNum(),
            StageType = GetStageType(),
            EventNo = GetStageEventNo(),
            AchievementSeq = GetAchievementSeq(),
            Status = status,
            ClearBallCount = Game.Shooter.GetRemainTurn(),
            PlayTime = Current.Time.Seconds,
            UsedItems = { used[true] },
            OtherUsedItems = { used[false] },
            UseSkill = Game.Character.IsUsed,
            IngameCharacterId = Game.Character.GetId(),
        };
        if (status != PBGameEndRequest.Won) return request;
        request.BubbleBonusList.Add(Game.Cycle.GetClearBubbleMap());
        request.ClearBonus.Add(Game.Pops.GetAccumulatedGameResult());
        return request;
    }
}
