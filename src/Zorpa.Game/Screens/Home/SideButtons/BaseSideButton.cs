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

    /// <summary>The player has never touched it.</summary>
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

    internal static string SeenKeyOf(int eventNo) => $"Event_Icon_New_{eventNo}";

    /// <summary>Shows the event's picture, and counts its time down where it has an end.</summary>
    protected void Invalidate(PBHomeIconType type)
    {
        if (_icon.Exists()) _icon.Destroy();
        _icon = GetIconName is { Length: > 0 } name ? QuentaResources.EventIcon(name) : null;
        _icon?.SetParent(_iconPoint, keepWorld: false);
        _defaultIcon.IsActive = !_icon.Exists();
        _newIcon.IsActive = IsNew;
        _timer.IsActive = type == PBHomeIconType.HomeIconTime;
        Util.Stop(_countdown);
        if (type != PBHomeIconType.HomeIconNone) _countdown = Util.Run(CountDown());
    }

    /// <summary>A tap that counts.</summary>
    protected abstract void Open();

    protected override void OnCreated() => Object.Need<Button>().Clicked += OnClick;

    protected override void OnDestroyed() => Util.Stop(_countdown);

    private void OnClick()
    {
        if (!HomeButtons.TryPress()) return;
        SoundManager.PlayButtonGlobalDefault();
        Host.Preferences.Set(SeenKeyOf(EventNo), 1);
        _newIcon.IsActive = false;
        Open();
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
