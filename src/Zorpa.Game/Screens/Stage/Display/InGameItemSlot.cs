/*
 * Runs one place in the item bar: it shows how many of an item the player has, and a tap either
 * uses the item or asks for an offer. SetSlot has to come first, as it gives the slot its item and
 * its bar; Invalidate then draws the state. A tap goes through OnClickItemButton to Use, which
 * starts UseItem as a routine: it tells the game, waits for the item's own routine and puts the
 * bar back. The count isn't kept here but read from the player each time.
 */
using System.Collections;
using PB.Item;

namespace Zorpa;

/// <summary>A place in the bar of items. Without an item it is locked.</summary>
public sealed class InGameItemSlot : Component
{
    private const int MostShown = 99;

    [Authored] private SceneObject _holder = null!;

    /// <summary>Where the item lies.</summary>
    [Authored] private SceneObject _itemPoint = null!;

    [Authored] private Button _button = null!;
    [Authored] private Text _numberTxt = null!;

    private string _itemId = "";
    private Item? _item;
    private InGameItem? _parentView;

    public InGameItemType? Type => _item?.InGameItemType;

    /// <summary>
    /// Zero without a login or a player, so nothing can be used then.
    /// </summary>
    private long Count => Server.IsLoginSuccess ? AppDirector.Player?.GetGoodCount(_itemId) ?? 0 : 0;

    /// <summary>The player may decide something now.</summary>
    private static bool IsFree => Game.IngameItem.IsUsable && Game.Cycle.IsGameCycle() && !InGameTutorialManager.IsBusy;

    public string GetItemId() => _itemId;

    public void SetSlot(string itemId, Item item, InGameItem bar)
    {
        (_itemId, _item, _parentView) = (itemId, item, bar);
        InGameItem.Place(item, _itemPoint);
    }

    public void Invalidate()
    {
        // A missing item is looked at before the count. With an item, 1 or more gives Default and
        // 0 gives Empty.
        Play(!_item.Exists() ? "Lock" : Count > 0 ? "Default" : "Empty");
        InvalidateWithoutAnim();
    }

    /// <summary>
    /// 99 is shown as 99, and 100 as 99+.
    /// </summary>
    public void InvalidateWithoutAnim() => _numberTxt.Value = Count > MostShown ? $"{MostShown}+" : Count.ToStaticString();

    public void OnClickItemButton()
    {
        if (!IsFree) return;
        if (Count > 0)
        {
            SoundManager.PlaySfx("item_select");
            Use();
            return;
        }
        SoundManager.PlayButtonGlobalDefault();
        AskForOffer();
    }

    /// <summary>Nothing happens when it can't be used now.</summary>
    public void Use()
    {
        // Checked here too, because Use can be called without going through the click.
        if (IsFree && Count > 0) Util.Run(UseItem());
    }

    public void Show() => _holder.IsActive = true;

    public void Hide() => _holder.IsActive = false;

    /// <summary>A gift lands in it.</summary>
    public void PlayContinue() => Play("Continue");

    public void Tell(Action<Item> tell)
    {
        if (_item.Exists()) tell(_item);
    }

    protected override void OnCreated() => _button.Clicked += OnClickItemButton;

    private IEnumerator UseItem()
    {
        Game.Tell(ChoiceType.Item, _itemId);
        _parentView!.SetUseSlot(this);
        // Taken off again at the end; left on, the next use would call CloseWords twice.
        _item!.Chosen += _parentView.CloseWords;
        try
        {
            yield return _item.UseItem();
        }
        finally
        {
            _item.Chosen -= _parentView.CloseWords;
            _parentView.RestoreSlot();
            // The bar may have come back while the item was still at work.
            Invalidate();
            // The wait can outlast the game, so its presence is checked first.
            if (Game.HasInstance()) Game.Tell(ChoiceType.ItemDone);
        }
    }

    private void AskForOffer()
    {
        // No offer without a login, or when the stage type has no IN slot for this item.
        if (Server.IsLoginSuccess && MasterData.GetSlotItem(StageManager.GetStageType(), StageSlotType.IN, _itemId) is { } slot)
            InGameItemChecker.CheckInGameItem(slot.Order, Offer, null);
    }

    /// <summary>Unless something else has begun meanwhile.</summary>
    private static void Offer(PBIngameProductInfo product)
    {
        if (Game.HasInstance() && Game.Cycle.IsGameStatePlay() && Game.Cycle.IsGameCycle() && !UIManager.IsActivated<InGamePause>())
            UIManager.ShowUI<HomeBuyItemPopup>()?.SetItem(product);
    }

    private void Play(string state) => Object.Need<Animator>().Play(state);
}
