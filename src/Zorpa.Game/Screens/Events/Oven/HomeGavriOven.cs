using System.Collections;

namespace Zorpa;

/// <summary>Bread for every stage won in a row: a shelf for each number of wins, of which one is fresh.</summary>
[Bundleable("Home_P_GavriOven")]
public sealed partial class HomeGavriOven : BaseUI
{
    /// <summary>From the first win on.</summary>
    [Authored] private List<RewardShelf> _shelfArr = [];

    [Authored] private Text _timerTxt = null!;

    public static TimeSpan RemainTimeSpan => EventManager.GavriOvenRemainTime;

    protected override void OnEnabled() => Run(CountDown());

    protected override void OnShow()
    {
        for (var wins = 1; wins <= _shelfArr.Count; wins++)
            _shelfArr[wins - 1].Show(wins, isFresh: wins == EventManager.CurrentGavriOvenStep);
    }

    private IEnumerator CountDown()
    {
        var label = Localizator.ToLocalString("#ui_event_wenri_time");
        while (RemainTimeSpan is var left && left > TimeSpan.Zero)
        {
            _timerTxt.Value = $"{label} : {TimeManager.TextOf(left)}";
            yield return Util.WaitForSeconds(1);
        }
        EventManager.Check(Leave);
    }

    private void Leave()
    {
        if (!IsActive) return;
        UIManager.Close(this);
        GavriOvenEntryEventButton.TellEnd();
    }
}
