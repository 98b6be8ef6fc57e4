namespace Zorpa.Sdk;

public static class ThreadDispatcherHelper
{
    public static IThreadDispatcher Dispatcher => SdkThreadDispatcher.Dispatcher;
}
