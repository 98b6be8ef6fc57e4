namespace Zorpa;

/// <summary>What others want to know about the open screens before they go on.</summary>
public sealed partial class UIManager
{
    /// <summary>What happens at the entry of the town waits meanwhile.</summary>
    public static bool IsWaitHomeToDo() =>
        Instance is { } manager && manager.Screens.Exists(static screen => screen is { IsActive: true, WaitHomeTodo: true });

    /// <summary>The town can't be touched, dragged or pinched meanwhile.</summary>
    public static bool IsPinchLock() =>
        Instance is { } manager && manager.Screens.Exists(static screen => screen is { IsActive: true, IsEnabled: true, IsPinchLock: true });

    /// <summary>A stage can't be paused meanwhile.</summary>
    public static bool IsContinueEffectShowing() =>
        GetUI<InGameBubbleContinueFx>() is { Object.IsActiveInTree: true } || GetUI<InGameBossContinueFx>() is { Object.IsActiveInTree: true };

    public static void ShowGaugeCount() => ShowUI<InGameDebugUI>();
}
