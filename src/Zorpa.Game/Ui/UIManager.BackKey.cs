namespace Zorpa;

/// <summary>The back key closes what lies on top, and offers to leave the game where nothing is left to close.</summary>
public sealed partial class UIManager
{
    private const double BackKeyRest = 0.5;

    private double _lastEscapePressTime;
    private double _backButtonTimer;

    public static BaseDialogue? GetLastDlg() =>
        SearchFromTop(static canvas => canvas.Object.FindAll<BaseDialogue>().MaxBy(dialogue => dialogue.Object.SiblingIndex));

    /// <summary>The screen that the back key is about.</summary>
    public static BaseUI? GetLastUI() => SearchFromTop(static canvas =>
    {
        // Panels inside a screen are closed by that screen.
        var screens = canvas.Object.FindAll<BaseUI>()
            .FindAll(screen => screen.BackKey != BackKey.PassesBy && !screen.Object.FindAbove<BaseUI>().Exists());
        var topmost = screens.LastOrDefault();
        return screens.Find(screen => screen.ClosesBefore.Exists(other => other.IsInstanceOfType(topmost))) ?? topmost;
    });

    public static bool CheckBackButton() => Instance is { } manager && manager.Host.Clock.RealTime > manager._backButtonTimer;

    public static void BackButtonOnClicked()
    {
        if (Instance is { } manager) manager._backButtonTimer = manager.Host.Clock.RealTime + BackKeyRest;
    }

    protected override void OnUpdate()
    {
        if (!Host.Touches.IsBackDown || LoadingManager.IsLoadingActive || SceneManager.IsLoginScene || !CheckBackButton()) return;
        if (SceneManager.IsHomeScene) GoBackAtHome();
        else if (GoBackElsewhere()) BackButtonOnClicked();
    }

    private static T? SearchFromTop<T>(Func<UICanvas, T?> search) where T : class
    {
        if (Instance is not { } manager) return null;
        for (var i = manager._canvases.Count - 1; i >= 0; i--)
        {
            var canvas = manager._canvases[i];
            if (canvas.CanvasType is UICanvasType.INGAME_UI or UICanvasType.UI_Buttom) continue;
            if (search(canvas) is { } found) return found;
        }
        return null;
    }

    /// <summary>False when there is no preview. One that is still on its way can't be left, and neither can what it will cover.</summary>
    private static bool GoBackFromPreview()
    {
        if (!SkillPreviewGame.IsBusy) return false;
        Host.Current.Scenes.Find<SkillPreviewGame>()?.GoBack();
        return true;
    }

    private static bool GoBackElsewhere()
    {
        if (GoBackFromPreview()) return true;
        if (GetLastDlg() is { } dialogue)
        {
            dialogue.OnClickCancel();
            return true;
        }
        if (GetLastUI() is not { BackKey: BackKey.ClosesAnywhere } screen) return false;
        screen.OnBackKey();
        return true;
    }

    private static void AskToQuit() => Dialogue.Show<BaseDialogue>(Dialogue.Caution("#ui_game_close"), () =>
    {
        Host.Current.Sounds.StopAll();
        Util.Quit();
    });

    private void GoBackAtHome()
    {
        if (!TownGates.Current.IsBackKeyAwake) return;
        if (GoBackFromPreview())
        {
            // The same press mustn't close what appears now.
            BackButtonOnClicked();
            return;
        }
        var now = Host.Clock.RealTime;
        if (now - _lastEscapePressTime < BackKeyRest) return;
        _lastEscapePressTime = now;

        if (GetLastDlg() is { } dialogue) dialogue.OnClickCancel();
        else if (GetLastUI() is { } screen) screen.OnBackKey();
        else if (!HomeToDo.IsBusy) AskToQuit();
    }
}
