using System.Diagnostics;

namespace Zorpa.Engine;

public sealed partial class Host
{
    private readonly List<Task> _underWay = [];
    private bool _isStepping;
    private bool _isLastStep;

    /// <summary>Moves the whole game by a sixtieth of a second, or by several.</summary>
    public void Step(int count = 1)
    {
        for (; count > 0 && !IsQuitting; count--) StepOnce();
    }

    /// <summary>Steps until something is true; false when it did not come true in so many steps.</summary>
    public bool StepUntil(Func<bool> condition, int limit = 60 * Clock.StepsPerSecond)
    {
        for (; !condition(); limit--)
        {
            if (limit <= 0 || IsQuitting) return false;
            StepOnce();
        }
        return true;
    }

    /// <summary>
    /// For the time between two steps: whoever waited for an answer that arrives meanwhile goes on at once. So a few requests in
    /// a row don't take a step each.
    /// </summary>
    public void Rest(TimeSpan time)
    {
        var begun = Stopwatch.GetTimestamp();
        while (!IsQuitting && time - Stopwatch.GetElapsedTime(begun) is { Ticks: > 0 } left && _news.WaitOne(left))
        {
            RunPosted();
            Routines.Attend();
        }
    }

    /// <summary>
    /// Who waits for this goes on when it ends. Without a window the next step waits for it, so that every run sees the same order
    /// of things.
    /// </summary>
    public void Track(Task task)
    {
        if (Settings.Time is SteppedTime) lock (_underWay) _underWay.Add(task);
        else task.ContinueWith(_ => _news.Set(), default, TaskContinuationOptions.ExecuteSynchronously, TaskScheduler.Default);
    }

    private void StepOnce()
    {
        Enter();
        _isStepping = true;
        if (Settings.Time is SteppedTime time)
        {
            AwaitTracked();
            time.Pass(TimeSpan.FromSeconds(1) / Clock.StepsPerSecond);
        }
        Clock.Advance();
        RunPosted();
        Sounds.Step();
        Steps.Start();

        Touches.Step();
        Keyboard.Step();
        Steps.Start();
        Steps.Update();
        Routines.Step();
        Tweens.Step();
        Animators.Step();
        Steps.Start();
        Steps.LateUpdate();
        Steps.Start();
        Layouts.Step();
        Routines.EndOfStep();
        Steps.Start();
        Graveyard.Empty();
        Steps.Start();
        _isStepping = false;
        if (_isLastStep) End();
        Preferences.Save();
    }

    private void RunPosted()
    {
        for (var count = _posted.Count; count > 0 && _posted.TryDequeue(out var action); count--) Log.Tell(null, action);
    }

    private void AwaitTracked()
    {
        Task[] tasks;
        lock (_underWay)
        {
            if (_underWay.Count == 0) return;
            tasks = [.. _underWay];
            // Each is waited for once: what takes longer may need the next steps to end.
            _underWay.Clear();
        }
        // How a task ended is for those who wait for it; here only that it ended matters.
        Task.WhenAll(tasks).ContinueWith(_ => { }, TaskScheduler.Default).Wait(Settings.Patience);
    }
}
