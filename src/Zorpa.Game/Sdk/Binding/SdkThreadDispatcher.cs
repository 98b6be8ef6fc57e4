namespace Zorpa.Sdk;

/// <summary>Stands for the game's main thread.</summary>
public sealed class SdkThreadDispatcher : IThreadDispatcher
{
    private readonly Host _host = Host.Current;

    public static SdkThreadDispatcher Dispatcher => Host.Current.Service<SdkThreadDispatcher>();

    public void Dispatch(Action action) => _host.Post(action);
}
