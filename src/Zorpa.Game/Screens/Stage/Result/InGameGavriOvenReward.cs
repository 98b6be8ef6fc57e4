namespace Zorpa;

/// <summary>The bread that Gavri's oven holds after a win.</summary>
[Bundleable("Ingame_GavriOven_Reward")]
public partial class InGameGavriOvenReward : BaseUI
{
    /// <summary>A second tap on the button that led here doesn't count.</summary>
    private const double Rest = 0.7;

    private static readonly string[] RESULT_MESSAGE_ARR = ["#ui_event_wenri_clear1", "#ui_event_wenri_clear2", "#ui_event_wenri_clear3"];

    [Authored] private GavriOvenTray _tray = null!;
    [Authored] private Text _messageTxt = null!;

    private double _shownAt;

    /// <summary>Calls when the player has seen it.</summary>
    public void Show(Action callback)
    {
        // Not when another scene closes it: the player doesn't go there any more.
        OnClickCloseUICallback = callback;
        _shownAt = Host.Clock.RealTime;
        SoundManager.PlaySfx("event_gavrioven_result");
        var wins = EventManager.CurrentGavriOvenStep;
        _tray.Show(wins);
        _messageTxt.Value = Localizator.ToLocalString(RESULT_MESSAGE_ARR[Math.Clamp(wins, 1, RESULT_MESSAGE_ARR.Length) - 1]);
    }

    public override void OnClickClose()
    {
        if (IsActive && Host.Clock.RealTime - _shownAt >= Rest) base.OnClickClose();
    }
}
