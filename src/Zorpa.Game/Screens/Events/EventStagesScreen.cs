namespace Zorpa;

/// <summary>Lets the player choose among the stages of an event. Whoever comes home from one of them finds it open again.</summary>
public abstract class EventStagesScreen : BaseViewController
{
    /// <summary>What happens at home at every entry, and has waited for this screen. It follows once.</summary>
    public Action? HomeToDoCallback { get; set; }

    public override void OnClickClose()
    {
        base.OnClickClose();
        SoundManager.PlayHomeBgm();
        var callback = HomeToDoCallback;
        HomeToDoCallback = null;
        callback?.Invoke();
    }
}
