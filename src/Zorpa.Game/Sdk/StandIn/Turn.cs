namespace Zorpa.Sdk;

/// <summary>
/// Whose turn it is during a call: the platform's, for which a game without a window waits in each step, or the player's, who
/// needs those steps to answer.
/// </summary>
internal sealed class Turn
{
    private static readonly AsyncLocal<Turn?> Running = new();

    private readonly Host _host = Host.Current;
    private TaskCompletionSource _work = new();

    private Turn()
    {
        Running.Value = this;
        Go();
    }

    /// <summary>Begins a call. Whatever follows from here on, on any thread, is part of it.</summary>
    public static Turn Begin() => new();

    public void End() => _work.TrySetResult();

    /// <summary>
    /// Asks on the main thread, where the answer comes from, too. Of several answers the first counts; without any until the
    /// next scene it is the default, because whatever asked is gone.
    /// </summary>
    public static async Task<T?> Ask<T>(Action<Action<T?>> ask)
    {
        var turn = Running.Value!;
        var scenes = turn._host.Scenes;
        var answer = new TaskCompletionSource<T?>(TaskCreationOptions.RunContinuationsAsynchronously);
        turn._host.Post(() =>
        {
            scenes.Loaded += GiveUp;
            ask(Answer);
        });
        turn.End();
        return await answer.Task.ConfigureAwait(false);

        void Answer(T? value)
        {
            if (answer.Task.IsCompleted) return;
            scenes.Loaded -= GiveUp;
            turn.Go();
            answer.SetResult(value);
        }

        void GiveUp(LoadedScene scene, bool isAdded)
        {
            if (!isAdded) Answer(default);
        }
    }

    private void Go()
    {
        _work = new TaskCompletionSource();
        _host.Track(_work.Task);
    }
}
