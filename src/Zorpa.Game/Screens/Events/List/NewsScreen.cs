using PB.Event;

namespace Zorpa;

/// <summary>What opens by itself until players tick that it was enough for today.</summary>
public abstract class NewsScreen : BaseViewController
{
    /// <summary>The player sees the tick before the screen goes.</summary>
    private const float TickTime = 0.2f;

    [Authored] private Button _today = null!;
    [Authored] private SceneObject _todayMark = null!;

    /// <summary>What the tick is about; null for the list of all events.</summary>
    protected abstract PBPopupEventMaster? Ticked { get; }

    private bool OpensToday => Ticked is { } popup ? EventManager.IsEventPopupTodayAutoShow(popup) : EventManager.IsEventListTodayAutoShow;

    public void OnClickTodayShow()
    {
        SoundManager.PlayButtonGlobalDefault();
        var wasOpening = OpensToday;
        SetOpensToday(!wasOpening);
        ShowTick();
        if (wasOpening) CloseAfter(TickTime);
        else StayOpen();
    }

    protected override void OnInit() => _today.Clicked += OnClickTodayShow;

    /// <summary>Once a day is enough, unless the player wants more.</summary>
    protected void CountAsSeen()
    {
        SetOpensToday(false);
        if (Ticked is { } popup) BaseSideButton.CountAsSeen(popup.EventMaster.EventNo);
    }

    protected void ShowTick()
    {
        _today.Object.IsActive = Ticked is not { PopupOnce: true };
        _todayMark.IsActive = !OpensToday;
    }

    private void SetOpensToday(bool isOpening)
    {
        if (Ticked is { } popup)
        {
            if (isOpening) EventManager.EventPopupTodayAutoShowOpen(popup);
            else EventManager.EventPopupTodayAutoShowClose(popup);
        }
        else if (isOpening) EventManager.EventListTodayAutoShowOpen();
        else EventManager.EventListTodayAutoShowClose();
    }
}
