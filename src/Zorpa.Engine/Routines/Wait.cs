namespace Zorpa.Engine;

/// <summary>
/// What a routine yields to go on later. A wait says only when it is over and keeps nothing of who waits,
/// so one can be shared by any number of routines.
/// </summary>
public abstract class Wait
{
    /// <summary>The next step; yielding null says the same.</summary>
    public static Wait Step { get; } = new ForStep();

    /// <summary>The end of this step, after late updates and layout; of the next one when this is the end already.</summary>
    public static Wait EndOfStep { get; } = new ForEndOfStep();

    /// <summary>Game time, which can stand still. Never over in the same step, not even for 0.</summary>
    public static Wait Seconds(float seconds) => new ForGameTime(seconds);

    /// <summary>Real time, which goes on while the game is paused.</summary>
    public static Wait RealSeconds(float seconds) => new ForRealTime(seconds);

    /// <summary>Asked once a step, from the next step on, and whenever an answer arrives in between.</summary>
    public static Wait Until(Func<bool> condition) => new ForCondition(condition);

    /// <summary>Over when the task has ended, well or not; ask the task how.</summary>
    public static Wait For(Task task)
    {
        Host.Current.Track(task);
        return new ForTask(task);
    }

    /// <summary>It can be over between two steps, because no time has to pass for it.</summary>
    internal virtual bool IsForAnswer => false;

    internal abstract bool IsOver(in Since since, Clock clock);

    /// <summary>When a routine began to wait.</summary>
    internal readonly record struct Since(double GameTime, double RealTime)
    {
        internal static Since Now(Clock clock) => new(clock.GameTime, clock.RealTime);

        /// <summary>As if no time had passed since the rest began.</summary>
        internal Since LeavingOut(in Since rest, in Since now) => new(
            now.GameTime - Math.Max(0, rest.GameTime - GameTime),
            now.RealTime - Math.Max(0, rest.RealTime - RealTime));
    }

    private sealed class ForStep : Wait
    {
        internal override bool IsOver(in Since since, Clock clock) => true;
    }

    internal sealed class ForEndOfStep : Wait
    {
        internal override bool IsOver(in Since since, Clock clock) => true;
    }

    private sealed class ForGameTime(float seconds) : Wait
    {
        internal override bool IsOver(in Since since, Clock clock) => clock.HasPassed(since.GameTime, seconds, clock.GameTime);
    }

    private sealed class ForRealTime(float seconds) : Wait
    {
        internal override bool IsOver(in Since since, Clock clock) => clock.HasPassed(since.RealTime, seconds, clock.RealTime);
    }

    private sealed class ForCondition(Func<bool> condition) : Wait
    {
        internal override bool IsForAnswer => true;

        internal override bool IsOver(in Since since, Clock clock) => condition();
    }

    private sealed class ForTask(Task task) : Wait
    {
        internal override bool IsForAnswer => true;

        internal override bool IsOver(in Since since, Clock clock) => task.IsCompleted;
    }
}
