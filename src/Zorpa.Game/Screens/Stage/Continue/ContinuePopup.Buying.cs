/*
 * Handles the player's choice to continue a stage or give it up. Continue checks the price and
 * sends the request through _purchase; OnBought hands out the items and ContinueSuccess resumes
 * play. Closing leads through the depth steps to GiveUp. Both ends pass through Answer, which uses
 * up _callback, so a popup that has answered can't buy again until a new callback is set.
 */
using PB.Item;
using PB.Stage;

namespace Zorpa;

/// <summary>The player's answer. Only a paid continue costs something, and only once: the server counts them along.</summary>
public partial class ContinuePopup
{
    private readonly Purchase _purchase;

    /// <summary>Nothing may be decided before the server has answered, or doesn't any more.</summary>
    public ContinuePopup() => _purchase = new Purchase(ServerAPI.GAME_CONTINUE)
    {
        Bought = OnBought,
        TryAgain = Continue,
        AskForNewOffer = AskAgain,
        GiveUp = GiveUp,
        Refused = ShowWallet,
    };

    public override void OnClickOk()
    {
        base.OnClickOk();
        Continue();
    }

    public void OnClickFree() => base.OnClickOk();

    public override void OnClickClose()
    {
        // Closing is ignored while a request is under way, since the continue may be about to be
        // granted.
        if (_purchase.IsUnderWay || EventManager.CheckEventPopup(EventPopupCheckTiming.ContinueClose)) return;
        SoundManager.PlayButtonCancelDefault();
        // SetCloseDepth chooses the start: at FIRST this close just dims the screen and changes
        // the text, and the next one asks about losing. At LAST the question comes at once.
        if (_closeDepth == CLOSE_DEPTH_FIRST)
        {
            _dimmed.IsActive = true;
            _descText.Value = "";
            _depthText.Value = GetDepthText();
            _closeDepth = CLOSE_DEPTH_LAST;
        }
        else StageManager.Kind.AskToLose(GiveUp);
    }

    protected virtual string GetDepthText() => Localizator.ToLocalString("#ui_ingame_continue_subtitle3");

    protected void Continue()
    {
        if (_purchase.IsUnderWay || _callback is null) return;
        // An unanswered request may already have been paid. Checking the wallet again could then
        // block the repeat that would bring the continue.
        if (!_purchase.IsUnanswered && !GoodsAlarm.Check(_productInfo.SellType, _productInfo.PriceToPay(SaleRuns))) return;
        UIManager.CloseUI<HomeTopBar>();
        // Without a login nothing is sent, and the continue takes effect straight away.
        if (!Server.IsLoginSuccess)
        {
            ContinueSuccess();
            return;
        }
        _purchase.Send(new PBGameContinueRequest
        {
            StageNo = StageManager.GetStageNum(),
            StageType = StageManager.GetStageType(),
            BillingId = _productInfo.BillingId,
            FailCount = StageManager.GetContinueCount(),
        });
    }

    private void OnBought(PBPurchaseResponse reply)
    {
        // Items are handed out before ContinueSuccess, so they are there when the callback resumes
        // the stage.
        foreach (var item in reply.UserItemList) Take(item.ItemId, item.Amount);
        UIManager.GetUI<InGameItem>()?.InvalidateWithoutAnim();
        ContinueSuccess();
        StageManager.SaveEndRequest();
    }

    private static void Take(string itemId, long amount)
    {
        switch (MasterData.GetStageSlotType(itemId))
        {
            case StageSlotType.IN:
                AppDirector.Player?.AddItems(itemId, amount);
                UIManager.GetUI<InGameItem>()?.PlayInGameItemContinue(itemId);
                break;
            case StageSlotType.OUT:
                // Added one by one but counted together: an amount of 2 makes two calls here and
                // one count of 2.
                for (var i = 0; i < amount; i++) Game.IngameItem.AddOutGameItemOnContinue(itemId);
                CountStorage.AddUseItemCount(itemId, (int)amount);
                break;
            case StageSlotType.NONE when MasterData.GetItem(itemId)?.SubType == ItemSubType.CONTINUE:
                CountStorage.AddUseItemCount(itemId, (int)amount);
                break;
        }
    }

    private void ContinueSuccess()
    {
        // Raised after the request was built, so FailCount holds the number before this continue.
        StageManager.AddContinueCount();
        SoundManager.OffContinueFilter();
        Answer(isGoingOn: true);
        UIManager.Close(this);
    }

    /// <summary>A server that doesn't answer is no reason to lose: the old offer leads here again.</summary>
    private void AskAgain() => InGameItemChecker.CheckContinueItem(SetContinueItem, refusal =>
    {
        // Code 0 means no answer, and the popup stays open for another try.
        if (refusal.ErrorCode != 0) GiveUp();
    });

    private void GiveUp()
    {
        SoundManager.OffContinueFilter();
        // Calls the base directly, because this class's own OnClickClose would ask the player
        // again.
        base.OnClickClose();
        Answer(isGoingOn: false);
        _closeDepth = CLOSE_DEPTH_FIRST;
        UIManager.PopState();
    }

    private void Answer(bool isGoingOn)
    {
        // Cleared before the call, so a callback that leads back here finds null and isn't invoked
        // twice.
        var callback = _callback;
        _callback = null;
        callback?.Invoke(isGoingOn, _addTurnCount);
    }
}
