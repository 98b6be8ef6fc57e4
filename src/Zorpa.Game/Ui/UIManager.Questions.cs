namespace Zorpa;

/// <summary>What others want to know about the open screens before they go on.</summary>
public sealed partial class UIManager
{
    /// <summary>What happens at the entry of the town waits meanwhile.</summary>
    public static bool IsWaitHomeToDo() => IsAny(static screen => screen is { IsActive: true, WaitHomeTodo: true });

    /// <summary>The town can't be touched, dragged or pinched meanwhile.</summary>
    public static bool IsPinchLock() => IsAny(static screen => screen is { IsActive: true, IsEnabled: true, IsPinchLock: true });

    /// <summary>The town doesn't hear of fingers meanwhile.</summary>
    public static bool IsTownShut() => IsAny(static screen => screen is { IsOpen: true, ShutsTown: true });

    /// <summary>A stage can be paused only by its button meanwhile.</summary>
    public static bool IsPauseLock() => IsAny(static screen => screen is { IsActive: true, PauseRule: not PauseRule.Free });

    /// <summary>A stage can't be paused at all meanwhile.</summary>
    public static bool IsContinueEffectShowing() => IsAny(static screen => screen is { IsActive: true, PauseRule: PauseRule.Never });

    public static void ShowGaugeCount() => ShowUI<InGameDebugUI>();

    private static bool IsAny(Predicate<BaseUI> like) => Instance?.Screens.Exists(like) == true;
}
