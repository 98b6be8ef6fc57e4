using PB.Common;
using PB.Item;
using PB.Stage;

namespace Zorpa;

/// <summary>The player's answer. Only a paid continue costs something, and only once: the server counts them along.</summary>
public partial class ContinuePopup
{
    /// <summary>The offer isn't what the server sells any more.</summary>
    private const int OfferChanged = 1808;

    /// <summary>Sends the last request again, which may have been paid although no answer came. The server knows it by then.</summary>
    private Action? _sendAgain;

    /// <summary>Nothing may be decided before the server has answered, or doesn't any more.</summary>
    private static bool IsBuying => Server.IsUnderWay(ServerAPI.GAME_CONTINUE);

    public override void OnClickOk()
    {
        base.OnClickOk();
        Continue();
    }

    public void OnClickFree() => base.OnClickOk();

    public override void OnClickClose()
    {
        if (IsBuying || EventManager.CheckEventPopup(EventPopupCheckTiming.ContinueClose)) return;
        SoundManager.PlayButtonCancelDefault();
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
        if (IsBuying || _callback is null) return;
        if (_sendAgain is not null)
        {
            Retry();
            return;
        }
        if (!GoodsAlarm.Check(_productInfo.SellType, _productInfo.PriceToPay(SaleRuns))) return;
        HideWallet();
        if (!Server.IsLoginSuccess)
        {
            ContinueSuccess();
            return;
        }
        var request = new PBGameContinueRequest
        {
            StageNo = StageManager.GetStageNum(),
            StageType = StageManager.GetStageType(),
            BillingId = _productInfo.BillingId,
            FailCount = StageManager.GetContinueCount(),
        };
        Server.Report<PBPurchaseResponse, PBValidationResponse>(ServerAPI.GAME_CONTINUE, request, OnBought, OnRefused);
    }

    private static void HideWallet() => UIManager.CloseUI<HomeTopBar>();

    private void Retry()
    {
        HideWallet();
        _sendAgain?.Invoke();
    }

    private void OnBought(PBPurchaseResponse reply)
    {
        _sendAgain = null;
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
        StageManager.AddContinueCount();
        SoundManager.OffContinueFilter();
        Answer(isGoingOn: true);
        UIManager.Close(this);
    }

    /// <summary>The popup stays as it is, so that the player can try again.</summary>
    private void OnRefused(PBValidationResponse refusal, Action sendAgain)
    {
        _sendAgain = refusal.ErrorCode == 0 ? sendAgain : null;
        if (!IsFree) UIManager.ShowUI<HomeTopBar>();
        switch (refusal.ErrorCode)
        {
            case 0:
                var retry = Localizator.ToLocalString("#ui_btn_retry");
                Dialogue.Show<ImagePopup>(
                    Dialogue.Table("dscription", PBExtension.ConnectFail, "imageType", "Sad", "okButtonText", retry), Retry, null);
                break;
            case OfferChanged:
                Dialogue.Show<BaseDialogue>(Dialogue.Table("dscription", "#warning_data_error", "hideXButton", false), AskAgain, GiveUp);
                break;
            default:
                var message = new PBFailResponse { ErrorCode = refusal.ErrorCode }.ToErrorMessage();
                Dialogue.Show<ImagePopup>(Dialogue.BadNews(message), null, null);
                break;
        }
    }

    /// <summary>A server that doesn't answer is no reason to lose: the old offer leads here again.</summary>
    private void AskAgain() => InGameItemChecker.CheckContinueItem(SetContinueItem, refusal =>
    {
        if (refusal.ErrorCode != 0) GiveUp();
    });

    private void GiveUp()
    {
        SoundManager.OffContinueFilter();
        base.OnClickClose();
        Answer(isGoingOn: false);
        _closeDepth = CLOSE_DEPTH_FIRST;
        UIManager.PopState();
    }

    private void Answer(bool isGoingOn)
    {
        var callback = _callback;
        _callback = null;
        callback?.Invoke(isGoingOn, _addTurnCount);
    }
}
