/*
 * Puts a stage into its wait for a continue and checks how the shop's answer and the player's
 * choice settle it. The constructor enters the stage, goes to the continue state and keeps the
 * running WaitForContinue routine in _phase. Each test then sets Backend.Answer before it lets
 * time pass with Wait, because the phase depends on the price request. AssertDecided is the common
 * end: the routine has finished, and exactly one of playing and losing holds.
 */
using PB.Common;
using PB.Enum;
using PB.Item;

namespace Zorpa.Tests;

/// <summary>No balls are left. Whatever happens then, the stage goes on or is lost.</summary>
public sealed class ContinueOfferTests : StageScreenTest
{
    private const string Price = "/api/shop/continue/info?failCount=1";

    private readonly Answer _product = new(200, new PBIngameProductInfo
    {
        BillingId = "buy_item_con_bubble5",
        ItemId = "item_con_bubble5",
        SellType = PBSellType.SellRuby,
        Price = 10,
    });

    private readonly Routine _phase;

    public ContinueOfferTests()
    {
        Enter();
        // Ten rubies are just the Price of _product, so a player who accepts can pay.
        AppDirector.Player!.Wallet.SetRuby(10, 0);
        Game.Cycle.GoContinue();
        _phase = Util.Run(Game.Cycle.Do(Game.Cycle.WaitForContinue))!;
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_player_decides(bool isAccepted)
    {
        Answer(_product);
        Wait(2);
        Assert.True(UIManager.IsActivated<ContinuePopup>() && _phase.IsRunning);
        Click<ContinuePopup>(isAccepted ? "Normal" : "Close");
        AssertDecided(isAccepted);
    }

    [Fact]
    public void What_is_no_longer_sold_loses_the_stage_at_once()
    {
        Answer(new Answer(206, new PBValidationResponse { ErrorCode = 1801 }));
        Wait(2);
        AssertDecided(isGoingOn: false);
        Assert.Null(Read<ImagePopup>());
    }

    [Fact]
    public void Another_refusal_can_be_asked_again_or_loses_the_stage()
    {
        Answer(new Answer(206, new PBValidationResponse { ErrorCode = 1808 }));
        Wait(2);
        // Code 1808 leaves the phase open, whereas 1801 ends it without a popup.
        Assert.True(_phase.IsRunning);
        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        Wait(0.5f);
        // One request came from the phase and the second from OK. The same refusal is answered
        // again, so a popup is there to be cancelled.
        Assert.Equal(2, Backend.Paths.Count(path => path == Price));
        Host.Scenes.Find<ImagePopup>()!.OnClickCancel();
        AssertDecided(isGoingOn: false);
    }

    [Fact]
    public void Silence_ends_in_the_same_question()
    {
        Backend.Answer = call =>
        {
            if (call.Path == Price) Host.Post(Server.StopServerConnection);
            return new Answer(200);
        };
        Wait(30);
        // The phase still waits for a decision, but the loading display must be gone, or the
        // player couldn't reach the question.
        Assert.Equal((true, false), (_phase.IsRunning, LoadingManager.IsLoadingActive));
        Answer(_product);
        Host.Scenes.Find<ImagePopup>()!.OnClickOk();
        Wait(1);
        Assert.True(UIManager.IsActivated<ContinuePopup>());
    }

    [Fact]
    public void An_answer_that_comes_after_the_stage_was_left_begins_no_other()
    {
        Backend.Answer = call =>
        {
            // The home scene is entered while the price is being answered, so the product arrives
            // when its stage no longer exists.
            if (call.Path == Price) Host.Post(() => Host.Scenes.Enter(Scene.HOME_SCENE, []));
            return _product;
        };
        Wait(2);
        Assert.Equal((true, false), (SceneManager.IsHomeScene, Host.Scenes.Find<Game>().Exists()));
        Assert.False(UIManager.IsActivated<ContinuePopup>());
    }

    /// <summary>
    /// Only the price request gets the chosen answer. Other requests get a plain 200, so they don't
    /// disturb the test.
    /// </summary>
    private void Answer(Answer price) => Backend.Answer = call => call.Path == Price ? price : new Answer(200);

    private void AssertDecided(bool isGoingOn)
    {
        Wait(0.2f);
        Assert.Equal((false, isGoingOn, !isGoingOn), (_phase.IsRunning, Game.Cycle.IsGameStatePlay(), Game.Cycle.IsLose()));
    }
}
