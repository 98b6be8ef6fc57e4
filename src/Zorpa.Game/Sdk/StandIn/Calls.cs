namespace Zorpa.Sdk;

/// <summary>Has the platform's work done, and its answers delivered.</summary>
internal static class Calls
{
    /// <summary>
    /// The work begins inside the call, so that it can read what it was given; from its first wait on it runs on threads of the
    /// platform's, and so does the answer.
    /// </summary>
    /// <param name="name">"AuthManager.refresh": by it the platform's settings can make a call fail.</param>
    public static void Start<T>(string name, Func<Task<T>> work, Delivery delivery, Action<T?, Error?> answer)
    {
        var (host, turn) = (Host.Current, Turn.Begin());
        var outcome = Try(name, StandInSettings.Read().FailureOf(name) is { } forced ? () => throw forced : work);
        Task.Run(async () =>
        {
            var (result, error) = await outcome.ConfigureAwait(false);
            Answer(result, error);
            turn.End();
        });

        void Answer(T? result, Error? error)
        {
            if (delivery.Dispatcher is { } dispatcher)
            {
                (result, error) = (Copies.Of(result), Copies.Of(error));
                dispatcher.Dispatch(() => answer(result, error));
                return;
            }
            try
            {
                answer(result, error);
            }
            catch (Exception fault)
            {
                host.Post(() => host.Log.Error(null, $"{name}: {fault}"));
            }
        }
    }

    private static async Task<(T? Result, Error? Error)> Try<T>(string name, Func<Task<T>> work)
    {
        try
        {
            return (await work().ConfigureAwait(false), null);
        }
        catch (PlatformException refusal)
        {
            return (default, new Error(refusal.Code, refusal.Message));
        }
        catch (Exception fault)
        {
            return (default, new Error((int)ApiError.ApiUnknownError, $"{name}: {fault.Message}"));
        }
    }
}
