using System.Collections;
using PB.Common;
using PB.Item;

namespace Zorpa;

/// <summary>
/// Asks the server what going on costs, and the player whether it is worth it. The stage stands until then, so it gets an
/// answer whatever the server says, and also when that says nothing.
/// </summary>
internal sealed class ContinueOffer(Action<int> goOn, Action lose)
{
    /// <summary>What this stage offers is no longer sold.</summary>
    private const int SHOP_ITEM_NOT_EXIST = 1801;

    /// <summary>Seconds of silence before the player is asked. An answer that comes later still counts.</summary>
    private const float Patience = 20;

    private readonly Game _stage = Game.Instance;
    private Routine? _silence;
    private ImagePopup? _question;
    private bool _isSettled;

    /// <summary>The stage has its answer, or the player has left it before the server said anything.</summary>
    private bool IsOver => _isSettled || !_stage.Exists();

    public void Ask()
    {
        if (IsOver) return;
        _silence = Util.Run(ListenToSilence());
        // When news can't be had, the price can't either, and that is told below.
        EventManager.Check(AskForPrice, AskForPrice);
    }

    private void AskForPrice()
    {
        if (!IsOver) InGameItemChecker.CheckContinueItem(Show, Refuse);
    }

    private IEnumerator ListenToSilence()
    {
        yield return Wait.RealSeconds(Patience);
        AskWhetherToTryAgain();
    }

    private void Show(PBIngameProductInfo product)
    {
        if (!Settle()) return;
        GameUIManager.RemoveUIAtGameEnd();
        SoundManager.PlaySfx("mailbox_basic");
        UIManager.GetUI<InGameItem>()?.OnGameContinueOpen();
        UIManager.PushState();
        if (OpenPopup() is not { } popup)
        {
            lose();
            return;
        }
        popup.SetContinueItem(product);
        popup.SetCallback(Decide);
    }

    private static ContinuePopup? OpenPopup() => Game.IngameItem.IsGavriOvenAtStake
        ? UIManager.ShowUI<InGameGavriOvenContinue>()
        : UIManager.ShowUI<ContinuePopup>();

    private void Decide(bool isAccepted, int balls)
    {
        if (isAccepted) goOn(balls);
        else lose();
    }

    private void Refuse(PBValidationResponse reason)
    {
        if (reason.ErrorCode == SHOP_ITEM_NOT_EXIST) GiveUp();
        else AskWhetherToTryAgain();
    }

    private void AskWhetherToTryAgain()
    {
        if (IsOver) return;
        _silence?.Stop();
        // A server that is silent is still covered for.
        _question = Dialogue.ShowAboveCovers<ImagePopup>(Dialogue.TryAgain("#ui_ingame_continue_error"), Ask, GiveUp);
        if (!_question.Exists()) GiveUp();
    }

    private void GiveUp()
    {
        if (Settle()) lose();
    }

    /// <summary>False when nobody waits for an answer any more.</summary>
    private bool Settle()
    {
        if (IsOver) return false;
        _silence?.Stop();
        if (_question.Exists() && _question.IsAsking(Ask)) Dialogue.Close(_question);
        return _isSettled = true;
    }
}
