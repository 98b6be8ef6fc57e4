using System.Collections;

namespace Zorpa.Engine;

/// <summary>
/// A running sequence of steps. Yield it from another routine to wait for it:
/// who waits goes on in the very step in which it ends.
/// </summary>
public sealed class Routine : Wait
{
    private readonly RoutineRunner _runner;
    private List<Routine>? _waiting;
    private Routine? _inner;
    private Wait _wait = Step;
    private Since _since;
    private long _earliestStep;
    private bool _isInside;
    private bool _isStopped;
    private bool _hasFailed;

    internal Routine(RoutineRunner runner, Component? owner, IEnumerator steps)
    {
        _runner = runner;
        Owner = owner;
        Steps = steps;
    }

    public bool IsRunning { get; private set; } = true;

    /// <summary>Null when it belongs to the host.</summary>
    internal Component? Owner { get; }

    internal IEnumerator Steps { get; }

    internal bool WaitsForEndOfStep => _wait is ForEndOfStep;

    internal bool WaitsForAnswer => _wait.IsForAnswer;

    /// <summary>Its owner was destroyed in this step, so all it still has to do is end.</summary>
    private bool IsOrphan => Owner is { IsGone: true };

    /// <summary>
    /// Ends it, and its finally blocks run: at once, or after the current stretch when called from inside.
    /// Whoever waits for it is not woken.
    /// </summary>
    public void Stop()
    {
        if (!IsRunning) return;
        _isStopped = true;
        if (!_isInside) End();
    }

    /// <summary>A routine that waits for another is woken by it and never asks. An error in the wait's condition ends it.</summary>
    /// <param name="step">The running one, or the next one.</param>
    internal bool IsDue(Clock clock, long step)
    {
        try
        {
            if (IsOrphan) return true;
            return _wait is not Routine && step >= _earliestStep && !_runner.IsResting(Owner) && _wait.IsOver(_since, clock);
        }
        catch (Exception error)
        {
            _runner.Host.Log.Error(Owner, error);
            Fail();
            return false;
        }
    }

    internal override bool IsOver(in Since since, Clock clock) => !IsRunning;

    internal void LeaveOut(in Since rest) => _since = _since.LeavingOut(rest, Since.Now(_runner.Host.Clock));

    internal void GoOn()
    {
        if (IsOrphan) Stop();
        if (!IsRunning || _isInside) return;
        if (_runner.IsResting(Owner))
        {
            // It is due as soon as its owner wakes.
            _wait = Step;
            return;
        }
        bool hasMore;
        _isInside = true;
        try
        {
            hasMore = Steps.MoveNext();
        }
        catch (Exception error)
        {
            _isInside = false;
            _runner.Host.Log.Error(Owner, error);
            Fail();
            return;
        }
        _isInside = false;

        if (_isStopped) End();
        else if (hasMore) Await(Steps.Current);
        else Finish();
    }

    private void Await(object? yielded)
    {
        var clock = _runner.Host.Clock;
        _since = Since.Now(clock);
        _earliestStep = yielded is ForEndOfStep && !_runner.IsEndingStep ? clock.Step : clock.Step + 1;
        switch (yielded)
        {
            case null: _wait = Step; break;
            case Routine { _hasFailed: true }: Fail(); break;
            case Routine { IsRunning: false }: _wait = Step; break;
            case Routine other:
                _wait = other;
                (other._waiting ??= []).Add(this);
                break;
            case Wait wait: _wait = wait; break;
            case Task task: _wait = For(task); break;
            case IEnumerator steps:
                // It has no other handle, so it ends with the routine that yields it.
                _inner = _runner.Start(Owner, steps);
                if (IsRunning) Await(_inner);
                else _inner.Stop();
                break;
            default:
                _runner.Host.Log.Error(Owner, new InvalidOperationException(
                    $"A routine yielded {yielded.GetType().Name} ({yielded}). Yield null, a Wait, a Task, a Routine or other steps."));
                Fail();
                break;
        }
    }

    private void Finish()
    {
        var waiting = _waiting;
        End();
        if (waiting is null) return;
        foreach (var routine in waiting)
            if (routine._wait == this) routine.GoOn();
    }

    /// <summary>After an error, which is already logged: who waits for this can't go on either.</summary>
    private void Fail()
    {
        var waiting = _waiting;
        _hasFailed = true;
        End();
        if (waiting is null) return;
        foreach (var routine in waiting)
            if (routine.IsRunning && routine._wait == this) routine.Fail();
    }

    private void End()
    {
        if (!IsRunning) return;
        IsRunning = false;
        _runner.Remove(this);
        _inner?.Stop();
        try
        {
            (Steps as IDisposable)?.Dispose();
        }
        catch (Exception error)
        {
            _runner.Host.Log.Error(Owner, error);
        }
    }
}
