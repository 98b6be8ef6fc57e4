/*
 * Puts the oven's button beside the stage popup. OnShow reads the win streak from EventManager and
 * sets the lit look and the tray from it, while a routine rewrites the remaining time once a
 * second. A click opens the oven's screen while time is left; after that it goes through
 * EventManager.Check to TellEnd. HomeGavriOven calls the same TellEnd when its own countdown runs
 * out.
 */
using System.Collections;

namespace Zorpa;

/// <summary>Beside the popup of a stage: what Gavri's oven adds to it, and how long it stays hot.</summary>
[Bundleable("Home_BtnGavriOven")]
public sealed partial class GavriOvenEntryEventButton : BaseUI
{
    [Authored] private Button _button = null!;
    [Authored] private SceneObject _activeObj = null!;
    [Authored] private SceneObject _deactiveObj = null!;
    [Authored] private SceneObject _rewardLight = null!;
    [Authored] private GavriOvenTray _tray = null!;
    [Authored] private Text _timerTxt = null!;

    public static TimeSpan RemainTimeSpan => EventManager.GavriOvenRemainTime;

    /// <summary>Whoever begins a stage again gets nothing from it.</summary>
    public void SetEmpty() => SetLit(false);

    public void OnClickEventButton()
    {
        // The click is registered only after these checks, so one that is turned away leaves no
        // trace.
        if (UIManager.IsBusy || UIManager.CheckHomeButton()) return;
        UIManager.HomeButtonClicked();
        if (RemainTimeSpan > TimeSpan.Zero)
        {
            SoundManager.PlayButtonGlobalDefault();
            UIManager.ShowUI<HomeGavriOven>();
        }
        else EventManager.Check(TellEnd);
    }

    /// <summary>The stage can be begun all the same.</summary>
    internal static void TellEnd()
    {
        // The entry popup may not be open here, as the call can also come from the oven's screen;
        // then only the message is shown.
        UIManager.GetUI<HomeEntryPopup>()?.AttachEventButton();
        HomeButtons.TellEnd("#ui_event_wenri_end2");
    }

    protected override void OnInit() => _button.Clicked += OnClickEventButton;

    protected override void OnEnabled() => Run(CountDown());

    protected override void OnShow()
    {
        var wins = EventManager.CurrentGavriOvenStep;
        SetLit(wins > 0);
        _tray.Show(wins);
    }

    private void SetLit(bool isLit) => (_activeObj.IsActive, _deactiveObj.IsActive, _rewardLight.IsActive) = (isLit, !isLit, isLit);

    private IEnumerator CountDown()
    {
        while (true)
        {
            // Decided anew on each round, so the text falls back to the fixed zero by itself and
            // the loop keeps running after the end.
            _timerTxt.Value = RemainTimeSpan is var left && left > TimeSpan.Zero ? TimeManager.TextOf(left) : "00m 00s";
            yield return Util.WaitForSeconds(1);
        }
    }
}
