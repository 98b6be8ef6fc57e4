using System.Collections;

namespace Zorpa;

/// <summary>Runs the states of a visitor, one at a time. Of several that are asked for at once the last one counts.</summary>
public abstract class BaseFsm : Component
{
    private Routine? _fsmCycle;
    private int _starts;
    private bool _fsmActive;

    /// <summary>The one that runs or was asked for; empty between two of them.</summary>
    public string CurrentState { get; protected set; } = "";

    public bool IsActive => _fsmActive;

    public HomeCharacter Character { get; private set; } = null!;

    public void Initialize()
    {
        Character = Object.Need<HomeCharacter>();
        OnInit();
    }

    public void StartFsm() => PlayFsm(FsmState.IDLE);

    public void PlayFsm(string startState)
    {
        if (_fsmActive || !this.Exists()) return;
        (CurrentState, _fsmActive) = (startState, true);
        var start = ++_starts;
        var cycle = Util.Run(Live(start));
        // Its very first moment may have asked for another state, which runs by now.
        if (start == _starts) _fsmCycle = cycle;
        else cycle?.Stop();
    }

    /// <summary>In the middle of whatever it does.</summary>
    public void StopFsm()
    {
        if (!_fsmActive) return;
        _fsmActive = false;
        _starts++;
        _fsmCycle?.Stop();
        _fsmCycle = null;
    }

    /// <summary>Drops what it does for another state. Nothing when it is stopped.</summary>
    public void ChangeState(string nextState)
    {
        if (!_fsmActive) return;
        StopFsm();
        PlayFsm(nextState);
    }

    /// <summary>One state after another, each given as the steps to run.</summary>
    protected abstract IEnumerable<IEnumerator> Fsm();

    protected virtual void OnInit() { }

    /// <summary>Nobody has thoughts after the town is left.</summary>
    protected override void OnDestroyed() => StopFsm();

    private IEnumerator Live(int start)
    {
        try
        {
            foreach (var state in Fsm())
            {
                if (start != _starts) yield break;
                yield return state;
            }
        }
        finally
        {
            // An error ends it too, and then it can be started again.
            if (start == _starts) _fsmActive = false;
        }
    }
}
