using System.Collections;
using PB.Event;

namespace Zorpa;

/// <summary>Lets the player choose among the stages of an event. Whoever comes home from one of them finds it open again.</summary>
public abstract class EventStagesScreen : BaseViewController
{
    private Routine? _countdown;

    /// <summary>What happens at home at every entry, and has waited for this screen. It follows once.</summary>
    public Action? HomeToDoCallback { get; set; }

    public override void OnClickClose()
    {
        base.OnClickClose();
        BringBackTown();
        GoOnAtHome();
    }

    protected static void BringBackTown()
    {
        UIManager.ShowUI<HomeTopBar>();
        SoundManager.PlayHomeBgm();
    }

    protected void GoOnAtHome()
    {
        var callback = HomeToDoCallback;
        HomeToDoCallback = null;
        callback?.Invoke();
    }

    /// <summary>The player's goods would lie over its own buttons.</summary>
    protected override void OnShow()
    {
        UIManager.CloseUI<HomeTopBar>();
        SoundManager.PlayBgm(SoundManager.BGM_EVENT_STAGE);
    }

    protected override void OnClose()
    {
        base.OnClose();
        _countdown?.Stop();
    }

    /// <summary>Shows how long the event is still on, then calls.</summary>
    protected void CountDown(PBEventMaster header, Text text, Action? ended = null)
    {
        _countdown?.Stop();
        _countdown = Run(CountDown());

        IEnumerator CountDown()
        {
            while (header.TimeLeft(TimeManager.Now) is var left && left > TimeSpan.Zero)
            {
                text.Value = TimeManager.TextOf(left);
                yield return Util.WaitForSeconds(1);
            }
            text.Value = TimeManager.TextOf(default);
            // Whoever is about to begin a stage hears of it there.
            do yield return null;
            while (UIManager.IsActivated<HomeEntryPopup>());
            ended?.Invoke();
        }
    }
}
