using System.Collections;
using PB.Common;
using PB.Item;

namespace Zorpa;

/// <summary>
/// Asks the server what going on costs, and the player whether it is worth it. The stage waits for one of the two answers,
/// so it gets one whatever the server says, and also when it says nothing.
/// </summary>
internal sealed class ContinueOffer(Action<int> goOn, Action lose)
{
    /// <summary>What this stage offers is no longer sold.</summary>
    private const int SHOP_ITEM_NOT_EXIST = 1801;

    /// <summary>Seconds of silence after which the player is asked. An answer that comes later still counts.</summary>
    private const float Patience = 20;

    private Routine? _waiting;
    private bool _isSettled;

    public void Ask()
    {
        _waiting = Util.Run(WaitForAnswer());
        // What is sold may have changed, and an old price is better than none.
        EventManager.Check(AskForProduct, AskForProduct);
    }

    private void AskForProduct() => InGameItemChecker.CheckContinueItem(Show, Refuse);

    private IEnumerator WaitForAnswer()
    {
        yield return Wait.RealSeconds(Patience);
        AskAgain();
    }

    private void Show(PBIngameProductInfo product)
    {
        if (!Settle()) return;
        Dialogue.Close<ImagePopup>();
        GameUIManager.RemoveUIAtGameEnd();
        SoundManager.PlaySfx("mailbox_basic");
        UIManager.PushState();
        var popup = EventManager.IsOnGavriOven && Game.IngameItem.IsGavriOvenStart
            ? UIManager.ShowUI<InGameGavriOvenContinue>()
            : UIManager.ShowUI<ContinuePopup>();
        if (!popup.Exists())
        {
            lose();
            return;
        }
        popup.SetContinueItem(product);
        popup.SetCallback(Decide);
    }

    private void Decide(bool isAccepted, int balls)
    {
        if (isAccepted) goOn(balls);
        else lose();
    }

    private void Refuse(PBValidationResponse reason)
    {
        if (reason.ErrorCode == SHOP_ITEM_NOT_EXIST) GiveUp();
        else AskAgain();
    }

    private void AskAgain()
    {
        _waiting?.Stop();
        if (!_isSettled) Dialogue.Show<ImagePopup>(Dialogue.Table("dscription", "#ui_ingame_continue_error", "imageType", "Sad", "okButtonText", Localizator.ToLocalString("#ui_btn_retry")), Ask, GiveUp);
    }

    private void GiveUp()
    {
        if (Settle()) lose();
    }

    private bool Settle()
    {
        _waiting?.Stop();
        return !_isSettled && (_isSettled = true);
    }
}
