namespace Zorpa.Sdk;

/// <summary>
/// Where an answer arrives: true stands for the main thread, false for the thread of the platform that answers. Only there
/// the answer's records are the platform's own, and not to be kept.
/// </summary>
public readonly struct Delivery(IThreadDispatcher? dispatcher)
{
    public IThreadDispatcher? Dispatcher => dispatcher;

    public static implicit operator Delivery(bool dispatchCallbackOnMainThread) =>
        new(dispatchCallbackOnMainThread ? ThreadDispatcherHelper.Dispatcher : null);
}
