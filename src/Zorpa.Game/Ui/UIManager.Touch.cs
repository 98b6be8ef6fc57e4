namespace Zorpa;

/// <summary>Who may be touched: while the town or a tutorial leads, only chosen screens; of the town's buttons, one a second.</summary>
public sealed partial class UIManager
{
    private const double HomeButtonRest = 1;

    [Authored] private Group _touchableCanvasGroup = null!;
    [Authored] private Group _untouchableCanvasGroup = null!;

    /// <summary>True only in the step in which a button of the town was clicked.</summary>
    public static bool IsHomeBtnTouched
    {
        get => Shared.IsHomeBtnTouched;
        private set => Shared.IsHomeBtnTouched = value;
    }

    /// <summary>Nothing can be touched but these screens.</summary>
    public static void DisableTouchCanvasGroup(IEnumerable<BaseUI>? excepted = null, float alpha = 1)
    {
        if (Instance is not { } manager) return;
        foreach (var screen in excepted ?? []) PutUIToCanvas(UICanvasType.TOUCH, screen.Object);
        manager._untouchableCanvasGroup.Alpha = alpha;
        manager.MoveCanvases(manager._untouchableCanvasGroup);
    }

    /// <summary>Everything can be touched again, whoever had locked it.</summary>
    public static void EnableTouchCanvasGroup()
    {
        if (Instance is not { } manager) return;
        manager.MoveCanvases(manager._touchableCanvasGroup);
        foreach (var child in GetCanvasTransform(UICanvasType.TOUCH)?.Children.ToArray() ?? [])
            if (child.Get<BaseUI>() is { } screen) PutUIToCanvas(screen);
        manager._untouchableCanvasGroup.Alpha = 1;
    }

    /// <summary>True while a click on another button of the town is still fresh: then this one doesn't count.</summary>
    public static bool CheckHomeButton() => Host.Current.Clock.RealTime < Shared.HomeButtonsFreeAt;

    public static void HomeButtonClicked()
    {
        IsHomeBtnTouched = true;
        Shared.HomeButtonsFreeAt = Host.Current.Clock.RealTime + HomeButtonRest;
    }

    protected override void OnLateUpdate() => IsHomeBtnTouched = false;

    private void MoveCanvases(Group group)
    {
        foreach (var canvas in _canvases)
            if (canvas.CanvasType != UICanvasType.TOUCH) canvas.Object.SetParent(group.Object);
    }
}
