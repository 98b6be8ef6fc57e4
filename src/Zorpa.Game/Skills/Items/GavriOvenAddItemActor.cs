using System.Collections;

namespace Zorpa;

/// <summary>Gavri's oven opens, once, and shows what it has baked. From there it flies onto the board.</summary>
public sealed class GavriOvenAddItemActor : IAddItemActor
{
    private const float GAVRI_OVEN_CREATE_DELAY = 2.2f;

    /// <summary>Seconds for each thing in the oven.</summary>
    private const float GAVRI_OVEN_CREATE_INTERVAL = 0.1f;

    private bool _gavriOvenShowed;

    public void OnGameStart() => _gavriOvenShowed = false;

    public IEnumerator AddItem()
    {
        if (_gavriOvenShowed) yield break;
        _gavriOvenShowed = true;
        var items = EventManager.GetCurrentGavriOvenRewardIds().ConvertAll(reward => reward.ItemId);
        if (items is []) yield break;
        var oven = UIManager.ShowUI<InGameGavriOvenFx>();
        oven?.Show(items);
        SoundManager.PlaySfx("event_In_gavrioven_appear");
        yield return Util.WaitForSeconds(GAVRI_OVEN_CREATE_DELAY);
        SoundManager.PlaySfx("event_In_gavrioven_open");
        yield return Util.WaitForSeconds(items.Count * GAVRI_OVEN_CREATE_INTERVAL);
        for (var i = 0; i < items.Count; i++)
            if (oven?.PlaceOf(i) is { } place) Game.IngameItem.Bread[items[i]] = place;
        UIManager.CloseUI<InGameGavriOvenFx>();
    }
}
