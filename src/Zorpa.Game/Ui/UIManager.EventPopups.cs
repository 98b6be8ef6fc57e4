namespace Zorpa;

/// <summary>Popups of events, one after the other.</summary>
public sealed partial class UIManager
{
    private readonly Queue<Type> _eventUis = [];
    private bool _isChangingScene;

    /// <summary>A popup of the queue is open; tutorials wait meanwhile.</summary>
    public static bool IsShowEventPopup
    {
        get => Shared.IsShowEventPopup;
        private set => Shared.IsShowEventPopup = value;
    }

    /// <summary>The same popup can wait several times.</summary>
    public static void EnqueueEventPopup<T>() where T : BaseUI
    {
        if (Instance is not { } manager) return;
        if (!Has(typeof(T)) && AddUI(typeof(T))) GetUI<T>()!.PreAddUI();
        manager._eventUis.Enqueue(typeof(T));
    }

    /// <summary>Opens the next one, unless one is open. One that can't be opened must not hold up the others.</summary>
    public static void ShowEventPopup()
    {
        while (Instance is { _isChangingScene: false } manager && !IsShowEventPopup && manager._eventUis.TryDequeue(out var next))
        {
            IsShowEventPopup = true;
            if (ShowUI(next) is { } screen) screen.OnShowEvent();
            else IsShowEventPopup = false;
        }
    }

    /// <summary>The open one is done, so the next one follows.</summary>
    public static void CloseEventPopup()
    {
        IsShowEventPopup = false;
        ShowEventPopup();
    }

    public static void ClearEventPopupQueue()
    {
        IsShowEventPopup = false;
        Instance?._eventUis.Clear();
    }
}
