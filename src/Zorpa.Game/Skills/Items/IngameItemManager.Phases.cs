/*
 * Carries the stage's items through the phases of a turn. Each phase hands control back with
 * EndMyCycle or EndSkillCycle, and those that run a routine do so only when it is over.
 * OnGameStart fills _items, from which start items are taken as they act, while OnWaitForFire and
 * OnFire open and close the time for using items.
 */
using System.Collections;

namespace Zorpa;

public partial class IngameItemManager
{
    public override void OnReadyToStart()
    {
        UIManager.ShowUI<InGameItem>();
        UIManager.PreAddUI<BubbleChangeHolder>();
        EndMyCycle();
    }

    public override void OnGameStart()
    {
        _gavriOvenCompleted = false;
        _items.Clear();
        // The bar that OnReadyToStart showed supplies the items; without it the list stays empty.
        _items.AddRange(UIManager.GetUI<InGameItem>()?.GetAllItems() ?? []);
        foreach (var item in _items) item.OnGameStart();
        _itemDimmed = Host.Scenes.FindNamed("ItemDimmed", withInactive: true);
        RegisterAddItemActors();
        EndMyCycle();
    }

    public override void OnReady()
    {
        if (InGameTutorialManager.IsBusy) EndMyCycle();
        else Util.Run(UseStartItems(), () => OfferSkillAnd(EndMyCycle));
    }

    public override void OnWaitForFire()
    {
        _isUsable = true;
        EndMyCycle();
    }

    public override void OnFire()
    {
        _isUsable = false;
        EndMyCycle();
    }

    public override void OnUseSkill()
    {
        // UseItem sets the current item before it starts the skill cycle.
        _currentItem!.OnUseSkill();
        EndSkillCycle();
    }

    /// <summary>What had no room on the board before may have some now.</summary>
    public override void OnEndSkill()
    {
        if (InGameTutorialManager.IsBusy) OfferSkillAnd(EndSkillCycle);
        else Util.Run(ProcessStartItem(), () => OfferSkillAnd(EndSkillCycle));
    }

    /// <summary>Items that were held back for a tutorial act now.</summary>
    public IEnumerator ProcessStartItem()
    {
        Game.Shooter.TurnOffTouch();
        yield return UseStartItems();
        // Touch stays off if no shot is awaited by now.
        if (Game.Cycle.IsShotAwaited) Game.Shooter.TurnOnTouch();
    }

    /// <summary>What came onto the board may have made it useful.</summary>
    private static void OfferSkillAnd(Action endPhase)
    {
        Game.Character.CheckSkillGaugeActive();
        endPhase();
    }

    private IEnumerator UseStartItems()
    {
        foreach (var actor in _addItemActors) yield return actor.AddItem();
        yield return UseBoostItem();
        _gavriOvenCompleted = true;
    }

    /// <summary>Whatever finds no room is tried again the next time.</summary>
    private IEnumerator UseBoostItem()
    {
        // FindAll returns a new list, so removing from _items below doesn't disturb the loop.
        var items = _items.FindAll(item => item.GetSkillType() == SkillInvokeType.PASSIVE_GAMESTART);
        // Higher Worth goes first: 5 comes before 2, because CompareTo swaps the sides.
        items.Sort();
        foreach (var item in items)
        {
            if (!item.IsStartPassiveUsable()) continue;
            item.OnUseSkill();
            // Once used it must not act again; skipped items stay in _items.
            _items.Remove(item);
            yield return Util.WaitForSeconds(BoostInterval);
        }
    }

    private void RegisterAddItemActors()
    {
        _addItemActors.Clear();
        // Step 0 makes IsGavriOvenStart false, so no oven is added.
        GavriOvenStartStep = EventManager.IsOnGavriOvenStageActive ? EventManager.CurrentGavriOvenStep : 0;
        if (IsGavriOvenStart) _addItemActors.Add(new GavriOvenAddItemActor());
        foreach (var actor in _addItemActors) actor.OnGameStart();
    }
}
