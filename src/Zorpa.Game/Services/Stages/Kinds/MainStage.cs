using PB.Content;
using PB.Stage;

namespace Zorpa;

/// <summary>One stage after the other, fifteen an episode.</summary>
internal sealed class MainStage : StageKind
{
    /// <summary>By then a player knows whether he likes the game.</summary>
    private const int ReviewedStage = 15;

    private const int LastWithoutPause = 2;

    /// <summary>The next one may be the current one already; its balance is still that of the one that was won.</summary>
    private static int WonStage => StageManager.BalanceInfo?.StageBalance.StageNo ?? 0;

    public override bool HasPause => StageManager.GetStageNum() > LastWithoutPause;

    public override bool HasNewItems => true;

    /// <summary>An episode ends at home, where the town goes on.</summary>
    public override StageWays Ways => new()
    {
        Home = true,
        Next = !PBStageMaster.IsLastOfEpisode(WonStage) && WonStage < Config.CONFIG_MAX_STAGE_NUMBER,
    };

    public override void OnWon(PBGameEndRequest request, PBGameEndResponse reply)
    {
        if (Enum.TryParse<AdjustService.Events>($"EVENT_WORLD1_{request.StageNo:00}_CLEAR", out var milestone))
            AdjustService.SendEvent(milestone);
        if (AppDirector.Player is { } player)
        {
            // Nobody falls back, whatever the answer says.
            player.MaxStageNo = Math.Max(player.MaxStageNo, reply.StageNo);
            player.NextMainStageNo = Math.Max(player.NextMainStageNo, reply.NextStageNo);
            StageManager.SetStageInfo(player.NextMainStageNo);
        }
        StageManager.UpdateOven(reply);
    }

    public override void OnLost(PBGameEndResponse reply) => StageManager.UpdateOven(reply);

    public override void OnResult()
    {
        if (WonStage == ReviewedStage) Util.RequestStoreReview();
    }
}
