using System.Runtime.CompilerServices;

namespace Zorpa.Sdk;

/// <summary>
/// Something of the platform's that lives as long as the game. Whoever asks for it gets a loan of their own, and giving that
/// back takes nothing from others.
/// </summary>
public abstract class PlatformObject : IDisposable
{
    private readonly Host _host = Host.Current;
    private bool _isGivenBack;

    public void Dispose()
    {
        _isGivenBack = true;
        GC.SuppressFinalize(this);
    }

    /// <summary>What does the work on this machine.</summary>
    private protected T Borrow<T>() where T : class, new()
    {
        ObjectDisposedException.ThrowIf(_isGivenBack, this);
        return _host.Service<T>();
    }

    /// <summary>Has work done. Its one answer follows later, never inside the call: the result, or why there is none.</summary>
    private protected void Call<T>(Func<Task<T>> work, Delivery delivery, Action<T?, Error?> answer, [CallerMemberName] string operation = "") =>
        Calls.Start($"{GetType().Name}.{operation}", work, delivery, answer);

    private protected void Call(Func<Task> work, Delivery delivery, Action<Error?> answer, [CallerMemberName] string operation = "") =>
        Call(async () =>
        {
            await work().ConfigureAwait(false);
            return true;
        }, delivery, (_, error) => answer(error), operation);
}
