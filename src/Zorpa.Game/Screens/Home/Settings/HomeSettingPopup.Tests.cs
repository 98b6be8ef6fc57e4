/*
 * Hides the developers' tools behind a button that shows only when Setting.IsForDevelopers is
 * true, and lets them edit the frame rate. InitTests hooks the events once; ShowTests resets the
 * view at each opening.
 */
using System.Globalization;

namespace Zorpa;

// Only for those who work on the game.
public sealed partial class HomeSettingPopup
{
    [Authored] private Button _cheatOpen = null!;
    [Authored] private SceneObject _debugObject = null!;
    [Authored] private InputField _frameRateText = null!;

    public void OnClickTestSetting() => _debugObject.IsActive = !_debugObject.IsActive;

    public void ShowDebugWindow() => Util.GetSingletoneComponent<PerformanceDebug>().Object.IsActive = true;

    public void OnFpsEdit()
    {
        // Digits only: "60" is taken, while "-5", "59.5", "0" and an empty field leave the old
        // rate, which is then written back.
        if (int.TryParse(_frameRateText.Value, NumberStyles.None, CultureInfo.InvariantCulture, out var rate) && rate > 0)
            Host.Display.FrameRate = Setting.FrameRate = rate;
        _frameRateText.Value = $"{Setting.FrameRate}";
    }

    private void InitTests()
    {
        _cheatOpen.Clicked += OnClickTestSetting;
        _frameRateText.Ended += OnFpsEdit;
    }

    private void ShowTests()
    {
        (_cheatOpen.Object.IsActive, _debugObject.IsActive) = (Setting.IsForDevelopers, false);
        _frameRateText.Value = $"{Setting.FrameRate}";
    }
}
