using System.Collections;
using PB.Enum;

namespace Zorpa;

/// <summary>A round picture at the side of the town that leads to an event.</summary>
public abstract class BaseSideButton : Component
{
    /// <summary>The server's clock may be a little late.</summary>
    private const float Courtesy = 3;

    [Authored] private SceneObject _iconPoint = null!;
    [Authored] private SceneObject _defaultIcon = null!;
    [Authored] private SceneObject _newIcon = null!;
    [Authored] private SceneObject _waiting = null!;
    [Authored] private Text _waitingTxt = null!;
    [Authored] private SceneObject _timer = null!;
    [Authored] private Text _timerTxt = null!;

    private SceneObject? _icon;
    private Routine? _countdown;

    [Authored] public SideButtonPoint ButtonPoint { get; private set; }

    /// <summary>True while it hangs in its column.</summary>
    public bool IsShow { get; private set; }

    /// <summary>How long the event is still on.</summary>
    protected abstract TimeSpan Span { get; }

    protected abstract int EventNo { get; }

    /// <summary>Of the event's own picture; empty for the usual one.</summary>
    protected abstract string GetIconName { get; }

    /// <summary>So many presents are to be taken there.</summary>
    protected virtual int Waiting => 0;

    /// <summary>The player has never been there.</summary>
    private bool IsNew => Host.Preferences.Number(SeenKeyOf(EventNo)) == 0;

    public void Show()
    {
        IsShow = true;
        Object.IsActive = true;
    }

    public void Close()
    {
        IsShow = false;
        Object.IsActive = false;
        Util.Stop(_countdown);
    }

    /// <summary>The player has come there, whichever way.</summary>
    internal static void CountAsSeen(int eventNo)
    {
        Host.Current.Preferences.Set(SeenKeyOf(eventNo), 1);
        EventManager.UpdateEventBadges();
    }

    internal static string SeenKeyOf(int eventNo) => $"Event_Icon_New_{eventNo}";

    /// <summary>Shows the event's picture, and counts its time down where it has an end.</summary>
    protected void Invalidate(PBHomeIconType type)
    {
        if (_icon.Exists()) _icon.Destroy();
        _icon = GetIconName is { Length: > 0 } name ? QuentaResources.EventIcon(name) : null;
        _icon?.SetParent(_iconPoint, keepWorld: false);
        _defaultIcon.IsActive = !_icon.Exists();
        RenewBadge();
        _timer.IsActive = type == PBHomeIconType.HomeIconTime;
        Util.Stop(_countdown);
        if (type != PBHomeIconType.HomeIconNone) _countdown = Util.Run(CountDown());
    }

    /// <summary>A tap that counts.</summary>
    protected abstract void Open();

    protected override void OnCreated()
    {
        Object.Need<Button>().Clicked += OnClick;
        EventManager.BadgesChanged += RenewBadge;
    }

    protected override void OnDestroyed()
    {
        EventManager.BadgesChanged -= RenewBadge;
        Util.Stop(_countdown);
    }

    private void OnClick()
    {
        if (!HomeButtons.TryPress()) return;
        SoundManager.PlayButtonGlobalDefault();
        CountAsSeen(EventNo);
        Open();
    }

    /// <summary>One is enough, and what can be had says more.</summary>
    private void RenewBadge()
    {
        if (!IsShow) return;
        var waiting = Waiting;
        (_waiting.IsActive, _newIcon.IsActive, _waitingTxt.Value) = (waiting > 0, waiting == 0 && IsNew, $"{waiting}");
    }

    /// <summary>At the end the server is asked for what comes next, once for each event.</summary>
    private IEnumerator CountDown()
    {
        while (Span is var left && left > TimeSpan.Zero)
        {
            _timerTxt.Value = TimeManager.TextOf(left);
            yield return Util.WaitForSeconds(1);
        }
        _timerTxt.Value = TimeManager.TextOf(default);
        if (!Host.Service<Ended>().Add(EventNo)) yield break;
        yield return Util.WaitForSeconds(Courtesy);
        EventManager.Check();
    }

    private sealed class Ended : HashSet<int>;
}
