namespace Zorpa;

/// <summary>
/// A candle, which a pop lights for as many turns as its number says. It counts for its goal while it burns, and stays
/// where it is.
/// </summary>
public class CandleBubble : Bubble
{
    /// <summary>The turn in which it is lit doesn't count, so its number may be one more than can be seen.</summary>
    private const int MostSeen = 3;

    [Authored] private Animator _flame = null!;

    /// <summary>It has been counted.</summary>
    private bool _beFired;

    public override void DoActive()
    {
        base.DoActive();
        PutOut();
        Show("Default");
    }

    public override void DoPop(float delayTime)
    {
        base.DoPop(delayTime);
        if (!_beFired) Game.StageClear.UpdateMissionWithoutTrail(Name, delayTime, decrease: false);
        _beFired = true;
        DelayedAction(ShowFlame, delayTime);
    }

    public override void DoReadyToNext()
    {
        base.DoReadyToNext();
        if (Value > 0) ShowFlame();
        else if (_beFired) Show("Out");
        _beFired = Value > 0;
    }

    /// <summary>Only what burns counts: one that is taken away is none the player has got.</summary>
    public override void RemoveSelf(float seconds) => RemoveSelfWithoutMissionUpdate(seconds);

    internal override void EndUse()
    {
        PutOut();
        base.EndUse();
    }

    private void PutOut()
    {
        if (_beFired) Game.StageClear.UpdateMissionWithoutTrail(Name, delay: 0, decrease: true);
        (_beFired, Value) = (false, 0);
    }

    private void ShowFlame() => Show($"Idle{Math.Min((int)Value, MostSeen)}");

    /// <summary>Also when the board is hidden meanwhile and comes back.</summary>
    private void Show(string state)
    {
        _flame.FirstState = state;
        _flame.Play(state);
    }
}
