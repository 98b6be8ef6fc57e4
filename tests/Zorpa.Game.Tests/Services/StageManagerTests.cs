/*
 * Checks which addresses StageManager and InGameItemChecker ask the server for, and what is left
 * after a refusal. Ask fixes the backend's answer, requests the balance of the stage set last and
 * waits, so each call adds one entry to Heard.
 */
using PB.Common;
using PB.Enum;
using PB.Item;
using PB.Stage;

namespace Zorpa.Tests;

public sealed class StageManagerTests : ServerTest
{
    public StageManagerTests() => Server.Cookie = "somebody";

    [Fact]
    public void A_failed_request_for_balance_leaves_the_last_one_and_tells_who_asked()
    {
        StageManager.SetStageInfo(4, PBStageType.Limit, 7);
        Ask(new Answer(200, new PBGetStageBalanceResponse { StageBalance = new PBStageBalance { Difficulty = 2 } }));
        StageManager.SetStageInfo(5);
        // Stage 5 is set without a type or event number, so the 7 of stage 4 gives way to 0, and
        // LIMIT to MAIN in the path.
        Assert.Equal(0, StageManager.GetStageEventNo());
        Ask(new Answer(400, new PBFailResponse { ErrorCode = 512 }));
        Server.Cookie = "";
        Ask(new Answer(200));

        // Three questions leave two paths: the last one fails with 0 before anything is sent.
        Assert.Equal(["/api/stage/balance/LIMIT/4", "/api/stage/balance/MAIN/5"], Backend.Paths);
        Assert.Equal(["ready", "failed 512", "failed 0"], Heard);
        Assert.Equal((2, false), (StageManager.GetStageDifficulty(), LoadingManager.IsServerLoadingShow));
    }

    [Fact]
    public void Prices_are_asked_for_by_slot_and_by_the_number_of_the_continue()
    {
        Backend.Answer = _ => new Answer(Backend.Calls.Count == 1 ? 200 : 206, new PBIngameProductInfo { BillingId = "it" });
        InGameItemChecker.CheckInGameItem(2, product => Hear(product.BillingId), null);
        // Two continues are counted already, so the price asked for is that of the third.
        StageManager.AddContinueCount();
        StageManager.AddContinueCount();
        InGameItemChecker.CheckContinueItem(null, _ => Hear("refused"));
        Wait();
        Assert.Equal(["/api/shop/ingame/info?slot=2", "/api/shop/continue/info?failCount=3"], Backend.Paths);
        Assert.Equal(["it", "refused"], Heard);
    }

    private void Ask(Answer answer)
    {
        Backend.Answer = _ => answer;
        StageManager.RequestStageBalanceInfo(() => Hear("ready"), code => Hear($"failed {code}"));
        Wait();
    }
}
