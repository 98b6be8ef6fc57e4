namespace Zorpa;

/// <summary>
/// Plays a stage that nobody sees, on a thread of its own, while the player still looks at the first screens. All code is
/// compiled when it runs for the first time, and the first pop of a player has no time for that.
/// </summary>
public sealed class Rehearsal : IDisposable
{
    /// <summary>Steps from a win through its bonus to its result.</summary>
    private const int LongestEnd = 60 * Clock.StepsPerSecond;

    private readonly Host _audience;
    private volatile bool _isStopped;

    /// <param name="audience">The host of the player, which hears of errors.</param>
    public Rehearsal(Host audience)
    {
        _audience = audience;
        End = Task.Factory.StartNew(Play, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
    }

    public Task End { get; }

    /// <summary>The program may end earlier.</summary>
    public void Dispose()
    {
        _isStopped = true;
        End.GetAwaiter().GetResult();
    }

    private void Play()
    {
        Thread.CurrentThread.Priority = ThreadPriority.BelowNormal;
        string? fault;
        try
        {
            var settings = _audience.Settings;
            using var trial = new StageTrial(new HostSettings { Assemblies = settings.Assemblies, ContentFolder = settings.ContentFolder }, "main/3", seed: 1);
            trial.Shooting += _ => GoOn();
            fault = trial.Play().Fault;
            if (fault is null) Host.Current.StepUntil(() => _isStopped || UIManager.IsActivated<StageClearPopup>(), LongestEnd);
        }
        catch (Exception error)
        {
            fault = error.Message;
        }
        // What the stage leaves behind would stay until the player's next one. This way nobody waits for it.
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        if (fault is null || _isStopped) return;
        _audience.Post(() => _audience.Log.Warning(null, $"The first stage may stutter, because it couldn't be rehearsed: {fault}"));
    }

    /// <summary>No shot costs a ball: a loss would rehearse nothing of a win.</summary>
    private void GoOn()
    {
        if (_isStopped) throw new OperationCanceledException("There is no player any more.");
        Game.Shooter.AddBallCount();
    }
}
